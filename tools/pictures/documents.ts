/*
 * Builds sample identity cards, licences, a passport and car papers as SVG fragments, which still
 * have to be placed inside a picture. Small helpers draw flags, chips, photos, bars and table
 * rows. `card`, `identity` and `redLicence` hold the layouts that several documents share and take
 * the national parts as extra content. Running text is given as lists of line widths, while `word`
 * draws real letters. Everything is put together when the module loads, so a helper or colour must
 * stand above the first document that uses it.
 */
import { lettering } from './lettering';
import { ink } from './palette';
import { type PersonLook, person } from './person';
import { at, box, circle, inside, line, oval, roundedBox, shape } from './svg';
import { text } from './things';

/** Sample documents around 0,0. Cards are 160 x 100. Nobody on them exists. */

export const holder: PersonLook = { skin: 'honey', hair: 'long', hairColour: '#3A2622', shirt: '#5F56BE' };
/**
 * The licences show this person, the identity cards and the passport show `holder`.
 */
const driver: PersonLook = { skin: 'tan', hair: 'parted', shirt: '#3B3270' };

const word = (letters: string, x: number, y: number, height: number, colour: string, weight = 1.1) =>
  lettering(letters, { x, y, height, colour, weight });

/**
 * The person stands in the middle of the width, 44% down, and is scaled by the width alone. For a
 * photo of 44 x 56 at 24,-24 that is the point 46,0.64 and a scale of 44 / 92, about 0.48. The
 * frame cuts off what reaches past it.
 */
const photo = (x: number, y: number, width: number, height: number, look: PersonLook, backdrop: string) =>
  inside(
    roundedBox(x, y, width, height, 3),
    box(x, y, width, height, backdrop),
    at(x + width / 2, y + height * 0.44, person(look), width / 92),
  );

/**
 * The white box shows through as the gaps between four red stripes. The last stripe is 1.7 high
 * instead of 1.6, so that it ends exactly at 11. The crescent is a yellow disc partly covered by a
 * smaller blue one, 0.8 further right.
 */
const malaysia = (x: number, y: number) =>
  box(x, y, 18, 11, ink.white) +
  shape(
    `M${x} ${y}h18v1.6h-18zM${x} ${y + 3.1}h18v1.6h-18zM${x} ${y + 6.2}h18v1.6h-18zM${x} ${y + 9.3}h18v1.7h-18z`,
    '#D22B3A',
  ) +
  box(x, y, 9, 6.3, '#1B3B8C') +
  circle(x + 4.3, y + 3.1, 2.1, '#FFD23F') +
  circle(x + 5.1, y + 3.1, 1.6, '#1B3B8C');

/**
 * Red is painted over the upper half of a white box.
 */
const indonesia = (x: number, y: number) => box(x, y, 18, 11, ink.white) + box(x, y, 18, 5.5, '#D22B3A');

/**
 * Content is not clipped to the card. Shapes that touch its edge therefore draw the corner of 9
 * themselves, such as `V-41Q-80 -50 -71 -50`, and have to change together with this radius.
 */
const card = (colour: string, ...content: string[]) =>
  box(-80, -50, 160, 100, colour, { radius: 9 }) + content.join('');

/**
 * The contact lines mirror each other: a bracket 8 deep from either side, and two short strokes
 * across the middle, each 3 from the upper or lower edge.
 */
const chip = (x: number, y: number) =>
  box(x, y, 24, 18, '#E8B84A', { radius: 4 }) +
  line(
    `M${x} ${y + 6}h8v6h-8M${x + 24} ${y + 6}h-8v6h8M${x + 8} ${y + 3}h8M${x + 8} ${y + 15}h8`,
    '#A87A1C',
    1.2,
  );

/**
 * The colour of writing on the cards, not to be confused with the palette `ink`.
 */
const INK = '#51608C';

/**
 * `head` is painted above the wave but below chip, writing and photo, so these cover a heading
 * that gets too long.
 */
const identity = (...head: string[]) =>
  card(
    '#CFE6F7',
    shape('M-80 20Q-30 -8 10 14T80 2V41Q80 50 71 50H-71Q-80 50 -80 41Z', '#B5D6F0'),
    ...head,
    chip(-70, -22),
    text(-70, 5, [58], INK, 6),
    text(-70, 19, [74, 62, 44], '#7E93BD', 4.5),
    photo(24, -24, 44, 56, holder, '#F4FAFF'),
  );

/** Of no country: where members of both look at it. */
export const identityCard = identity(text(-70, -41, [64], '#1B3B8C', 7));

/**
 * The word and the flag replace the plain heading line of the neutral card.
 */
export const mykad = identity(word('MYKAD', -41, -37, 9, '#1B3B8C', 1.2), malaysia(52, -43));

/**
 * This card has no chip and its own layout, so it starts from `card` and not from `identity`.
 * Names at -70 and values at -34 are two separate lists that share their start and line height:
 * both need five entries to stay side by side.
 */
export const ktp = card(
  '#BFE3F2',
  oval(-10, 8, 62, 30, '#A9D6EA'),
  text(-38, -43, [76], INK, 4.5),
  text(-26, -34, [52], INK, 4.5),
  indonesia(-72, -43),
  word('NIK', -62, -20, 7, '#23305C', 1.3),
  text(-48, -23, [62], '#23305C', 6),
  text(-70, -8, [30, 30, 30, 30, 30], '#7E93BD', 4),
  text(-34, -8, [44, 38, 46, 30, 40], INK, 4),
  photo(28, -22, 40, 50, holder, '#D9434E'),
  text(32, 35, [32], INK, 4),
);

/**
 * Written as a raw circle because it needs an outline without a fill. The spokes are one bar
 * across and one stroke down from the middle.
 */
const wheel = (x: number, y: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="9" fill="none" stroke="${colour}" stroke-width="2.6"/>` +
  line(`M${x - 8} ${y}h16M${x} ${y}v8`, colour, 2.4);

/**
 * The band fills the card from -50 to -24. `national` comes last, so it is painted over the band
 * and everything else.
 */
const redLicence = (...national: string[]) =>
  card(
    '#FFF7F8',
    shape('M-80 -24V-41Q-80 -50 -71 -50H71Q80 -50 80 -41V-24Z', '#E9707F'),
    text(-46, -43, [84], ink.white, 5),
    text(-46, -33, [56], '#FBD3D8', 4),
    wheel(64, -37, ink.white),
    photo(-70, -17, 42, 54, driver, '#F8FAFF'),
    text(-20, -14, [74, 52], '#6B4A5A', 5),
    text(-20, 9, [34, 34, 34], '#C49AA6', 4),
    text(22, 9, [40, 32, 22], '#94707E', 4),
    ...national,
  );

/** Of no country, like the identity card. */
export const licence = redLicence(circle(-63, -37, 6, '#FBD3D8'));

/**
 * The flag is centred on x -63, where the neutral licence has its disc.
 */
export const licenceMalaysia = redLicence(malaysia(-72, -43), word('D', 62, 38, 11, '#C23A4C', 1.2));

/**
 * The blue band and the photo on the right differ too much from the red layout, so this one is
 * built on `card` directly. Its letters stand where the red licences have the wheel.
 */
export const licenceIndonesia = card(
  '#F4F1F7',
  shape('M-80 -24V-41Q-80 -50 -71 -50H71Q80 -50 80 -41V-24Z', '#3F6FB5'),
  indonesia(-72, -43),
  text(-46, -43, [60], ink.white, 5),
  text(-46, -33, [48], '#C8DAF3', 4),
  word('SIM', 41, -37, 11, ink.white, 1.2),
  word('A', 67, -37, 13, ink.yellow, 1.4),
  text(-70, -14, [80, 62, 72, 50, 66, 58], '#8B8AA6', 4.4),
  photo(26, -17, 42, 54, driver, '#3F8BD0'),
);

/** An open passport, 160 x 132: the cover stands up behind the page with the photo. */
export const passport = [
  box(-80, -66, 160, 70, '#8E2738', { radius: 8 }),
  `<circle cx="0" cy="-38" r="13" fill="none" stroke="#EBC468" stroke-width="2"/>`,
  line('M-13 -38H13M0 -51V-25M-9 -47Q0 -42 9 -47M-9 -29Q0 -34 9 -29', '#EBC468', 1.6),
  word('PASSPORT', 0, -15, 6, '#EBC468', 1.2),
  box(-80, -4, 160, 70, '#FBF4EA', { radius: 8 }),
  box(-80, -6, 160, 4, '#6F1B2A'),
  photo(-72, 4, 36, 42, holder, '#D8E8F4'),
  text(-28, 5, [60, 84, 46, 70], '#A8998B', 4.4),
  line('M-72 53H72M-72 60H72', '#57506B', 3.4).replace('stroke-linecap="round"', 'stroke-dasharray="4 2"'),
].join('');

/**
 * Centred on the given point and drawn in one colour, so the same crest works in green on paper
 * and in gold on a cover.
 */
const crest = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    shape('M0 -9L8 -6V2Q7 8 0 11Q-7 8 -8 2V-6Z', colour) +
      line('M-14 6Q-16 -4 -11 -9M14 6Q16 -4 11 -9', colour, 2.4),
  );

/**
 * The numbers are left edges. Bars 0, 3, 6 and 9 are 3 wide and the others 1.6, which makes 42.6
 * in all. The pattern is fixed: documents differ only in its place and height.
 */
const bars = (x: number, y: number, height: number) =>
  [0, 4, 6, 11, 14, 19, 21, 26, 30, 32, 37, 41]
    .map((left, index) => box(x + left, y, index % 3 ? 1.6 : 3, height, '#3A3848'))
    .join('');

/** The table of a form: names on the left, what was filled in on the right. */
const rows = (x: number, y: number, width: number, count: number, colour: string) =>
  Array.from({ length: count }, (_, index) => {
    // Rows are 13 apart. The lengths of the values look irregular but are the same on each run:
    // index * 7 % 5 gives 0, 2, 4, 1, 3 and then repeats, so the shares run 0.34, 0.46, 0.58,
    // 0.40, 0.52. The longest ends at 0.38 + 0.58 = 0.96 of the width, still inside the table.
    const top = y + index * 13;
    return (
      line(`M${x} ${top + 9}h${width}`, '#DAD6E6', 1) +
      box(x, top, width * 0.3, 4, '#B9B5C9', { radius: 2 }) +
      box(x + width * 0.38, top, width * (0.34 + ((index * 7) % 5) * 0.06), 4, colour, { radius: 2 })
    );
  }).join('');

/** The certificate of who owns a car in Malaysia, 150 x 190. */
export const grant = [
  box(-75, -95, 150, 190, '#FDFBF3', { radius: 5 }),
  `<rect x="-69" y="-89" width="138" height="178" rx="3" fill="none" stroke="#8FB79E" stroke-width="2"/>`,
  crest(0, -72, '#3E8E6B'),
  text(-44, -54, [88], '#2F6B52', 5),
  text(-28, -43, [56], '#8FB79E', 4),
  rows(-58, -28, 116, 6, '#5F6B7A'),
  bars(-58, 58, 18),
  `<circle cx="42" cy="66" r="13" fill="none" stroke="#C8505F" stroke-width="2.4"/>`,
  line('M36 66L41 71L49 61', '#C8505F', 2.4),
].join('');

/** The road-tax slip behind a Malaysian windscreen, 130 x 130. */
export const roadTax = [
  box(-65, -65, 130, 130, '#FFF6D8', { radius: 8 }),
  shape('M-65 -34V-57Q-65 -65 -57 -65H57Q65 -65 65 -57V-34Z', '#3C62B0'),
  malaysia(-56, -56),
  text(-30, -55, [84], ink.white, 5),
  text(-30, -45, [58], '#B9CBEE', 4),
  word('VAA 5977', 0, -15, 15, '#23305C', 1.1),
  text(-50, 6, [34, 34], '#C4B78C', 5),
  text(-8, 6, [58, 46], '#7A7050', 5),
  bars(-52, 33, 20),
  box(14, 30, 38, 26, '#D94F5C', { radius: 4 }),
  word('2027', 33, 43, 9, ink.white, 1.2),
].join('');

/** The Indonesian registration sheet with its tax receipt, 200 x 130, folded in the middle. */
export const stnk = [
  box(-100, -65, 102, 130, '#E3F0E4', { radius: 5 }),
  box(0, -65, 100, 130, '#F9E9D4', { radius: 5 }),
  line('M1 -62V62', '#C9C6D8', 2),
  indonesia(-92, -57),
  word('STNK', -42, -51, 10, '#2F6B52', 1.2),
  rows(-90, -34, 82, 6, '#5F7A6B'),
  bars(-90, 47, 11),
  word('TBPKP', 50, -51, 10, '#A3622A', 1.2),
  rows(10, -34, 82, 4, '#94704E'),
  box(10, 24, 82, 15, '#F0CFA5', { radius: 3 }),
  text(16, 29, [44], '#94704E', 5),
  `<circle cx="76" cy="50" r="9" fill="none" stroke="#7A5BC7" stroke-width="2"/>`,
].join('');

/** The Indonesian book of ownership, 116 x 160. */
export const ownershipBook = [
  box(-50, -74, 112, 156, '#EDE8DC', { radius: 6 }),
  box(-58, -80, 114, 158, '#23456E', { radius: 7 }),
  box(-58, -80, 12, 158, '#1A3556', { radius: 5 }),
  crest(5, -46, '#EBC468'),
  text(-28, -22, [66], '#EBC468', 4),
  text(-18, -13, [46], '#EBC468', 4),
  word('BPKB', 5, 18, 17, '#EBC468', 1.1),
  text(-26, 46, [62], '#8FA6C4', 4),
  text(-16, 56, [42], '#8FA6C4', 4),
].join('');
