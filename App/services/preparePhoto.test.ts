import { isPicture, releaseFile, resizePhoto } from 'App/platform/files';
import { preparePhoto, UnreadablePhoto } from './preparePhoto';

const resized = { uri: 'blob:small', type: 'image/jpeg', name: 'small.jpg' };
jest.mock('App/platform/files', () => ({
  isPicture: jest.fn(async () => true),
  resizePhoto: jest.fn(async () => resized),
  releaseFile: jest.fn(),
}));

const photo = { path: 'file:///camera/IMG_7.heic', mime: 'image/heic', size: 1_567_621 };
const asTaken = { uri: photo.path, type: 'image/heic', name: 'IMG_7.heic' };

test.each([
  ['just small enough', {}, asTaken],
  ['named by the camera', { filename: 'Me.heic' }, { ...asTaken, name: 'Me.heic' }],
  ['stored under another address', { sourceURL: 'ph://7' }, { ...asTaken, uri: 'ph://7' }],
  ['one byte too large', { size: 1_567_622 }, resized],
])('the right file is sent of a photo that is %s', async (_, changes, file) => {
  expect(await preparePhoto({ ...photo, ...changes })).toEqual(file);
});

test.each([10, 2_000_000])('a file of %i bytes that is no picture is refused and deleted', async (size) => {
  jest.mocked(isPicture).mockResolvedValueOnce(false);
  jest.mocked(resizePhoto).mockRejectedValueOnce(new Error('Not read'));
  await expect(preparePhoto({ ...photo, size })).rejects.toThrow(UnreadablePhoto);
  expect(releaseFile).toHaveBeenLastCalledWith(photo.path);
});
