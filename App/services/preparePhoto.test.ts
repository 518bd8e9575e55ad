import { preparePhoto } from './preparePhoto';

const resized = { uri: 'blob:small', type: 'image/jpeg', name: 'small.jpg' };
jest.mock('App/platform/files', () => ({ resizePhoto: jest.fn(async () => resized) }));

const photo = { path: 'file:///camera/IMG_7.heic', mime: 'image/heic', size: 1_567_621 };
const asTaken = { uri: photo.path, type: 'image/heic', name: 'IMG_7.heic' };

test.each([
  ['just small enough', {}, asTaken],
  ['named by the camera', { filename: 'Me.heic' }, { ...asTaken, name: 'Me.heic' }],
  ['with a source', { sourceURL: 'ph://7' }, { ...asTaken, uri: 'ph://7' }],
  ['one byte too large', { size: 1_567_622 }, resized],
])('a photo %s', async (_, changes, file) => {
  expect(await preparePhoto({ ...photo, ...changes })).toEqual(file);
});
