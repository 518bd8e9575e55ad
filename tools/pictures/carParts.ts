/**
 * The car parts that an inspection marks: a grey car with one part picked out. Parts at the front and the
 * back show from above with the car driving upwards, so that left is left; parts of a side show from that side.
 */
const PICKED = '#8552F2';
/**
 * The greys are what a part looks like at rest. BODY also fills the shape beneath the parts, so a
 * part in PANEL still stands out from it when it is not picked.
 */
const BODY = '#DADADA';
const PANEL = '#C6C6C6';
const GLASS = '#F5F5F5';
const DARK = '#777777';

interface View {
  /** What stays the same whichever part is picked. */
  under: string;
  /**
   * Painted after the parts, so it covers even a picked one. Views without it get an empty string
   * in `draw`.
   */
  over?: string;
  /** Path and resting colour of each part, drawn in this order. */
  parts: Record<string, { path: string; colour: string }>;
}

/**
 * The keys of `parts` become keys of `carParts`, which spreads all the views into one record: a
 * name used in two views would lose its first picture.
 */
const front: View = {
  under: `<path fill="${BODY}" d="M7 42V15Q7 4 18 3H30Q41 4 41 15V42Q41 47 36 47H12Q7 47 7 42Z"/>`,
  parts: {
    frontBumper: { path: 'M9 8Q12 1 24 1T39 8L36 10Q32 6 24 6T12 10Z', colour: PANEL },
    headlampLeft: { path: 'M9 10.5L12 12Q14 10 18 9V13Q16 17 9 18Z', colour: GLASS },
    headlampRight: { path: 'M39 10.5L36 12Q34 10 30 9V13Q32 17 39 18Z', colour: GLASS },
    bonnet: {
      path: 'M19.5 8Q24 7 28.5 8V13.5Q30 18 37 19V25Q24 20 11 25V19Q18 18 19.5 13.5Z',
      colour: PANEL,
    },
    frontWindow: { path: 'M10 28Q24 22 38 28L34 38Q24 35 14 38Z', colour: GLASS },
    leftSideMirror: { path: 'M7 26V34H4Q0 34 0 30T4 26Z', colour: PANEL },
    rightSideMirror: { path: 'M41 26V34H44Q48 34 48 30T44 26Z', colour: PANEL },
  },
};

/**
 * The bumper lies at the lower edge, since the car still drives upwards. Left therefore stays at
 * the small x: the left brake light begins at 9, the right one at 48 - 9 = 39.
 */
const rear: View = {
  under: `<path fill="${BODY}" d="M7 6V35Q7 44 16 45H32Q41 44 41 35V6Q41 1 36 1H12Q7 1 7 6Z"/>`,
  parts: {
    rearWindow: { path: 'M14 9Q24 12 34 9L38 19Q24 24 10 19Z', colour: GLASS },
    bootCover: { path: 'M11 22Q24 27 37 22V30H32V37H16V30H11Z', colour: PANEL },
    brakeLightLeft: { path: 'M9 31.5H14.5V38H11Q9 37 9 34Z', colour: GLASS },
    brakeLightRight: { path: 'M39 31.5H33.5V38H37Q39 37 39 34Z', colour: GLASS },
    rearBumper: { path: 'M8 39.5H40Q40 47 32 47H16Q8 47 8 39.5Z', colour: PANEL },
  },
};

/**
 * With its middle at 34 and a radius of 5 the wheel reaches down to 39, below the body, which ends
 * at 34.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="34" r="5" fill="${DARK}"/><circle cx="${x}" cy="34" r="2.2" fill="${GLASS}"/>`;

/** Drawn as the left side, front to the left; the right side is its mirror image. */
const side: View = {
  under: `<path fill="${BODY}" d="M1 33V27Q1 22 6 21L12 20L19 12Q20 11 22 11H34Q36 11 37 12.5L42 20Q47 21 47 25V33Q47 34 46 34H2Q1 34 1 33Z"/>`,
  over: wheel(10) + wheel(38),
  parts: {
    FrontWindow: { path: 'M14.5 20L20 13.5H24.5V20Z', colour: GLASS },
    RearWindow: { path: 'M26 13.5H34.5L39 20H26Z', colour: GLASS },
    DoorFront: { path: 'M14 21.5H24.5V31.5H16.5Q16.5 28 14 26Z', colour: PANEL },
    DoorRear: { path: 'M26 21.5H36V26.5Q32 28 31.5 31.5H26Z', colour: PANEL },
    Skirting: { path: 'M15.5 33H32.5V36.5H15.5Z', colour: PANEL },
  },
};

/**
 * The mirror in `sides` counts on this width of 48: whoever changes one must change the other.
 */
const svg = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48" viewBox="0 0 48 48">${content}</svg>\n`;

/**
 * A name that is not among the parts picks nothing and leaves the car all grey, without an error.
 */
function draw({ under, over = '', parts }: View, picked: string) {
  const shapes = Object.entries(parts).map(
    ([name, { path, colour }]) => `<path fill="${name === picked ? PICKED : colour}" d="${path}"/>`,
  );
  return under + shapes.join('') + over;
}

/**
 * Gives one whole picture for each part, with the part's name as its key: the seven parts of
 * `front` make seven pictures.
 */
function seenFrom(view: View): Record<string, string> {
  return Object.fromEntries(Object.keys(view.parts).map((part) => [part, svg(draw(view, part))]));
}

/**
 * The side's parts begin with a capital because left or right is put before them: `DoorFront`
 * becomes `leftDoorFront` and `rightDoorFront`. This also keeps `leftFrontWindow` apart from the
 * `frontWindow` seen from above.
 */
function sides(): Record<string, string> {
  // Turns x into 48 - x, so the front wheel moves from 10 to 38 and the car faces right.
  const mirrored = (content: string) => `<g transform="matrix(-1 0 0 1 48 0)">${content}</g>`;
  return Object.fromEntries(
    Object.keys(side.parts).flatMap((part) => [
      [`left${part}`, svg(draw(side, part))],
      [`right${part}`, svg(mirrored(draw(side, part)))],
    ]),
  );
}

/**
 * Five spokes, 360 / 5 = 72 degrees apart. Each runs from the middle out to 14, which is within
 * the ring of `rim` (13.5 to 16.5), so no gap shows between them.
 */
const spokes = [0, 72, 144, 216, 288].map(
  (angle) => `<path fill="${PICKED}" d="M22 24L20.5 10H27.5L26 24Z" transform="rotate(${angle} 24 24)"/>`,
);

/**
 * Has no resting colours and does not go through `draw`: the whole rim is the part. The hub comes
 * after the spokes to cover their inner ends.
 */
const rim = svg(
  `<circle cx="24" cy="24" r="22" fill="${DARK}"/><circle cx="24" cy="24" r="16.5" fill="${GLASS}"/>` +
    `<circle cx="24" cy="24" r="15" fill="none" stroke="${PICKED}" stroke-width="3"/>${spokes.join('')}` +
    `<circle cx="24" cy="24" r="4" fill="${PICKED}"/><circle cx="24" cy="24" r="1.5" fill="${GLASS}"/>`,
);

/**
 * Here the counter below the dial is what is marked; dial and needle stay grey.
 */
const odometer = svg(
  `<path fill="${BODY}" d="M24 5A22 22 0 0 0 5 38Q6 40 8 40H40Q42 40 43 38A22 22 0 0 0 24 5Z"/>` +
    `<path fill="none" stroke="${GLASS}" stroke-width="3" stroke-linecap="round" d="M8 27H10M12.5 15.5L14 17M24 11V13M35.5 15.5L34 17M40 27H38"/>` +
    `<path fill="${DARK}" d="M33 17L26 28.5L22.5 26Z"/><circle cx="24" cy="27" r="3" fill="${DARK}"/>` +
    `<rect x="13" y="32" width="22" height="10" rx="2" fill="${PICKED}"/>` +
    `<path stroke="${GLASS}" stroke-width="2" stroke-linecap="round" d="M18 35V39M24 35V39M30 35V39"/>`,
);

/**
 * Pictures by part name, all made once when the module loads.
 */
export const carParts: Record<string, string> = {
  ...seenFrom(front),
  ...seenFrom(rear),
  ...sides(),
  rim,
  odometer,
};
