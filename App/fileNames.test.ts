/*
 * Checks the source tree itself, not the app: names must stay distinct without their capitals, and
 * docs/developing.md must agree with the folders on disk.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

// Mac and Windows take them for one file.
test('no two files differ only in capitals', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  // Endings go first, so Picture.ts and picture.tsx clash too, while Tabs.ts beside Tabs.tsx
  // becomes one entry of the set and passes.
  const names = [...new Set(files.map((file) => file.replace(/\.tsx?$/, '')))];
  const known = names.map((name) => name.toLowerCase());
  expect(names.filter((name, index) => known.indexOf(name.toLowerCase()) !== index)).toEqual([]);
});

test('the page for developers names no file that is gone, and every area', () => {
  const root = join(__dirname, '..');
  const page = readFileSync(join(root, 'docs/developing.md'), 'utf8');
  const paths = [...page.matchAll(/`((?:App|backend|e2e|scripts|tools)\/[\w./]+)`/g)].map(
    ([, path = '']) => path,
  );
  const exists = (path: string) =>
    ['', '.ts', '.tsx'].some((ending) => existsSync(join(root, path + ending)));
  expect(paths.filter((path) => !/\bX\b/.test(path) && !exists(path))).toEqual([]);
  const areas = [...page.matchAll(/^\| (\w+) +\| \w+ +\|/gm)].map(([, area]) => area);
  // The page's table must list the areas in sorted order, after its "screens" row.
  expect(areas).toEqual(['screens', ...readdirSync(join(root, 'App/features')).sort()]);
});
