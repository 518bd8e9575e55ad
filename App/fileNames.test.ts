import { readdirSync } from 'node:fs';

// Mac and Windows take them for one file.
test('no two files differ only in capitals', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  const names = [...new Set(files.map((file) => file.replace(/\.tsx?$/, '')))];
  const known = names.map((name) => name.toLowerCase());
  expect(names.filter((name, index) => known.indexOf(name.toLowerCase()) !== index)).toEqual([]);
});
