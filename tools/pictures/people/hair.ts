/*
 * Draws each hair style or headwear as SVG fragments in the coordinates of the head. A style has a
 * front part and may have a back part, which are separate strings so that the caller can paint
 * other things between them. Both take the same colour, from which some styles derive lighter or
 * darker details.
 */
import { darker, lighter } from '../palette';
import { circle, oval, shape } from '../svg';

/** Hair and headwear around a head whose middle is 0,0 and which is 54 wide and 64 high. */
interface Hair {
  /** Behind the head. */
  back?(colour: string): string;
  /**
   * Painted over the face, so the outline has to leave the eyes free.
   */
  front(colour: string): string;
}

/**
 * Runs over the crown from side to side and returns along the hairline, at about -18.
 */
const SHORT = 'M-29 2Q-34 -38 0 -38T29 2Q26 -10 20 -17Q0 -12 -18 -18Q-26 -12 -29 2Z';

export const hairs = {
  short: { front: (colour) => shape(SHORT, colour) },
  parted: {
    front: (colour) =>
      shape(
        'M-29 3Q-34 -32 -12 -38Q22 -46 30 -16Q31 -6 29 3Q26 -10 20 -15Q-4 -13 -14 -25Q-18 -12 -26 -9Q-28 -4 -29 3Z',
        colour,
      ),
  },
  quiff: {
    front: (colour) =>
      shape(
        'M-29 2Q-36 -34 -10 -42Q8 -50 26 -38Q32 -20 29 2Q26 -8 22 -16Q4 -24 -12 -18Q-22 -16 -25 -8Q-28 -4 -29 2Z',
        colour,
      ),
  },
  curly: {
    // Each row is x, y and radius of one curl. The circles overlap, so in one colour they read as
    // a single mass.
    front: (colour) =>
      [
        [-24, -14, 10],
        [-19, -27, 12],
        [-4, -34, 13],
        [12, -31, 12],
        [23, -19, 11],
        [27, -7, 6],
        [-28, -4, 6],
      ]
        .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, colour))
        .join(''),
  },
  long: {
    back: (colour) => shape('M-34 4Q-38 -42 0 -42T34 4Q36 40 40 62Q20 72 0 70T-40 62Q-36 40 -34 4Z', colour),
    front: (colour) => shape('M-29 12Q-36 -38 0 -39T29 12Q28 -8 8 -24Q-12 -8 -25 -6Q-28 2 -29 12Z', colour),
  },
  bob: {
    back: (colour) => shape('M-36 0Q-38 -42 0 -42T36 0Q40 30 30 36H-30Q-40 30 -36 0Z', colour),
    front: (colour) => shape('M-29 8Q-34 -38 0 -39T29 8Q28 -6 24 -12Q0 -8 -24 -12Q-28 -6 -29 8Z', colour),
  },
  bun: {
    back: (colour) => circle(0, -44, 14, colour),
    front: (colour) => shape('M-29 4Q-34 -38 0 -38T29 4Q24 -18 0 -25Q-24 -18 -29 4Z', colour),
  },
  ponytail: {
    back: (colour) => shape('M14 -34Q48 -40 46 2Q46 30 34 44Q36 10 24 -8Z', colour),
    front: (colour) => shape('M-29 4Q-34 -38 0 -38T29 4Q26 -12 12 -24Q-12 -14 -25 -9Q-28 -2 -29 4Z', colour),
  },
  hijab: {
    back: (colour) => shape('M-36 2Q-38 -44 0 -44T36 2Q40 40 56 62Q30 88 0 88T-56 62Q-40 40 -36 2Z', colour),
    // The inner outline runs the opposite way round from the outer one. Under SVG's default fill
    // rule that leaves the hole; with both in the same direction the face would be covered.
    front: (colour) =>
      // The face shows through the gap between the two outlines.
      shape(
        'M-37 2Q-38 -44 0 -44T37 2Q38 30 22 46Q0 60 -22 46Q-38 30 -37 2ZM-24 0Q-24 30 0 32Q24 30 24 0Q24 -27 0 -27T-24 0Z',
        colour,
      ) +
      shape('M-26 34Q2 50 30 28Q32 48 12 66Q-14 62 -26 34Z', darker(colour, 0.12)) +
      shape('M-24 0Q-24 -27 0 -27T24 0Q20 -21 0 -22T-24 0Z', lighter(colour, 0.35)),
  },
  songkok: {
    // The strip below the hat has a fixed dark tone; `colour` goes to the hat alone.
    front: (colour) =>
      shape('M-29 0Q-30 -14 -27 -18H27Q30 -14 29 0Q26 -4 25 -10H-25Q-26 -4 -29 0Z', '#2E2430') +
      shape('M-30 -12L-25 -42Q0 -48 25 -42L30 -12Q0 -19 -30 -12Z', colour),
  },
  /** What a chauffeur wears. */
  cap: {
    // Later shapes cover earlier ones: crown, band, peak, then the yellow disc.
    front: (colour) =>
      shape('M-29 2Q-31 -12 -27 -18H27Q31 -12 29 2Q26 -4 25 -10H-25Q-26 -4 -29 2Z', '#2E2430') +
      shape('M-30 -20Q-44 -36 -24 -42Q0 -52 24 -42Q44 -36 30 -20Z', colour) +
      shape('M-30 -22H30V-13Q0 -18 -30 -13Z', darker(colour, 0.3)) +
      shape('M-26 -14Q0 -20 26 -14Q18 -7 0 -7T-26 -14Z', '#2E2A45') +
      circle(0, -29, 5, '#FFE14D'),
  },
  bald: { front: (colour) => oval(-28, -2, 2, 7, colour) + oval(28, -2, 2, 7, colour) },
} as const satisfies Record<string, Hair>;

/**
 * `satisfies` above checks the entries yet keeps their names, so a new style joins this type by
 * itself.
 */
export type HairStyle = keyof typeof hairs;

/**
 * Widens the entry to `Hair`, so that `back` can be asked for on a style that has none.
 */
export const hairOf = (style: HairStyle): Hair => hairs[style];
