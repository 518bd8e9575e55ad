/*
 * Builds the larger illustrations, from banners that can be pressed to a blurred details page, as
 * finished pictures in one record. `banner` gives some of them rounded corners and a backdrop,
 * while the others call `picture` directly and shape their own background. Helpers add confetti,
 * blurred bars, map pins and the round arrow. Nothing is random, so the same code gives the same
 * pictures each time. Inside each picture the order of the content decides what lies in front.
 */
import { car } from '../../car';
import { palm } from '../../cars/places';
import { darker, ink, lighter, mix } from '../../palette';
import { arm, type PersonLook, person } from '../../person';
import { at, box, circle, faded, inside, line, oval, picture, roundedBox, shape, turned } from '../../svg';
import { blob, cloud, coin, key, phone, pin, plusBadge, shield, sparkle, star, ticket } from '../../things';
import { southEastAsia, spot } from '../../world';

/**
 * Shared looks keep a person the same from picture to picture, and let a separately drawn arm
 * match its body.
 */
const aisha: PersonLook = {
  skin: 'honey',
  hair: 'hijab',
  hairColour: '#FFC44D',
  shirt: '#109999',
  mood: 'laugh',
};
const budi: PersonLook = { skin: 'tan', hair: 'quiff', shirt: '#E5484D', mood: 'laugh' };
const mei: PersonLook = { skin: 'fair', hair: 'bob', shirt: '#FF8C69', mood: 'smile' };

/** Says that the whole banner can be pressed. */
const onwards = (x: number, y: number) =>
  circle(x, y, 18, ink.purple) + line(`M${x - 4} ${y - 8}L${x + 5} ${y}L${x - 4} ${y + 8}`, ink.white, 4);

/**
 * Content is clipped to the rounded frame, so it may be larger than the banner: the version
 * picture uses a blob 330 wide on a width of 320.
 */
const banner = (width: number, height: number, colour: string, ...content: string[]) =>
  picture(
    width,
    height,
    inside(roundedBox(0, 0, width, height, 10), box(0, 0, width, height, colour), ...content),
  );

/**
 * Colours repeat after four pieces. Each piece is turned 53 degrees further than the one before,
 * modulo 180: 0, 53, 106, 159, 32 and so on, which looks scattered but stays the same. The
 * fallback colour only satisfies the type checker, since index % 4 stays within the list.
 */
const confetti = (places: readonly (readonly [number, number])[]) =>
  places
    .map(([x, y], index) =>
      box(x, y, 9, 4, [ink.yellow, ink.teal, ink.amber, ink.lilac][index % 4] ?? ink.yellow, {
        radius: 2,
        turn: (index * 53) % 180,
      }),
    )
    .join('');

/** A bar out of focus: it fades towards its edges. */
const haze = (x: number, y: number, width: number, height: number, colour: string) =>
  Array.from({ length: 13 }, (_, step) => 9 - step * 1.2)
    .map((spread) =>
      box(x - spread, y - spread, width + 2 * spread, height + 2 * spread, colour, {
        radius: Math.max(2, height / 2 + spread),
        opacity: 0.07,
      }),
    )
    .join('');

/**
 * Takes longitude first, then latitude. The point it gets belongs to the coordinates of the map,
 * so the pin must sit in the same group as `southEastAsia`, as in `asean`, or it would miss its
 * place.
 */
const flag = (longitude: number, latitude: number, colour: string) => {
  const [x, y] = spot(longitude, latitude);
  return at(x, y, pin(colour), 0.44);
};

/**
 * Centred on 141, half the width of the account banner it is made for. The hill's green is mixed
 * with the colour of the sky, which makes it look far away.
 */
const sunset = [
  circle(141, 118, 107, '#FFD9A0'),
  circle(141, 96, 34, '#FFF3C9'),
  shape('M41 150Q80 104 130 134T241 128V186H41Z', mix(ink.leaf, '#FFD9A0', 0.35)),
].join('');

/**
 * The rating stars form an arch, mirrored around x 160 in place and angle; their zero defaults
 * only satisfy the type checker. In `accountBanner` the people come before the car, which hides
 * their lower halves so that they seem to sit in it. `detailsBlurred` gets its blur without a
 * filter: `haze` stacks thirteen boxes of opacity 0.07, from 9 outside the bar to 5.4 inside.
 * Where all of them overlap, as in the middle of a bar 14 high, they add up to about 0.61.
 */
export const banners: Record<string, string> = {
  versionModal: banner(
    320,
    180,
    ink.mist,
    blob(160, 120, 330, 170, lighter(ink.lilac, 0.25)),
    at(
      160,
      108,
      phone(
        circle(0, -8, 28, ink.purple) +
          line('M0 4V-19M-10 -10L0 -20L10 -10', ink.white, 6) +
          box(-26, 38, 52, 14, ink.yellow, { radius: 7 }),
      ),
    ),
    at(60, 62, cloud(), 0.8) + at(262, 96, cloud(), 0.9),
    at(92, 110, sparkle(ink.amber), 1.5) + at(238, 42, sparkle(ink.purple), 1.5),
  ),
  ratingIllustration: banner(
    320,
    160,
    ink.mist,
    blob(160, 110, 300, 150, lighter(ink.lilac, 0.25)),
    at(160, 92, person(mei), 0.74),
    [
      [56, 66, -14],
      [104, 38, -7],
      [160, 26, 0],
      [216, 38, 7],
      [264, 66, 14],
    ]
      .map(([x = 0, y = 0, angle = 0]) => at(x, y, turned(angle, star()), 1.35))
      .join(''),
  ),
  promoPlaceholder: picture(
    360,
    170,
    box(0, 0, 360, 170, ink.purple),
    circle(40, 150, 90, lighter(ink.purple, 0.12)) + circle(330, 10, 80, ink.deep),
    at(206, 90, turned(14, ticket(ink.teal)), 1.5),
    at(156, 84, turned(-10, ticket()), 1.7),
    confetti([
      [40, 40],
      [82, 22],
      [66, 118],
      [280, 130],
      [312, 64],
      [262, 26],
      [24, 92],
      [230, 150],
      [120, 146],
    ]),
  ),
  shareCar: banner(
    360,
    150,
    ink.mist,
    circle(60, 40, 70, '#EFE8FF'),
    shape('M206 122V72L246 40L286 72V122Z', ink.white) +
      shape('M198 76L246 36L294 76L286 82L246 50L206 82Z', ink.deep) +
      box(234, 88, 24, 34, ink.lilac, { radius: 3 }),
    at(120, 124, car({ body: 'hatchback', colour: ink.purple, view: 'frontLeft' }), 0.7),
    at(190, 38, plusBadge(), 1.2),
    at(40, 36, coin(13)) + at(68, 20, coin(9)),
    onwards(326, 75),
  ),
  loginSignup: banner(
    360,
    150,
    ink.mist,
    blob(140, 90, 250, 150, lighter(ink.lilac, 0.3)),
    at(72, 92, person(aisha), 0.76) + at(208, 92, person(mei), 0.76) + at(140, 82, person(budi), 0.88),
    at(264, 40, plusBadge(), 1.2),
    onwards(326, 75),
  ),
  helicopter: picture(
    240,
    200,
    blob(120, 100, 232, 176),
    at(78, 150, cloud(), 0.7) + at(174, 40, cloud(), 0.7),
    line('M48 58H188', ink.night, 5) + line('M118 58V76', ink.night, 6),
    shape('M140 88L214 82V92L140 112Z', ink.deep) + line('M214 70V104', ink.night, 5),
    shape('M70 112Q70 76 118 76Q160 76 160 108Q158 136 118 136Q70 138 70 112Z', ink.purple),
    shape('M78 108Q80 84 110 84V110Z', ink.glass) + box(118, 88, 22, 20, ink.glass, { radius: 5 }),
    line('M96 136V150M138 136V150M80 152H154', ink.night, 5),
  ),
  asean: picture(
    280,
    200,
    box(2, 2, 276, 196, '#DFF1FA', { radius: 28 }),
    at(14, 16, southEastAsia + flag(101.7, 3.2, ink.amber) + flag(107, -6.3, ink.red)),
  ),
  landingImage: picture(
    120,
    120,
    circle(60, 60, 58, ink.mist),
    at(60, 88, car({ body: 'hatchback', colour: ink.purple, view: 'front' }), 0.7),
  ),
  dodiLandingImage: picture(
    240,
    200,
    blob(120, 98, 232, 176),
    at(
      60,
      92,
      phone(
        circle(0, -14, 24, ink.teal) +
          line('M-9 -14L-3 -8L10 -21', ink.white, 5) +
          box(-26, 30, 52, 14, ink.yellow, { radius: 7 }),
      ),
    ),
    at(164, 162, car({ body: 'city', colour: ink.purple, view: 'frontLeft' }), 0.56),
    at(168, 64, turned(16, key()), 1.25),
    at(206, 40, sparkle(), 1.5),
  ),
  accountBanner: picture(
    282,
    240,
    sunset,
    at(44, 182, palm(0, 0, 1.25)) + at(239, 180, palm(0, 0, 1)),
    at(122, 82, person(aisha), 0.62) + arm('M94 134Q78 106 80 76', [80, 72], aisha, 12),
    at(190, 76, person(budi), 0.64) + arm('M218 126Q236 104 232 72', [232, 68], budi, 12),
    oval(141, 208, 128, 24, darker(ink.deep, 0.25)),
    at(141, 206, car({ body: 'suv', colour: ink.yellow, view: 'left' }), 0.82),
  ),
  protectScreen: picture(
    240,
    200,
    blob(120, 98, 232, 176),
    at(120, 168, car({ body: 'sedan', colour: ink.purple, view: 'left' }), 0.72),
    line('M120 34V96', ink.night, 5),
    shape(
      'M30 92Q36 28 120 26Q204 28 210 92Q196 80 180 92Q164 78 148 92Q134 78 120 92Q106 78 92 92Q76 78 60 92Q44 80 30 92Z',
      ink.teal,
    ),
    shape('M92 92Q92 44 120 26Q148 44 148 92Q134 78 120 92Q106 78 92 92Z', lighter(ink.teal, 0.3)),
    line('M24 46L18 60M48 22L42 36M214 42L208 56M190 18L184 32', ink.lilac, 4),
  ),
  carShield: picture(
    240,
    200,
    blob(120, 98, 232, 176),
    at(112, 150, car({ body: 'suv', colour: ink.purple, view: 'frontLeft' }), 0.78),
    at(186, 106, shield(ink.teal), 1),
  ),
  detailsBlurred: picture(
    360,
    540,
    box(0, 0, 360, 540, ink.white),
    haze(24, 26, 150, 14, ink.night),
    [0, 1, 2, 3]
      .map(
        (column) =>
          haze(30 + column * 82, 66, 44, 44, ink.lilac) + haze(28 + column * 82, 126, 48, 7, ink.grey),
      )
      .join(''),
    haze(24, 172, 120, 14, ink.night),
    [0, 1, 2, 3]
      .map((row) => haze(24, 206 + row * 20, [300, 280, 306, 190][row] ?? 200, 8, ink.grey))
      .join(''),
    faded(
      0.5,
      box(20, 308, 320, 150, '#CDEBE4', { radius: 14 }),
      line('M20 400L150 360L340 420M120 308L190 458M340 330L220 390', ink.white, 12),
    ),
    haze(164, 364, 24, 24, ink.purple),
    haze(24, 486, 130, 14, ink.night) + haze(24, 516, 290, 8, ink.grey),
  ),
};
