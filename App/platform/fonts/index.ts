import type { FontsPort } from './types';

/**
 * The letters decide which file is fetched: "ë" (U+00EB) is in this range, "ğ" (U+011F) in the
 * next one.
 */
const LATIN =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD';
const LATIN_EXT =
  'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF';

/**
 * Two family names share these files, and both take the bold pair below for their heavy weights.
 */
const quattrocentoRegular = [
  require('@fontsource/quattrocento-sans/files/quattrocento-sans-latin-400-normal.woff2'),
  require('@fontsource/quattrocento-sans/files/quattrocento-sans-latin-ext-400-normal.woff2'),
] as const;
const quattrocentoBold = [
  require('@fontsource/quattrocento-sans/files/quattrocento-sans-latin-700-normal.woff2'),
  require('@fontsource/quattrocento-sans/files/quattrocento-sans-latin-ext-700-normal.woff2'),
] as const;

/** The addresses of a face's Latin and its further Latin letters. */
type Face = readonly [latin: string, latinExt: string];

const FACES: Record<string, Face> = {
  'Rubik-Light': [
    require('@fontsource/rubik/files/rubik-latin-300-normal.woff2'),
    require('@fontsource/rubik/files/rubik-latin-ext-300-normal.woff2'),
  ],
  'Rubik-Regular': [
    require('@fontsource/rubik/files/rubik-latin-400-normal.woff2'),
    require('@fontsource/rubik/files/rubik-latin-ext-400-normal.woff2'),
  ],
  'Rubik-Medium': [
    require('@fontsource/rubik/files/rubik-latin-500-normal.woff2'),
    require('@fontsource/rubik/files/rubik-latin-ext-500-normal.woff2'),
  ],
  'QuattrocentoSans-Regular': quattrocentoRegular,
  QuattrocentoSans: quattrocentoRegular,
  'QuattrocentoSans-Bold': quattrocentoBold,
  'QuattrocentoSans-Italic': [
    require('@fontsource/quattrocento-sans/files/quattrocento-sans-latin-400-italic.woff2'),
    require('@fontsource/quattrocento-sans/files/quattrocento-sans-latin-ext-400-italic.woff2'),
  ],
};

/** The faces for bold text in these families. */
const BOLD_FACES: Record<string, Face> = {
  'QuattrocentoSans-Regular': quattrocentoBold,
  QuattrocentoSans: quattrocentoBold,
};

/**
 * The style comes from the end of the name. "QuattrocentoSans-Italic" is declared as italic, so
 * the browser need not slant it again when a text asks for italics.
 */
const rule = (family: string, weights: string, address: string, letters: string) =>
  `@font-face{font-family:"${family}";font-style:${family.endsWith('Italic') ? 'italic' : 'normal'};font-weight:${weights};font-display:swap;src:url("${address}") format("woff2");unicode-range:${letters}}`;

const rules = (family: string, weights: string, [latin, latinExt]: Face) =>
  rule(family, weights, latin, LATIN) + rule(family, weights, latinExt, LATIN_EXT);

/** The wide range of weights keeps the browser from thickening a face that is drawn bold already. */
function rulesOf([family, face]: [string, Face]): string {
  // "QuattrocentoSans" at weight 700 falls into 600 to 1000 and gets the bold files.
  // "Rubik-Medium" has no entry here, so it keeps its own files at 700.
  const bold = BOLD_FACES[family];
  return bold
    ? rules(family, '1 599', face) + rules(family, '600 1000', bold)
    : rules(family, '1 1000', face);
}

const port: FontsPort = {
  loadFonts: async () => {
    const textContent = Object.entries(FACES).map(rulesOf).join('');
    document.head.append(Object.assign(document.createElement('style'), { textContent }));
  },
};

export const { loadFonts } = port;
