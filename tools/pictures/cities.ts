/*
 * Builds one wide scene for each city when the module loads; drawCity finds a scene by name and
 * wraps it into a picture. Scenes are lists painted from back to front, beginning with the sky.
 * Landmarks are drawn around their own foot and then placed on or near the ground line. They stand
 * between x 183 and 503, the middle square that lists show.
 */
import { palm } from './cars/places';
import { ink } from './palette';
import { at, box, circle, line, picture, shape } from './svg';

/**
 * What each city is known for, 686 x 320, with the ground from 250 down. Lists show only the middle square, and wide cards
 * lay the city's name over the lower left corner.
 */
const [WIDTH, HEIGHT, GROUND] = [686, 320, 250];

const sky = (colour: string) => box(0, 0, WIDTH, HEIGHT, colour);
const land = (colour: string) => box(0, GROUND, WIDTH, HEIGHT - GROUND, colour);

/**
 * Each entry gives left edge, width and height. [20, 60, 70] becomes a box from y 180 to 254; land
 * or water painted later covers the part below the ground line.
 */
const houses = (colour: string, ...sizes: (readonly [x: number, width: number, height: number])[]) =>
  sizes
    .map(([x, width, height]) => box(x, GROUND - height, width, height + 4, colour, { radius: 3 }))
    .join('');

/** Around 0,0 at its foot. */
const twinTower = [
  line('M0 -196V-168', '#F4F7FF', 4),
  ...[
    [14, 176, 24],
    [26, 156, 28],
    [36, 132, 132],
  ].map(([width = 0, top = 0, height = 0]) => box(-width / 2, -top, width, height, '#F4F7FF', { radius: 3 })),
  line('M-12 -120H12M-12 -102H12M-12 -84H12M-12 -66H12M-12 -48H12M-12 -30H12', '#9DB7E8', 5),
].join('');

/**
 * The lower tiers of the towers are 36 wide, so their inner edges are at 358 and 394. The bridge
 * from 356 to 396 overlaps both by 2. The bushes need their own join, or the outer one would put
 * commas between them.
 */
const klangValley = [
  sky('#BFE3FF'),
  circle(560, 84, 26, '#FFF0B0'),
  houses('#93C2F3', [20, 60, 70], [96, 44, 118], [152, 70, 60], [520, 54, 104], [584, 76, 62]),
  houses('#74ACE8', [236, 46, 92], [462, 48, 78], [640, 46, 96]),
  at(340, GROUND, twinTower),
  at(412, GROUND, twinTower),
  box(356, 168, 40, 10, '#F4F7FF'),
  line('M362 190L376 178L390 190', '#F4F7FF', 4),
  land('#7FCB9B'),
  [290, 318, 376, 436, 462].map((x) => circle(x, GROUND - 2, 15, '#55B585')).join(''),
].join('');

/**
 * Eight cables in a single path, all from the top of the pylon; -96 gives `M0 -128L-96 -34`.
 */
const cables = [-96, -72, -48, -24, 24, 48, 72, 96].map((x) => `M0 -128L${x} -34`).join('');
/**
 * The pylons stand 192 apart, twice the reach of a cable, so the outermost cables meet at 366.
 * Placed at y 240, the cables end at 206, inside the deck.
 */
const pylon = line(cables, '#F7FBFF', 2) + line('M-7 14L0 -134L7 14', '#F7FBFF', 7);

/**
 * Water takes the place of land here and hides the houses below 222. The deck comes after the
 * pylons to cover the ends of their cables.
 */
const penang = [
  sky('#C2ECFF'),
  circle(150, 88, 26, '#FFF0B0'),
  shape('M0 250Q110 130 240 196T470 176T686 214V260H0Z', '#7CCB9F'),
  houses('#F7FBFF', [560, 22, 74], [590, 18, 54], [616, 26, 88]),
  box(0, 222, WIDTH, 98, '#45BFD0'),
  at(270, 240, pylon),
  at(462, 240, pylon),
  box(0, 204, WIDTH, 9, '#F7FBFF'),
  line('M40 213V240M110 213V240M622 213V240', '#F7FBFF', 6),
  at(368, 262, shape('M-34 0H34L24 16H-24Z', '#E8674F') + shape('M-2 -4V-44L26 -4Z', ink.white)),
  line('M70 284H130M500 276H560M250 300H310', '#8FE0E8', 4),
].join('');

/** Around 0,0 at its foot. */
const monument = [
  shape('M-9 -30L-5 -168H5L9 -30Z', '#FDFBF4'),
  shape('M-46 -44H46L30 -26H-30Z', '#FDFBF4'),
  box(-20, -28, 40, 28, '#E9E2D2'),
  box(-13, -176, 26, 9, '#FDFBF4', { radius: 2 }),
  shape('M-10 -176Q-14 -192 0 -208Q14 -192 10 -176Z', '#FFB52E'),
].join('');

/**
 * The trees leave a gap between 322 and 446 for the monument, which stands in the middle of the
 * path.
 */
const jakarta = [
  sky('#FFE3C9'),
  circle(214, 120, 34, '#FFC38A'),
  houses('#F5B795', [16, 52, 96], [84, 38, 132], [136, 64, 74], [500, 44, 136], [556, 60, 88]),
  houses('#E99A80', [226, 44, 62], [456, 38, 92], [626, 50, 116]),
  land('#7CC794'),
  shape('M300 320L368 250H400L468 320Z', '#F6EBDD'),
  at(384, GROUND + 4, monument),
  [258, 292, 322, 446, 478, 512].map((x) => circle(x, GROUND, 16, '#4FAE7C')).join(''),
].join('');

/** The right half of a split gate, whose inner side is straight. */
const halfGate =
  shape('M0 0V-150L10 -138V-124H22V-104H36V-80H50V-54H64V-26H78V0Z', '#C9694B') +
  line('M4 -104H20M4 -80H34M4 -54H48M4 -26H62', '#F0A27C', 5);

/**
 * One half of the gate is used twice, the left one flipped, with an opening 32 wide between the
 * straight sides at 348 and 380.
 */
const bali = [
  sky('#FFD9CF'),
  circle(512, 112, 32, '#FFF0B0'),
  shape('M120 250L300 96Q318 84 336 96L560 250Z', '#B99AD6'),
  shape('M0 250Q90 196 210 236T460 232T686 220V260H0Z', '#6CBF93'),
  land('#F2DDB4'),
  shape('M310 320L352 250H376L418 320Z', '#FFF3DA'),
  at(380, GROUND + 4, halfGate),
  at(348, GROUND + 4, halfGate, 1, true),
  palm(236, 262, 1.5),
  palm(520, 264, 1.7),
  palm(604, 262, 1.25),
].join('');

const drawings = { 'klang-valley': klangValley, penang, jakarta, bali };

/**
 * The check for an own key keeps names such as `toString` from finding something inherited, and
 * makes the cast true. An unknown name gives undefined.
 */
export const drawCity = (name: string): string | undefined =>
  Object.hasOwn(drawings, name) ? picture(WIDTH, HEIGHT, drawings[name as keyof typeof drawings]) : undefined;
