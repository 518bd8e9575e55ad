/*
 * Draws a guide in which a card is first held before a face and marked wrong, then beside it and
 * marked right. The tables below move the card, and the arm is worked out from the same `x` and
 * `y`, so the hand stays with it. `marks` has its own times, which must fit the rests in those
 * tables.
 */
import { holder } from '../pictures/documents';
import { ink } from '../pictures/palette';
import { arm, person } from '../pictures/person';
import { at, box, faded, line, picture, turned } from '../pictures/svg';
import { rightBadge, text, wrongBadge } from '../pictures/things';
import { between, type Film } from './film';

const WIDTH = 360;
const HEIGHT = 480;

/** No country's own: members of both see the film. */
const card =
  box(-80, -50, 160, 100, ink.white, { radius: 9 }) +
  box(-80, -50, 160, 22, ink.purple, { radius: 9 }) +
  box(-80, -38, 160, 10, ink.purple) +
  box(-68, -18, 44, 54, ink.mist, { radius: 4 }) +
  at(-46, 6, person(holder), 0.42) +
  text(-10, -12, [74, 56, 66, 40], ink.lilac, 6);

const corners = (colour: string) =>
  line('M14 110V76H48M312 76H346V110M346 376V410H312M48 410H14V376', colour, 7);

/** Seconds, and where the card is then: out of sight, before the face, beside the face. */
const X = [
  [0.5, 150],
  [1.1, 130],
  [2.2, 130],
  [2.9, 274],
] as const;
/**
 * Begins and ends below the picture, which is 480 high, so the film can start again without a
 * jump.
 */
const Y = [
  [0.4, 640],
  [1.1, 262],
  [2.2, 262],
  [2.9, 268],
  [5, 268],
  [5.6, 640],
] as const;
const TURN = [
  [2.2, -7],
  [2.9, 3],
] as const;

/**
 * Each span begins 0.1 seconds after the card has come to rest and ends as it sets off again.
 * Between them the corners are white.
 */
const marks = { wrong: [1.2, 2.2], right: [3, 5] } as const;

function mark(second: number) {
  const is = ([from, to]: readonly [number, number]) => second >= from && second < to;
  // Swells to 2.4 and settles at 2: a badge that starts at 1.2 is largest at 1.4 and steady from
  // 1.5.
  const grown = (from: number) =>
    between(second, [
      [from, 0.4],
      [from + 0.2, 2.4],
      [from + 0.3, 2],
    ]);
  if (is(marks.wrong)) return corners(ink.red) + at(180, 410, wrongBadge(), grown(marks.wrong[0]));
  if (is(marks.right)) return corners(ink.teal) + at(180, 410, rightBadge(), grown(marks.right[0]));
  return corners(ink.white);
}

/** A document held before the face is wrong; beside it, the photo is taken. */
export const selfieGuide: Film = {
  name: 'onboarding-kyc-selfie',
  seconds: 6,
  width: WIDTH,
  height: HEIGHT,
  draw: (second) => {
    // While the card is held up, the arm's lower end, at `y + 330`, lies below the picture, so no
    // loose end shows.
    const x = between(second, X);
    const y = between(second, Y);
    const flash = between(second, [
      [3.6, 0],
      [3.7, 0.9],
      [4, 0],
    ]);
    return picture(
      WIDTH,
      HEIGHT,
      box(0, 0, WIDTH, HEIGHT, '#CFE8F5'),
      at(130, 255, person(holder), 2.1),
      arm(`M${x + 60} ${y + 330}L${x + 16} ${y + 56}`, [x + 16, y + 50], holder, 40),
      at(x, y, turned(between(second, TURN), card), 0.84),
      mark(second),
      flash > 0 ? faded(flash, box(0, 0, WIDTH, HEIGHT, ink.white)) : '',
    );
  },
};
