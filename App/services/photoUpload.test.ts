/*
 * Checks that uploads sent a few at a time come back in the picked order, and that photos of a
 * listing are matched by file before number. With the platform mocked, a photo travels as one
 * letter from its path through `buildForm` to `uploadMedia`, so orders can be compared as plain
 * strings.
 */
import type { Api } from './api';
import { isSamePhoto, prepareAll, uploadFiles } from './photoUpload';

jest.mock('App/platform/files', () => ({
  buildForm: async ([[, file]]: [[string, { name: string }]]) => file.name,
  releaseFile: jest.fn(),
  resizePhoto: async (uri: string) => ({ uri, type: 'image/png', name: uri.slice(-1) }),
}));

const photos = ['a', 'b', 'c', 'd', 'e', 'f'].map((name) => ({
  path: `blob:${name}`,
  mime: 'image/png',
  size: 1000,
}));

const REFUSED = { ok: false, status: 422, problem: 'CLIENT_ERROR' };
/**
 * Counts as temporary, so it empties the queue, which the 422 above does not. With three under way
 * at once, a, b and c are already sent when b fails: a and c arrive, and 4 of 6 count as failed.
 */
const CUT = { ok: false, status: null, problem: 'CONNECTION_ERROR' };

test.each([
  ['all arrive in the picked order', {}, 'abcdef', 'abcdef'],
  ['a refused one holds up none of the others', { b: REFUSED }, 'abcdef', 'acdef'],
  ['without a line the later ones are not tried', { b: CUT }, 'abc', 'ac'],
])('of many photos %s', async (_, problems, tried, arrived) => {
  const sent: string[] = [];
  const answers = new Map<string, object>(Object.entries(problems));
  const uploadMedia = async (name: string) => {
    sent.push(name);
    // The first ones take longest.
    for (let wait = name === 'a' ? 9 : 0; wait > 0; wait -= 1) await null;
    return answers.get(name) ?? { ok: true, data: [{ id: name, url: name }] };
  };
  const api = { uploadMedia } as unknown as Api;
  const { items, failed } = await uploadFiles(api, await prepareAll(photos, jest.fn()));
  expect(sent.join('')).toBe(tried);
  expect(items.map(({ id }) => id).join('')).toBe(arrived);
  expect(failed).toBe(photos.length - arrived.length);
});

/** The photo of this number in a listing. Without an id of its own, a file has its address as id. */
const listed = (number: number, url: string, id: string | number = url) => ({
  id: number,
  media: { id, url },
});

// In the second row number 1 is shared but the file ids 5 and 6 differ. In the last, each id
// equals its address, so the number decides.
test.each([
  ['photos are numbered apart from files', listed(7, '/a', 1), listed(7, '/b', 7), false],
  ['photos get new numbers with each save', listed(1, '/a', 5), listed(1, '/b', 6), false],
  ['addresses change with each answer', listed(1, '/a?1', 5), listed(2, '/a?2', '5'), true],
  ['these change, and files have no ids', listed(1, '/a?1'), listed(1, '/a?2'), true],
])('a photo of a listing is told from others where %s', (_, one, other, expected) => {
  expect(isSamePhoto(one, other)).toBe(expected);
});
