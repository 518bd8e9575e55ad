/** Short words in strokes, so that a picture needs no font. Each letter stands in a box 4 wide and 6 high; an I takes less. */
const LETTERS: Record<string, string> = {
  ' ': '',
  '0': 'M2 0Q4 0 4 3T2 6Q0 6 0 3T2 0Z',
  '2': 'M.2 1.4Q.3 0 2 0T3.9 1.6Q3.9 2.8 .2 6H4',
  '5': 'M3.7 0H.6L.4 2.6Q4 1.6 4 4T.2 5.5',
  '7': 'M0 0H4L1.5 6',
  '9': 'M3.7 2Q3.5 3.7 1.9 3.7Q.2 3.6 .2 1.9T2 0Q3.9 0 3.9 2.5Q3.9 6 .8 6',
  A: 'M0 6L2 0L4 6M.9 4H3.1',
  B: 'M.3 3H2.2Q3.7 2.9 3.7 1.5T2.2 0H.3V6H2.4Q4 5.9 4 4.5T2.2 3',
  C: 'M3.9 1.2Q3.3 0 2.1 0Q0 0 0 3T2.1 6Q3.3 6 3.9 4.8',
  D: 'M.2 0V6H1.3Q4 6 4 3T1.3 0Z',
  E: 'M3.7 0H.4V6H3.8M.4 3H3.2',
  G: 'M3.9 1.2Q3.3 0 2.1 0Q0 0 0 3T2.1 6Q4 6 4 3.4H2.3',
  I: 'M.5 0V6',
  K: 'M.3 0V6M3.8 0L.3 3.6M1.5 2.5L3.9 6',
  L: 'M.4 0V6H3.8',
  M: 'M0 6V0L2 3.5L4 0V6',
  N: 'M.2 6V0L3.8 6V0',
  O: 'M2 0Q4 0 4 3T2 6Q0 6 0 3T2 0Z',
  P: 'M.3 6V0H2Q4 0 4 1.8T2 3.6H.3',
  R: 'M.3 6V0H2Q4 0 4 1.8T2 3.5H.3M2 3.5L3.9 6',
  S: 'M3.8 1Q3.3 0 2 0Q.2 0 .2 1.5Q.2 2.7 2 3T3.9 4.5Q3.9 6 2 6Q.5 6 .1 4.9',
  T: 'M0 0H4M2 0V6',
  U: 'M.2 0V3.8Q.2 6 2 6T3.8 3.8V0',
  V: 'M0 0L2 6L4 0',
  X: 'M0 0L4 6M4 0L0 6',
  Y: 'M0 0L2 3L4 0M2 3V6',
};

/**
 * `HEIGHT`, `GAP` and the widths are in the units of the letter boxes, before scaling.
 */
const HEIGHT = 6;
const GAP = 1.8;
const widthOf = (letter: string) => (letter === 'I' ? 1 : 4);

interface Place {
  /** The middle of the word. */
  x: number;
  y: number;
  height: number;
  colour: string;
  /**
   * In letter units too, so it grows with the word: 1.1 at a height of 6.5 is drawn about 1.2
   * thick.
   */
  weight?: number;
}

/**
 * Sets the letters side by side from 0, then moves and scales the whole word so that its middle
 * lands on `x`, `y`.
 */
export function lettering(word: string, { x, y, height, colour, weight = 1.1 }: Place) {
  const scale = height / HEIGHT;
  let end = 0;
  const letters = [...word].map((letter) => {
    const shape = LETTERS[letter];
    // Lower-case letters are not in the table, so they end here rather than leave a hole in the
    // word.
    if (shape === undefined) throw new Error(`No strokes for the letter ${letter}`);
    const start = end;
    end += widthOf(letter) + GAP;
    return `<path transform="translate(${Math.round(start * 10) / 10} 0)" d="${shape}"/>`;
  });
  // `end` includes a gap after the last letter, which has to come off or the word would sit too
  // far left. XL at height 14 around 12: 11.6 - 1.8 = 9.8 units, times 2.333 is 22.87 wide, so
  // `left` is 0.57.
  const left = Math.round((x - ((end - GAP) * scale) / 2) * 100) / 100;
  const top = Math.round((y - height / 2) * 100) / 100;
  return (
    `<g fill="none" stroke="${colour}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round" ` +
    `transform="translate(${left} ${top}) scale(${Math.round(scale * 1000) / 1000})">${letters.join('')}</g>`
  );
}
