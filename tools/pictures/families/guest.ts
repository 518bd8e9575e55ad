/*
 * Builds the pictures for guests in two records: `guest` for photos, map, icons and play button,
 * and `videos` for the covers. Both combine ready-made cars, people, places and things, painted in
 * the order they are listed. Backgrounds from `places` are 240 high but the wide covers only 180,
 * so they are moved up by 20 or 22; this trims top and bottom and brings the ground line to 130 or
 * 128.
 */
import { car } from '../car';
import { palm, places } from '../cars/places';
import { hostPhoto } from '../hostPhoto';
import { ink, lighter } from '../palette';
import { arm, type PersonLook, person } from '../person';
import { at, box, circle, line, oval, picture, shape, turned } from '../svg';
import { key, phone, pin, plusBadge, shield, sparkle, star } from '../things';

/**
 * The given point lies just above the tip, which reaches 4 below it. A tag at 90,150 covers 58 to
 * 122 across and 120 to 154 down. The white line stands in for the price.
 */
const priceTag = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    shape(
      'M-26 -30H26Q32 -30 32 -24V-10Q32 -4 26 -4H6L0 4L-6 -4H-26Q-32 -4 -32 -10V-24Q-32 -30 -26 -30Z',
      colour,
    ) + line('M-18 -17H18', ink.white, 5),
  );

/**
 * Streets start and end outside the 390 x 844 area, so their round ends stay out of sight. Parks
 * lie below the streets, and the water comes last to cover the streets that run into it.
 */
const map = [
  box(0, 0, 390, 844, '#EEF0F5'),
  shape(
    'M220 60H350V190Q290 220 220 180ZM24 250H120V350L60 376L24 350ZM250 420Q320 400 360 440V530H250Z',
    '#C9EBDD',
  ),
  line(
    'M-10 110L400 60M-10 230L400 300M-10 420L400 380M60 -10L130 600M200 -10L180 860M320 -10L280 700M-10 500L400 560',
    ink.white,
    12,
  ),
  line('M-10 20Q160 160 200 330T400 500', '#FFE9A8', 16),
  line(
    'M30 -10L0 200M270 -10L390 130M100 420L160 560M230 300L390 350M20 640L120 800M240 700L390 760',
    ink.white,
    6,
  ),
  shape('M0 600Q70 590 92 660T150 760T170 844H0Z', '#BFE1F2'),
].join('');

/**
 * The disc leaves a margin of 2. Content is not clipped to it, so each icon has to fit by its own
 * size.
 */
const feature = (...content: string[]) => picture(72, 72, circle(36, 36, 34, ink.mist), ...content);

/**
 * The tuple type tells the compiler that exactly three looks exist, so `friends[0]` needs no
 * check. The story cover paints the outer two first and then the middle one, larger and higher up.
 */
const friends: readonly [PersonLook, PersonLook, PersonLook] = [
  { skin: 'honey', hair: 'long', hairColour: '#3A2622', shirt: '#FF8C69', mood: 'laugh' },
  { skin: 'brown', hair: 'curly', shirt: '#109999', mood: 'laugh' },
  { skin: 'tan', hair: 'hijab', hairColour: '#8552F2', shirt: '#5F56BE', mood: 'laugh' },
];

/**
 * Kept as a constant because the body and the raised arm are drawn separately and must match in
 * skin and sleeve.
 */
const host: PersonLook = { skin: 'tan', hair: 'parted', shirt: '#FFA100', mood: 'laugh' };

/**
 * Host photos take a look, the name of a background, a car body and its paint. On the map, a faint
 * disc of 34 with a white one of 10 and a purple one of 7 marks a position, with a white ring 3
 * wide. The headset is drawn after the person: an arc over the head, a box at each ear and a short
 * line towards the mouth.
 */
export const guest: Record<string, string> = {
  guestHost1: hostPhoto(
    { skin: 'tan', hair: 'short', beard: 'full', shirt: '#3B3270' },
    'house',
    'sedan',
    '#F5F5FA',
  ),
  guestHost2: hostPhoto(
    { skin: 'honey', hair: 'hijab', hairColour: '#0F6E73', shirt: '#0B5054' },
    'carPark',
    'city',
    '#FFE14D',
  ),
  guestHost3: hostPhoto(
    { skin: 'fair', hair: 'quiff', glasses: true, shirt: '#5B2A86' },
    'street',
    'suv',
    '#E5484D',
  ),
  guestMapBackground: picture(
    390,
    844,
    map,
    priceTag(90, 150, ink.purple) + priceTag(300, 120, ink.purple) + priceTag(210, 236, ink.teal),
    priceTag(60, 470, ink.purple) +
      priceTag(330, 610, ink.purple) +
      priceTag(226, 706, ink.teal) +
      priceTag(320, 780, ink.purple),
    circle(190, 620, 34, ink.purple, { opacity: 0.18 }) +
      circle(190, 620, 10, ink.white) +
      circle(190, 620, 7, ink.purple),
  ),
  guestTrackerIcon: feature(
    at(36, 60, pin(), 0.86),
    line('M10 56Q18 62 28 62M62 56Q54 62 44 62', ink.purple, 3.5),
  ),
  guestShieldIcon: feature(at(36, 37, shield(ink.teal), 0.6)),
  guestRenterIcon: feature(
    at(36, 30, person({ skin: 'tan', hair: 'bob', shirt: '#FFA100' }), 0.36),
    at(
      56,
      54,
      circle(0, 0, 12, ink.white) + circle(0, 0, 10, ink.teal) + line('M-4 0L-1 3L4 -3', ink.white, 2.8),
    ),
  ),
  guestSupportIcon: feature(
    at(36, 32, person({ skin: 'honey', hair: 'short', shirt: '#5F56BE' }), 0.4),
    line('M23 30A13 14 0 0 1 49 30', ink.night, 3) +
      box(20, 29, 5, 10, ink.night, { radius: 2.5 }) +
      box(47, 29, 5, 10, ink.night, { radius: 2.5 }),
    line('M49 39Q48 45 41 45', ink.night, 2.5),
  ),
  videoPlayButton: picture(
    72,
    72,
    circle(36, 36, 35, ink.white, { opacity: 0.4 }),
    circle(36, 36, 28, ink.white),
    shape('M29 24Q29 21 32 22.500L48 33.500Q51 36 48 38.500L32 49.500Q29 51 29 48Z', ink.purple),
  ),
};

/** What shows before the guest videos play. */
export const videos: Record<string, string> = {
  videoBookCover: picture(
    360,
    180,
    at(0, -20, places.beach),
    at(96, 150, car({ body: 'hatchback', colour: ink.purple, view: 'frontLeft' }), 0.68),
    at(
      282,
      98,
      turned(
        10,
        phone(
          at(0, 2, car({ body: 'hatchback', colour: ink.purple, view: 'front' }), 0.5) +
            box(-26, 36, 52, 16, ink.yellow, { radius: 8 }),
        ),
      ),
      0.86,
    ),
  ),
  videoHostCover: picture(
    360,
    180,
    at(0, -22, places.house),
    at(250, 150, car({ body: 'mpv', colour: '#F5F5FA', view: 'frontRight' }), 0.72),
    at(72, 92, person(host), 0.9),
    arm('M106 178Q126 150 122 112', [122, 106], host, 17),
    at(122, 88, turned(14, key()), 1.2),
    at(322, 34, plusBadge(), 1.1),
  ),
  videoStoryCover: picture(
    300,
    400,
    box(0, 0, 300, 400, '#FFD9A0'),
    circle(150, 150, 62, '#FFF3C9'),
    shape('M0 210Q70 140 150 196T300 176V300H0Z', '#E9A0A8') +
      shape('M0 240Q90 190 170 232T300 220V320H0Z', '#B98BD9'),
    shape('M0 276H300V400H0Z', ink.deep),
    shape('M120 276H180L290 400H10Z', lighter(ink.deep, 0.14)),
    line('M150 288V302M150 320V340', ink.white, 5, 0.7),
    at(36, 286, palm(0, 0, 1.7)) + at(268, 284, palm(0, 0, 1.4)),
    at(104, 190, person(friends[0]), 0.68) +
      at(196, 190, person(friends[2]), 0.68) +
      at(150, 168, person(friends[1]), 0.74),
    oval(150, 366, 120, 12, '#1E1440', { opacity: 0.2 }),
    at(150, 362, car({ body: 'suv', colour: ink.yellow, view: 'front' }), 1.42),
    at(60, 60, sparkle(ink.white), 1.6) + at(244, 92, star(ink.white), 0.5),
  ),
};
