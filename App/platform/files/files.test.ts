/*
 * Checks that a form keeps its parts unchanged and in order, and that `fitInside` shrinks pictures
 * to the box without enlarging small ones.
 */
import { fitInside } from './fitInside';
import { buildForm } from './index';

/**
 * Runs from 0 to 255 and starts over, so it includes bytes that would be changed if the file were
 * read as text.
 */
const bytes = Uint8Array.from({ length: 1000 }, (_, index) => index % 256);

function read(file: File): Promise<Uint8Array> {
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(new Uint8Array(reader.result as ArrayBuffer));
    reader.readAsArrayBuffer(file);
  });
}

test('a form holds the bytes, names and types of its files, in the given order', async () => {
  // Every address answers with the same bytes, so nothing has to exist behind 'blob:photo'.
  Object.assign(globalThis, { fetch: async () => ({ arrayBuffer: async () => bytes.buffer }) });
  const photo = { uri: 'blob:photo', type: 'image/png', name: 'Car ë.png' };
  const form = await buildForm([
    ['key', 'a&b'],
    ['files[]', photo],
    ['files[]', { ...photo, name: 'second.png' }],
    ['last', ''],
  ]);
  expect([...form.keys()]).toEqual(['key', 'files[]', 'files[]', 'last']);
  expect(form.get('key')).toBe('a&b');
  const [file, second] = form.getAll('files[]') as [File, File];
  expect([file.name, file.type, second.name]).toEqual(['Car ë.png', 'image/png', 'second.png']);
  expect(await read(file)).toEqual(bytes);
});

// For 3000 x 2000 the factors are 0.64 and 0.54. The smaller one counts, which gives 1620 x 1080.
// In the last row both are above 1, so the size stays.
test.each([
  [3000, 2000, 1620, 1080],
  [2000, 3000, 720, 1080],
  [4000, 500, 1920, 240],
  [800, 600, 800, 600],
])('%i x %i fits as %i x %i', (width, height, fitWidth, fitHeight) => {
  expect(fitInside({ width, height }, { width: 1920, height: 1080 })).toEqual({
    width: fitWidth,
    height: fitHeight,
  });
});
