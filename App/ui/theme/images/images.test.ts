/*
 * Guards the picture tables and the drawings against faults that do not show in a browser. The
 * first test reads the tables beside it as plain text, picks out the tinted entries and opens the
 * drawing behind each. The other two read all drawings below Assets once, when the module loads,
 * and expect no file to match a forbidden pattern.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Matches only a `tint` that directly follows the `require`, so entries without one are passed
 * over. `matchAll` throws unless the `g` flag is set.
 */
const TINTED = /require\('([^']+\.svg)'\),\s*tint:/g;

// Android draws `currentColor` black whatever the tint; neither the browser nor the compiler would show it.
test('every tinted drawing takes its tint on Android', () => {
  const tables = readdirSync(__dirname).filter((file) => !file.includes('.test.'));
  const drawings = tables.flatMap((file) =>
    [...readFileSync(join(__dirname, file), 'utf8').matchAll(TINTED)].map((match) => match[1] ?? ''),
  );
  // A package drawing is looked up from the working directory, so the tests must be started where
  // node_modules lies.
  const path = (drawing: string) =>
    drawing.startsWith('.') ? join(__dirname, drawing) : join(process.cwd(), 'node_modules', drawing);

  // An empty list would pass the next check, so this fails once the pattern or the folder no
  // longer fits.
  expect(drawings.length).toBeGreaterThan(100);
  expect(drawings.filter((drawing) => readFileSync(path(drawing), 'utf8').includes('currentColor'))).toEqual(
    [],
  );
});

const ASSETS = join(__dirname, '../../../Assets');

const drawings = readdirSync(ASSETS, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.svg'))
  .map((file) => ({ file, content: readFileSync(join(ASSETS, file), 'utf8') }));

/**
 * Give it patterns without the `g` flag: `test` would otherwise go on from the last match and miss
 * some in the next file.
 */
const findDrawings = (pattern: RegExp) =>
  drawings.filter(({ content }) => pattern.test(content)).map(({ file }) => file);

// Browsers show all of these, phones leave them out or draw nothing at all.
test('drawings use only what the phones can draw', () => {
  expect(drawings.length).toBeGreaterThan(150);
  expect(findDrawings(/<(style|foreignObject|filter|image|text|use)\b|class=|href=|rgba\(/)).toEqual([]);
});

test('no drawing has a broken number or refers to a part it lacks', () => {
  expect(findDrawings(/NaN|undefined|Infinity/)).toEqual([]);
  // Example: `url(#a)` needs an `id="a"` in the same file.
  const lacking = drawings.filter(({ content }) =>
    [...content.matchAll(/url\(#([^)]+)\)/g)].some(([, id]) => !content.includes(`id="${id}"`)),
  );
  expect(lacking.map(({ file }) => file)).toEqual([]);
});
