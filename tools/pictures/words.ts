import { readFileSync } from 'node:fs';
import { type Font, type PathCommand, parse } from 'opentype.js';
import { round, shape } from './svg';

const FILES = { regular: '400Regular/Rubik_400Regular.ttf', bold: '700Bold/Rubik_700Bold.ttf' };

const loaded: Partial<Record<keyof typeof FILES, Font>> = {};

/** The app's own font, read when it is first needed. */
export function rubik(weight: keyof typeof FILES): Font {
  const read = () => readFileSync(require.resolve(`@expo-google-fonts/rubik/${FILES[weight]}`));
  loaded[weight] ??= parse(new Uint8Array(read()).buffer);
  return loaded[weight];
}

/** The package writes numbers that are all but whole, such as 12.00000000000001, as "NaN". */
const write = ({ type, ...points }: PathCommand) => type + Object.values(points).map(round).join(' ');

/** Draws a line from x on, and says where it ends. */
function drawLine(line: string, x: number, y: number, size: number) {
  const font = rubik('bold');
  const glyphs = [...line].map((letter) => font.charToGlyph(letter));
  let end = x;
  const outlines = glyphs.map((glyph, index) => {
    const outline = glyph.getPath(end, y, size).commands.map(write).join('');
    const next = glyphs[index + 1];
    const step = (glyph.advanceWidth ?? 0) + (next ? font.getKerningValue(glyph, next) : 0);
    end += (step * size) / font.unitsPerEm;
    return outline;
  });
  return { outline: outlines.join(''), end };
}

interface Place {
  x: number;
  /** Where the first line stands. */
  y: number;
  /** The lines become smaller when the longest would be wider than this. */
  width: number;
  size: number;
  colour: string;
  centred?: boolean;
}

/** Lines in the app's own letters, as outlines: a picture can't use the fonts of the page that shows it. */
export function words(lines: readonly string[], { x, y, width, size, colour, centred }: Place): string {
  const widthOf = (line: string, wanted: number) => drawLine(line, 0, 0, wanted).end;
  const fitting = size * Math.min(1, width / Math.max(...lines.map((line) => widthOf(line, size))));
  const outlines = lines.map((line, row) => {
    const left = centred ? x - widthOf(line, fitting) / 2 : x;
    return drawLine(line, left, y + row * fitting * 1.2, fitting).outline;
  });
  return shape(outlines.join(''), colour);
}
