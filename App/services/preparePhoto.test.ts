/*
 * Checks that `preparePhoto` draws each photo anew in the box that its size and type call for, and
 * releases the picked file whether or not that works.
 */
import { releaseFile, resizePhoto } from 'App/platform/files';
import { preparePhoto, UnreadablePhoto } from './preparePhoto';

const drawn = { uri: 'blob:drawn', type: 'image/jpeg', name: 'drawn.jpg' };
jest.mock('App/platform/files', () => ({ resizePhoto: jest.fn(async () => drawn), releaseFile: jest.fn() }));

const photo = { path: 'file:///camera/IMG_7.heic', mime: 'image/heic', size: 1_567_621 };
/**
 * 1,567,621 bytes are just under 1.495 MiB and round to 1.49. One byte more rounds to 1.5, where
 * `isLarge` begins.
 */
const LARGE = { size: 1_567_622 };
const OWN_SIZE = { width: Infinity, height: Infinity, type: 'image/jpeg' };

test.each([
  ['just small enough', {}, photo.path, OWN_SIZE],
  ['a small PNG', { mime: 'image/png' }, photo.path, { ...OWN_SIZE, type: 'image/png' }],
  ['stored under another address', { sourceURL: 'ph://7' }, 'ph://7', OWN_SIZE],
  ['one byte too large', LARGE, photo.path, { width: 1920, height: 1080 }],
  ['a large PNG', { ...LARGE, mime: 'image/png' }, photo.path, { width: 1920, height: 1080 }],
])(
  'a photo that is %s is drawn anew, so that nobody reads where it was taken',
  async (_, changes, uri, box) => {
    expect(await preparePhoto({ ...photo, ...changes })).toEqual(drawn);
    expect(resizePhoto).toHaveBeenLastCalledWith(uri, { quality: 75, ...box });
    expect(releaseFile).toHaveBeenLastCalledWith(photo.path);
  },
);

test('a file that is no picture is refused and deleted', async () => {
  // This error has no `isHidden`, and the release still follows, as it happens in `finally`.
  jest.mocked(resizePhoto).mockRejectedValueOnce(new Error('Not read'));
  await expect(preparePhoto({ ...photo, path: 'file:///odd' })).rejects.toThrow(UnreadablePhoto);
  expect(releaseFile).toHaveBeenLastCalledWith('file:///odd');
});
