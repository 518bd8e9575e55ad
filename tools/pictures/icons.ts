/*
 * Builds a table of finished SVG strings, one per icon, while the module loads. Small helpers
 * return fragments of markup and `svg` wraps them in a root element. Fragments are joined in
 * painting order, so a background has to come before what stands on it. Package shapes are read
 * from disk synchronously during this, so a file that can't be found, or that holds no path, stops
 * the import with an error.
 */
import { Colors } from 'App/ui/theme/Colors';
import { readFileSync } from 'node:fs';
import { lettering } from './lettering';

/** Icons that need more than one colour, or that no icon package has. */

const WHITE = '#FFFFFF';
/**
 * Theme colours under shorter names. They are taken at load, so a changed theme reaches the icons
 * only when the table is built again.
 */
const { primary, statusWarning: amber, error: red, darkGrey: dark, lightGreyDarker: pale } = Colors;

/**
 * The viewBox repeats the size, so `content` is drawn in the units of the icon itself. Only the
 * car placeholder departs from 24 by 24.
 */
const svg = (content: string, width = 24, height = 24) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>\n`;

/**
 * `x` and `y` are the middle of the shape and `size` is its edge. With the defaults it fills a
 * canvas of 24 by 24.
 */
interface Glyph {
  colour: string;
  size?: number;
  x?: number;
  y?: number;
}

/** A shape of an icon package, centred on a point. */
function glyph(file: string, { colour, size = 24, x = 12, y = 12 }: Glyph) {
  // Takes the first path only, and only if `d` is its first attribute, so an icon has to be drawn
  // in one such path.
  const shape = /<path d="([^"]+)"/.exec(readFileSync(require.resolve(file), 'utf8'))?.[1];
  if (!shape) throw new Error(`${file} has no path`);
  // Package shapes are taken to be drawn on a grid of 24. Size 18 around 12,12 gives translate(3
  // 3) scale(0.75); the car of 130 around 180,100 gives translate(115 35) scale(5.417).
  const place = `translate(${x - size / 2} ${y - size / 2}) scale(${Math.round((size / 24) * 1000) / 1000})`;
  return `<path fill="${colour}" transform="${place}" d="${shape}"/>`;
}

const mdi = (name: string, look: Glyph) => glyph(`@mdi/svg/svg/${name}.svg`, look);
const disc = (colour: string, radius = 12) => `<circle cx="12" cy="12" r="${radius}" fill="${colour}"/>`;
const tile = (colour: string) => `<rect width="24" height="24" rx="6" fill="${colour}"/>`;

/**
 * A mark of 18 leaves a margin of 3 on each side of the tile.
 */
const onPhoto = (name: string) => svg(tile(WHITE) + mdi(name, { colour: primary, size: 18 }));

/** The outline keeps it readable over any photo. */
const bookmark = (fill: string, opacity = 1) =>
  svg(
    `<path fill="${fill}" fill-opacity="${opacity}" stroke="${WHITE}" stroke-width="2" stroke-linejoin="round" d="M7 3H17Q19 3 19 5V21L12 18L5 21V5Q5 3 7 3Z"/>`,
  );

/**
 * The grade is centred on 8.5, the middle of the pump's body, which runs from 1.5 to 15.5; the
 * hose to its right doesn't count.
 */
const pump = (grade: string) =>
  svg(
    `<rect x="1.5" y="2" width="14" height="20" rx="2" fill="${dark}"/>` +
      `<path fill="none" stroke="${dark}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" d="M16 12.5H16.5Q18 12.5 18 14V18Q18 19.5 19.5 19.5T21 18V8.5L17.5 5"/>` +
      lettering(grade, { x: 8.5, y: 9, height: 5.6, colour: WHITE, weight: 1.3 }),
  );

/**
 * Placed by its top left corner. At y 2 and 15 the middles lie at 5.5 and 18.5, the heights of the
 * axles in `drive`.
 */
const wheel = (x: number, y: number, driven: boolean) =>
  `<rect x="${x}" y="${y}" width="4" height="7" rx="1.5" fill="${driven ? dark : pale}"/>`;

/**
 * The front axle and front wheels are dark in both versions. The rear axle and the shaft are first
 * drawn pale, and for four driven wheels the same path is painted over them in dark.
 */
const drive = (rearDriven: boolean) =>
  svg(
    `<path fill="none" stroke="${pale}" stroke-width="2" d="M7 18.5H17M12 5.5V18.5"/>` +
      `<path stroke="${dark}" stroke-width="2" d="M7 5.5H17"/>` +
      (rearDriven ? `<path fill="none" stroke="${dark}" stroke-width="2" d="M7 18.5H17M12 5.5V18.5"/>` : '') +
      wheel(3, 2, true) +
      wheel(17, 2, true) +
      wheel(3, 15, rearDriven) +
      wheel(17, 15, rearDriven),
  );

/**
 * `lettering` doesn't shrink a word to fit, so the caller picks a height that suits its length.
 * DANA is about 17 wide at 4.8, but would be about 23 at 6.5 and touch the edges of the tile.
 */
const wordOnTile = (word: string, colour: string, height: number) =>
  svg(tile(colour) + lettering(word, { x: 12, y: 12, height, colour: WHITE }));

const brandOnTile = (name: string, colour: string) =>
  svg(tile(colour) + glyph(`simple-icons/icons/${name}.svg`, { colour: WHITE, size: 15 }));

/** Addresses below App/Assets/Icons, without the ending. */
export const icons: Record<string, string> = {
  carProtected: onPhoto('shield-check'),
  carInstant: onPhoto('lightning-bolt'),
  carDelivery: onPhoto('truck-delivery'),
  bookmark: bookmark('#000000', 0.35),
  bookmarked: bookmark(Colors.secondary),
  superhost: svg(disc(WHITE) + disc(amber, 10.5) + mdi('star', { colour: WHITE, size: 16 })),
  cameraEdit: svg(disc(WHITE) + disc(primary, 11) + mdi('camera', { colour: WHITE, size: 13 })),
  liveChatBtn: svg(disc(primary) + mdi('chat-processing', { colour: WHITE, size: 14, y: 12.5 })),
  snapCamera: svg(
    `<circle cx="12" cy="12" r="11" fill="none" stroke="${WHITE}" stroke-width="1.5"/>${disc(WHITE, 9)}`,
  ),
  arrowCirleUnread: svg(
    `${mdi('arrow-right-circle', { colour: primary })}<circle cx="19.5" cy="4.5" r="4" fill="${red}" stroke="${WHITE}" stroke-width="1"/>`,
  ),
  radioSelectedPrimary: svg(
    `<circle cx="12" cy="12" r="9" fill="${WHITE}" stroke="${primary}" stroke-width="2"/>${disc(primary, 5)}`,
  ),
  noCarPlaceholder: svg(
    `<path fill="${Colors.lightGreyLight}" d="M0 0H360V200H0Z"/>${mdi('car-side', { colour: pale, size: 130, x: 180, y: 100 })}`,
    360,
    200,
  ),

  petrol: pump('95'),
  petrol97: pump('97'),
  diesel: pump('D'),
  fourWd: drive(true),
  twoWd: drive(false),

  master: svg(
    '<circle cx="7.5" cy="12" r="7" fill="#EB001B"/><circle cx="16.5" cy="12" r="7" fill="#F79E1B"/><path fill="#FF5F00" d="M12 6.64A7 7 0 0 1 12 17.36A7 7 0 0 1 12 6.640Z"/>',
  ),
  axiataIcon: svg(lettering('XL', { x: 12, y: 12, height: 14, colour: '#1F4FA3', weight: 1.4 })),
  dodi: wordOnTile('TNG', primary, 6.5),
  'EWallet/eWalletEvo': wordOnTile('OVO', '#4C3494', 6.5),
  'EWallet/eWalletDana': wordOnTile('DANA', '#118EEA', 4.8),
  'EWallet/eWalletLinkAja': wordOnTile('LA', '#E1251B', 8),
  'EWallet/eWalletShopee': brandOnTile('shopee', '#EE4D2D'),
  'EWallet/eWalletGoPay': brandOnTile('gojek', '#00AED6'),
  'EWallet/grabPay': wordOnTile('GP', '#00B14F', 8),

  'Banks/BCA': wordOnTile('BCA', '#0060AF', 6.5),
  'Banks/BNI': wordOnTile('BNI', '#E55300', 6.5),
  'Banks/BRI': wordOnTile('BRI', '#00529C', 6.5),
  'Banks/MANDIRI': wordOnTile('MDR', '#003D79', 6.5),
  'Banks/PERMATA': wordOnTile('PB', '#00774A', 8),
  'Banks/BSS': wordOnTile('BSS', '#C8102E', 6.5),
};
