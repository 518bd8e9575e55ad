/*
 * Draws the pictures for empty, finished and waiting states of an app, all as strings made at
 * load. Small builders supply the parts that recur, such as the purple car, the parking sign and
 * the friends, and each entry places them on a 240 by 200 canvas. An entry starts from `scene`
 * when it needs a ground shadow and from `road` when a car already brings one. Within an entry the
 * order of the parts is the order of painting, so moving a part can hide it behind another.
 */
import { car } from '../../car';

import { darker, ink } from '../../palette';
import { type PersonLook, person } from '../../person';
import { at, box, circle, line, oval, picture, shape, turned } from '../../svg';
import {
  bell,
  blob,
  bubble,
  calendar,
  cloud,
  coin,
  gift,
  ground,
  key,
  magnifier,
  paper,
  pin,
  plane,
  rightBadge,
  shield,
  sparkle,
  star,
  suitcase,
  text,
  ticket,
  wallet,
  wrongBadge,
} from '../../things';

/**
 * The blob and the ground go in ahead of the content, so the content lies over them.
 */
const scene = (...content: string[]) =>
  picture(240, 200, blob(120, 98, 232, 176), ground(120, 174, 180), ...content);

/** For pictures with a car, which brings its own shadow. */
const road = (...content: string[]) => picture(240, 200, blob(120, 98, 232, 176), ...content);

/**
 * The union narrows the views to five, and body and colour are fixed here so that the car looks
 * the same in each picture that uses it. Callers choose the size, from 0.58 in `earnings` to 0.88
 * in `insurance`.
 */
const purpleCar = (view: 'left' | 'frontLeft' | 'front' | 'frontRight' | 'right') =>
  car({ body: 'hatchback', colour: ink.purple, view });

/**
 * The origin is the foot of the pole, so the sign is placed by the point where it meets the
 * ground. The pole rises to y -92 and the plate spans -126 to -86. Those 6 units of overlap, with
 * the plate painted second, hide the top of the pole.
 */
const parkingSign =
  line('M0 0V-92', ink.grey, 5) +
  box(-18, -126, 36, 40, ink.deep, { radius: 8 }) +
  line('M-6 -96V-116H1Q8 -116 8 -110T1 -104H-6', ink.white, 4.5);

/**
 * The order matters, since entries pick friends by index. `happyFriends` paints index 1 last and
 * larger, in front of the other two, and `referFriend` uses 0 and 1.
 */
const friends: readonly PersonLook[] = [
  { skin: 'honey', hair: 'hijab', hairColour: '#109999', shirt: '#0C6F73', mood: 'laugh' },
  { skin: 'tan', hair: 'quiff', shirt: '#FFA100', mood: 'laugh' },
  { skin: 'fair', hair: 'long', hairColour: '#3A2622', shirt: '#8552F2', mood: 'laugh' },
];

/**
 * An index outside the list, such as 3, gives a plain person with tan skin and short hair instead
 * of handing undefined to `person`. The calls here use 0 to 2.
 */
const friend = (index: number) => person(friends[index] ?? { skin: 'tan', hair: 'short' });

/**
 * Draws a letter Z, 10 wide and 12 high, centred on its own origin. Entries set three in a row
 * that grow as they rise, for instance 1, 1.3 and 1.7 in `carPark`.
 */
const night = (x: number, y: number, size: number) => at(x, y, line('M-5 -6H5L-5 6H5', ink.purple, 3), size);

/**
 * `sent` and `noRental` get dashed lines by putting an attribute in front of the first
 * `stroke-linecap` in the markup from `line`; if that text were not there, `replace` would change
 * nothing and the line would stay solid. In `earnings` each step lifts a coin by 12, so step 4 has
 * its dark edge at 166 - 48 = 118 and its bright face at 114. The stack is painted from the bottom
 * up so that each coin covers the one below, and `join('')` keeps commas out of the markup. The
 * face in `notFound` shares the magnifier's position and size to stay within the lens.
 */
export const states: Record<string, string> = {
  carPark: road(
    at(52, 172, parkingSign, 1),
    at(134, 168, purpleCar('frontLeft'), 0.68),
    night(176, 66, 1) + night(194, 48, 1.3) + night(216, 26, 1.7),
  ),
  insurance: road(
    at(120, 80, shield(ink.teal, ''), 1.5),
    at(120, 162, purpleCar('front'), 0.88),
    at(38, 60, sparkle(), 1.4) + at(204, 54, sparkle(ink.purple), 1.2),
  ),
  happyFriends: scene(
    at(62, 92, friend(0), 0.74),
    at(178, 92, friend(2), 0.74),
    at(120, 80, friend(1), 0.86),
    at(40, 30, sparkle(), 1.4) + at(200, 28, sparkle(ink.amber), 1.4) + at(160, 16, sparkle(ink.purple), 1),
  ),
  sent: scene(
    line('M24 150Q60 168 92 140T106 108', ink.purple, 3.5).replace(
      'stroke-linecap',
      'stroke-dasharray="1 9" stroke-linecap',
    ),
    at(132, 88, plane(), 1.55),
    at(188, 142, rightBadge(), 1.5),
  ),
  comingSoon: scene(
    shape('M50 92L98 76L146 92L194 76V142L146 158L98 142L50 158Z', ink.white),
    shape('M98 76L146 92V158L98 142Z', '#EFE8FF'),
    line('M60 138Q92 106 116 120T184 98', ink.lilac, 5),
    at(96, 116, pin(ink.purple), 1.25),
    at(
      166,
      158,
      shape('M-24 0H24L19 -8H-19Z', darker(ink.amber, 0.25)) +
        shape('M-15 -8L-4 -50H4L15 -8Z', ink.amber) +
        shape('M-11.5 -21L-8 -35H8L11.5 -21Z', ink.white),
      1.05,
    ),
  ),
  noBooking: road(
    at(166, 72, calendar(at(9.5, 11, rightBadge(), 0.7)), 0.95),
    at(100, 166, purpleCar('frontLeft'), 0.7),
  ),
  notFound: scene(
    at(98, 104, turned(-10, ticket(ink.lilac)), 1.4),
    at(152, 96, magnifier(), 1.2),
    at(
      152,
      96,
      circle(-7, -1, 2.4, ink.night) +
        circle(7, -1, 2.4, ink.night) +
        line('M-6 11Q0 6 6 11', ink.night, 2.6),
      1.2,
    ),
  ),
  carSubmitted: road(
    at(116, 164, purpleCar('frontLeft'), 0.76),
    at(196, 62, rightBadge(), 1.7),
    at(40, 60, sparkle(), 1.3),
  ),
  referFriend: scene(
    at(60, 82, friend(0), 0.78),
    at(180, 82, friend(1), 0.78),
    at(120, 140, gift(), 0.95),
    at(120, 50, sparkle(), 1.6) +
      at(100, 76, sparkle(ink.amber), 0.9) +
      at(142, 80, sparkle(ink.purple), 0.9),
  ),
  noRental: scene(
    line('M20 172Q84 150 98 118T168 66', ink.white, 18),
    line('M30 168Q84 148 98 118T164 68', ink.lilac, 3).replace(
      'stroke-linecap',
      'stroke-dasharray="8 10" stroke-linecap',
    ),
    at(172, 68, pin(ink.teal), 0.95),
    at(168, 136, suitcase(ink.amber), 1.05),
    at(66, 92, turned(-14, key()), 1.3),
  ),
  noNotifications: scene(
    at(116, 106, turned(-12, bell(ink.lilac)), 1.55),
    night(170, 72, 1.1) + night(190, 52, 1.4) + night(212, 28, 1.8),
  ),
  notificationIllustration: scene(
    at(112, 106, turned(-8, bell()), 1.5),
    at(
      160,
      62,
      circle(0, 0, 17, ink.white) + circle(0, 0, 14, ink.red) + line('M-2 -4L1 -6V6', ink.white, 3.2),
    ),
    line('M44 76Q36 96 42 116M180 92Q190 112 182 132', ink.purple, 5),
  ),
  noEarnings: scene(
    at(114, 104, wallet(), 1.3),
    line('M178 60V44M192 70L206 60M196 88H212', ink.lilac, 5),
    at(196, 158, coin(13)),
  ),
  earnings: road(
    at(92, 160, purpleCar('frontLeft'), 0.58),
    [0, 1, 2, 3, 4]
      .map(
        (step) =>
          oval(184, 166 - step * 12, 26, 9, darker(ink.amber, 0.18)) +
          oval(184, 162 - step * 12, 26, 9, ink.yellow),
      )
      .join(''),
    at(184, 78, coin(18)),
    at(120, 44, coin(13)) + at(150, 30, sparkle(), 1.2),
  ),
  noInternet: scene(
    at(120, 84, cloud(), 2.1),
    line('M92 76A40 40 0 0 1 148 76M102 88A26 26 0 0 1 138 88', ink.lilac, 6) +
      circle(120, 102, 5.5, ink.lilac),
    at(162, 116, wrongBadge(), 1.5),
    line('M30 172Q62 172 70 158T100 150', ink.night, 5) +
      box(98, 141, 22, 18, ink.night, { radius: 5 }) +
      line('M122 146H130M122 154H130', ink.grey, 4),
  ),
  noReviews: scene(
    at(108, 92, bubble([-26, 0, 26].map((x) => at(x, -11, star(ink.lilac), 0.85)).join('')), 1.12),
    at(170, 140, bubble(text(-32, -26, [64, 44], ink.lilac, 6), ink.purple), 0.7),
  ),
  noAvailability: scene(at(116, 100, calendar(''), 1.45), at(176, 144, wrongBadge(), 1.6)),
  consentForm: scene(
    at(
      114,
      94,
      paper(
        100,
        132,
        text(-36, -52, [52], ink.purple, 7) +
          text(-36, -32, [72, 66, 72, 50]) +
          line('M-36 44Q-28 26 -22 40T-8 40T8 38', ink.deep, 3),
      ),
    ),
    at(
      164,
      122,
      turned(
        28,
        box(-5, -46, 10, 66, ink.amber, { radius: 2 }) +
          shape('M-5 20H5L0 33Z', ink.night) +
          box(-5, -52, 10, 10, ink.red, { radius: 3 }),
      ),
    ),
    at(70, 44, rightBadge(), 1.2),
  ),
};
