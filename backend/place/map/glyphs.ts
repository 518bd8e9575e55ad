import type { PathCommand } from 'opentype.js';
import { rubik } from 'tools/pictures/words';

/**
 * Letters for maps, as the map engines of phones read them: protocol buffers, with a small picture of each letter that
 * says how far every point lies from the letter's edge.
 */

type Point = readonly [x: number, y: number];
type Edge = readonly [from: Point, to: Point];

/** Fixed by the format: the letters' size, the room around each, and how far and where the edge is drawn. */
const SIZE = 24;
const BORDER = 3;
const REACH = 8;
const EDGE = 0.25;
/** The distance from the line on which letters stand up to the top of their row. */
const ROW_TOP = 26;

const CURVE_STEPS = [0.5, 1];

/** Cuts a letter's outline into straight pieces. */
function edgesOf(commands: readonly PathCommand[]): Edge[] {
  const edges: Edge[] = [];
  let start: Point = [0, 0];
  let last = start;
  const draw = (to: Point) => {
    edges.push([last, to]);
    last = to;
  };
  for (const command of commands) {
    if (command.type === 'M') start = last = [command.x, command.y];
    else if (command.type === 'L') draw([command.x, command.y]);
    else if (command.type === 'Z') draw(start);
    else {
      const [x, y] = last;
      for (const t of CURVE_STEPS) {
        const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
        draw([a * x + b * command.x1 + c * command.x, a * y + b * command.y1 + c * command.y]);
      }
    }
  }
  return edges;
}

function distanceTo([x, y]: Point, [[ax, ay], [bx, by]]: Edge): number {
  const [dx, dy] = [bx - ax, by - ay];
  const along = ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1);
  const t = Math.max(0, Math.min(1, along));
  return Math.hypot(x - ax - t * dx, y - ay - t * dy);
}

/** How often the outline runs around the point: never when the point lies outside the letter. */
const turnsAround = ([x, y]: Point, edges: readonly Edge[]) =>
  edges.reduce((turns, [[ax, ay], [bx, by]]) => {
    const crosses = ay > y !== by > y && x < ax + ((y - ay) / (by - ay)) * (bx - ax);
    return crosses ? turns + Math.sign(by - ay) : turns;
  }, 0);

function shadeOf(point: Point, edges: readonly Edge[]): number {
  let distance = REACH;
  for (const edge of edges) distance = Math.min(distance, distanceTo(point, edge));
  const outside = turnsAround(point, edges) === 0 ? distance : -distance;
  return Math.max(0, Math.min(255, Math.round(255 * (1 - EDGE - outside / REACH))));
}

const varint = (value: number): number[] =>
  value < 128 ? [value] : [(value % 128) + 128, ...varint(Math.floor(value / 128))];
const number = (field: number, value: number) => Buffer.from([field * 8, ...varint(value)]);
const signed = (field: number, value: number) => number(field, value < 0 ? -2 * value - 1 : 2 * value);
const bytes = (field: number, ...content: Buffer[]) => {
  const all = Buffer.concat(content);
  return Buffer.concat([Buffer.from([field * 8 + 2, ...varint(all.length)]), all]);
};

function glyphRecord(code: number): Buffer {
  const font = rubik('regular');
  const glyph = font.charToGlyph(String.fromCodePoint(code));
  const edges = edgesOf(glyph.getPath(0, 0, SIZE).commands);
  const advance = number(7, Math.round(((glyph.advanceWidth ?? 0) * SIZE) / font.unitsPerEm));
  // A space has no outline.
  if (edges.length === 0) return bytes(3, number(1, code), number(3, 0), number(4, 0), advance);

  const xs = edges.map(([[x]]) => x);
  const ys = edges.map(([[, y]]) => y);
  const [left, top] = [Math.floor(Math.min(...xs)), Math.floor(Math.min(...ys))];
  const [width, height] = [Math.ceil(Math.max(...xs)) - left, Math.ceil(Math.max(...ys)) - top];
  const shades: number[] = [];
  for (let y = top - BORDER; y < top + height + BORDER; y++)
    for (let x = left - BORDER; x < left + width + BORDER; x++)
      shades.push(shadeOf([x + 0.5, y + 0.5], edges));
  return bytes(
    3,
    ...[number(1, code), bytes(2, Buffer.from(shades)), number(3, width), number(4, height)],
    ...[signed(5, left), signed(6, -top - ROW_TOP), advance],
  );
}

const RANGE = 256;
const drawn = new Map<number, Buffer>();

/** The 256 letters from `first` on: map engines ask for so many at once. */
export function glyphRange(first: number): Buffer {
  const known = drawn.get(first);
  if (known) return known;
  const codes = Array.from({ length: RANGE }, (_, index) => first + index);
  const records = codes
    .filter((code) => rubik('regular').hasChar(String.fromCodePoint(code)))
    .map(glyphRecord);
  const range = `${first}-${first + RANGE - 1}`;
  const file = bytes(1, bytes(1, Buffer.from('Rubik')), bytes(2, Buffer.from(range)), ...records);
  drawn.set(first, file);
  return file;
}
