/*
 * Returns SVG fragments, not whole pictures, for a caller to place and scale. Parts are joined in
 * painting order, so what comes later covers what came before. Default colours come from `ink`,
 * and where shades are derived with `darker` or `lighter`, a colour passed in has to be #RRGGBB.
 */
import { darker, ink, lighter } from './palette';
import { at, box, circle, line, oval, shape, softly } from './svg';

/** Small things around 0,0 that the pictures share. */

/** The soft shape behind an illustration. It also sets pictures off from the purple of the brand. */
export function blob(x: number, y: number, width: number, height: number, colour: string = ink.mist) {
  // Fixed factors make the edge uneven but the same on every run. `softly` bends its curves
  // towards these points without touching them, so the blob turns out somewhat smaller than
  // `width` by `height`.
  const edge = [0.98, 1.04, 0.96, 1.02, 1, 0.94, 1.03, 0.97].map((reach, index) => {
    // The 8 has to match the number of factors, or the points would not go round exactly once. For
    // a blob of 200 by 100 around 0,0 the first point is 93.6, 14.5.
    const angle = (index / 8) * 2 * Math.PI + 0.3;
    return [x + (Math.cos(angle) * reach * width) / 2, y + (Math.sin(angle) * reach * height) / 2] as const;
  });
  return shape(softly(edge), colour);
}

/**
 * A faint shadow, always 10 high whatever its width. It has to be painted before the thing that
 * stands on it.
 */
export const ground = (x: number, y: number, width: number) =>
  oval(x, y, width / 2, 5, '#1E1440', { opacity: 0.12 });

/**
 * Returns a function of the radius. Marks are drawn for radius 16 and scaled along: at radius 8
 * the scale is 0.5 and the stroke 1.8 thick. The coloured disc covers 86% of the radius, leaving a
 * white rim.
 */
const badge =
  (colour: string, mark: string) =>
  (radius = 16) =>
    circle(0, 0, radius, ink.white) +
    circle(0, 0, radius * 0.86, colour) +
    at(0, 0, line(mark, ink.white, 3.6), radius / 16);

export const rightBadge = badge(ink.teal, 'M-5.5 0.500L-1.5 4.500L6 -4');
export const wrongBadge = badge(ink.red, 'M-4.5 -4.500L4.5 4.500M4.5 -4.500L-4.5 4.5');
export const plusBadge = badge(ink.purple, 'M-6 0H6M0 -6V6');
export const waitBadge = badge(ink.amber, 'M0 -6V0L4 3');
/**
 * The second stroke is only 0.1 long; its round ends turn it into the dot of the exclamation mark.
 */
export const alertBadge = badge(ink.amber, 'M0 -6V1M0 6V6.1');

/** A phone 92 wide and 172 high; its screen runs from -40,-74 to 40,74. */
export const phone = (screen: string, glass: string = ink.white) =>
  box(-46, -86, 92, 172, ink.night, { radius: 14 }) +
  box(-40, -74, 80, 148, glass, { radius: 5 }) +
  line('M-8 -80H8', '#6C62A8', 2.5) +
  screen;

/**
 * The tip is at 0,0, so it is placed right on the spot it marks. The head lies around 0,-42.
 */
export const pin = (colour: string = ink.purple) =>
  shape('M0 0Q-22 -26 -22 -42A22 22 0 0 1 22 -42Q22 -26 0 0Z', colour) + circle(0, -42, 9, ink.white);

/**
 * The sign is drawn for radius 14 and scaled with the coin, so radius 7 halves its stroke as well.
 */
export const coin = (radius = 14) =>
  circle(0, 0, radius, ink.amber) +
  circle(0, 0, radius * 0.78, ink.yellow) +
  at(0, 0, line('M0 -6V6M-3.5 -3H3.500M-3.5 3H3.5', ink.amber, 2.4), radius / 14);

export const star = (colour: string = ink.amber) =>
  shape(
    'M0 -14L4.2 -4.800L14 -4L6.5 2.800L8.8 12.500L0 7.400L-8.8 12.500L-6.5 2.800L-14 -4L-4.2 -4.800Z',
    colour,
  );

/**
 * The right half is painted again in a darker shade to give a fold down the middle. A `mark`
 * passed in replaces the tick and lies on top.
 */
export const shield = (colour: string = ink.purple, mark = line('M-12 2L-3 11L14 -9', ink.white, 7)) =>
  shape('M0 -46Q20 -34 38 -34V-4Q38 30 0 46Q-38 30 -38 -4V-34Q-20 -34 0 -46Z', colour) +
  shape('M0 -46Q20 -34 38 -34V-4Q38 30 0 46Z', darker(colour, 0.14)) +
  mark;

/**
 * `marks` is painted over the days. To hit one, centre it on -28, -9.5, 9.5 or 28 across and -6,
 * 11 or 28 down.
 */
export const calendar = (marks: string) =>
  box(-44, -38, 88, 82, ink.white, { radius: 8 }) +
  shape('M-44 -18V-30Q-44 -38 -36 -38H36Q44 -38 44 -30V-18Z', ink.purple) +
  line('M-22 -46V-32M22 -46V-32', ink.night, 5) +
  [-28, -9.5, 9.5, 28]
    .flatMap((x) => [-6, 11, 28].map((y) => box(x - 5, y - 5, 10, 10, ink.mist, { radius: 2.5 })))
    .join('') +
  marks;

/**
 * The hands are one path through the middle and show about four o'clock; the amber dot covers
 * their joint.
 */
export const clock = (colour: string = ink.purple) =>
  circle(0, 0, 34, colour) +
  circle(0, 0, 27, ink.white) +
  line('M0 -16V0L11 7', ink.night, 4.5) +
  circle(0, 0, 3.5, ink.amber);

/**
 * The clapper comes first, so the body hides it down to 25 and only its lower part shows.
 */
export const bell = (colour: string = ink.amber) =>
  circle(0, 26, 9, darker(colour, 0.2)) +
  shape(
    'M0 -34Q24 -32 25 -4Q25 12 34 20Q34 25 30 25H-30Q-34 25 -34 20Q-25 12 -25 -4Q-24 -32 0 -34Z',
    colour,
  ) +
  circle(0, -35, 5, colour) +
  line('M-14 -8Q-13 -20 -4 -23', lighter(colour, 0.5), 4);

export const steeringWheel = (colour: string = ink.night) =>
  `<circle cx="0" cy="0" r="26" fill="none" stroke="${colour}" stroke-width="7"/>` +
  shape('M-25 -4H25V2L9 8L5 25H-5L-9 8L-25 2Z', colour);

/**
 * The ring is painted before the body, which covers its lower edge so that it seems to pass
 * behind.
 */
export const key = (colour: string = ink.night) =>
  circle(0, -18, 9, ink.grey) +
  circle(0, -18, 5, ink.white) +
  box(-13, -12, 26, 38, colour, { radius: 8 }) +
  circle(0, -1, 4.5, ink.yellow) +
  circle(0, 12, 4.5, '#8E84C8');

/**
 * The full outline comes first; the lighter wing and the darker fold then cover parts of it.
 */
export const plane = (colour: string = ink.purple) =>
  shape('M-40 4L42 -34L16 36L-4 16Z', colour) +
  shape('M-40 4L42 -34L-14 11Z', lighter(colour, 0.35)) +
  shape('M-14 11L42 -34L-4 16L-10 32Z', darker(colour, 0.25));

export const bankCard = (colour: string = ink.purple) =>
  box(-52, -33, 104, 66, colour, { radius: 9 }) +
  box(-52, -18, 104, 13, darker(colour, 0.35)) +
  box(-40, 8, 18, 13, ink.yellow, { radius: 3 }) +
  line('M-12 14H12M22 14H38', lighter(colour, 0.5), 4);

export const wallet = () =>
  box(-48, -34, 88, 30, ink.mint, { radius: 5 }) +
  box(-52, -26, 104, 64, ink.purple, { radius: 11 }) +
  shape('M-52 -8V-15Q-52 -26 -41 -26H41Q52 -26 52 -15V-8Z', ink.deep) +
  box(20, -4, 36, 24, ink.deep, { radius: 9 }) +
  circle(33, 8, 5, ink.yellow);

/**
 * The arcs bend inwards and cut a notch into each side. Their ends are 18 apart, twice the radius
 * of 9, so both numbers change together. The slanted line and two circles form a percent sign.
 */
export const ticket = (colour: string = ink.amber) =>
  shape('M-46 -24H46V-9A9 9 0 0 0 46 9V24H-46V9A9 9 0 0 0 -46 -9Z', colour) +
  line('M-22 -16V-8M-22 -2V6M-22 12V17', ink.white, 3) +
  line('M2 11L22 -11', ink.white, 4.5) +
  circle(3, -8, 4.5, ink.white) +
  circle(21, 8, 4.5, ink.white);

/**
 * Without its tail the bubble runs from -44 to 22, so content looks centred around 0,-11, not 0,0.
 */
export const bubble = (content: string, colour: string = ink.white) =>
  shape('M-50 -34Q-50 -44 -40 -44H40Q50 -44 50 -34V12Q50 22 40 22H-8L-26 40V22H-40Q-50 22 -50 12Z', colour) +
  content;

/**
 * `content` is neither moved nor cut off; it shares the origin in the middle of the sheet.
 */
export const paper = (width: number, height: number, content = '') =>
  box(-width / 2, -height / 2, width, height, ink.white, { radius: 6 }) + content;

/**
 * The handle starts under the rim, so it has to be painted before the circles.
 */
export const magnifier = (glass: string = ink.glass) =>
  line('M20 20L40 40', ink.night, 10) +
  circle(0, 0, 30, ink.purple) +
  circle(0, 0, 22, glass) +
  line('M-12 -6Q-9 -14 -1 -15', ink.white, 4);

export const cloud = (colour: string = ink.white) =>
  shape(
    'M-30 14Q-42 14 -42 3T-29 -9Q-26 -24 -9 -24Q4 -24 9 -13Q14 -17 21 -14T28 -4Q40 -4 40 5T30 14Z',
    colour,
  );

export const sparkle = (colour: string = ink.yellow) =>
  shape('M0 -9Q1.5 -1.5 9 0Q1.5 1.5 0 9Q-1.5 1.5 -9 0Q-1.5 -1.5 0 -9Z', colour);

/**
 * The lid overlaps the box, and the ribbon runs over both.
 */
export const gift = () =>
  box(-30, -10, 60, 44, ink.purple, { radius: 4 }) +
  box(-35, -22, 70, 16, ink.deep, { radius: 4 }) +
  box(-6, -22, 12, 56, ink.yellow) +
  line('M0 -24Q-22 -44 -22 -30Q-20 -22 0 -24Q22 -44 22 -30Q20 -22 0 -24', ink.yellow, 5);

/**
 * 0,0 is the middle of the pot's rim: leaves grow up from it and the pot reaches 20 below.
 */
export const plant = () =>
  shape('M0 0Q-22 -8 -20 -32Q-2 -26 0 0Q-2 -34 14 -46Q24 -22 0 0Z', ink.leaf) +
  shape('M-12 0H12L9 20H-9Z', ink.deep);

export const suitcase = (colour: string = ink.teal) =>
  line('M-9 -26V-38H9V-26', ink.night, 4) +
  box(-22, -28, 44, 56, colour, { radius: 7 }) +
  line('M-10 -18V18M0 -18V18M10 -18V18', darker(colour, 0.25), 3) +
  circle(-14, 30, 4, ink.night) +
  circle(14, 30, 4, ink.night);

/** Grey bars that stand for lines of text. */
export const text = (
  x: number,
  y: number,
  widths: readonly number[],
  colour: string = '#C9C6D8',
  height = 4,
) =>
  widths
    .map((width, index) => box(x, y + index * height * 2.2, width, height, colour, { radius: height / 2 }))
    .join('');
