/*
 * Reads the source of every SVG file under the assets folder and searches it as text, without
 * drawing anything. A failing test lists the files at fault.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const ASSETS = join(__dirname, '../../../Assets');

const drawings = readdirSync(ASSETS, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.svg'))
  .map((file) => ({ file, content: readFileSync(join(ASSETS, file), 'utf8') }));

const saying = (pattern: RegExp) =>
  drawings.filter(({ content }) => pattern.test(content)).map(({ file }) => file);

// Browsers show all of these, phones leave them out or draw nothing at all.
test('drawings use only what the phones can draw', () => {
  // With a wrong folder or filter the list could be empty, and the checks below would pass without
  // looking at anything.
  expect(drawings.length).toBeGreaterThan(150);
  expect(saying(/<(style|foreignObject|filter|image|text|use)\b|class=|href=|rgba\(/)).toEqual([]);
});

test('no drawing has a broken number or refers to a part it lacks', () => {
  expect(saying(/NaN|undefined|Infinity/)).toEqual([]);
  // Each `url(#a)` needs an `id="a"` in the same file, in double quotes.
  const lacking = drawings.filter(({ content }) =>
    [...content.matchAll(/url\(#([^)]+)\)/g)].some(([, id]) => !content.includes(`id="${id}"`)),
  );
  expect(lacking.map(({ file }) => file)).toEqual([]);
});
