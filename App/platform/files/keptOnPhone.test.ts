/*
 * Checks which photo `rescuedPhoto` finds in the cache folder after the camera closed the app.
 * Each case sets the system, fills `mockFolder` and asks with the same opening time.
 */
import { Platform } from 'react-native';
import { keptOnPhone } from './keptOnPhone';

/**
 * Jest lifts `jest.mock` above the imports, and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockFolder: object[] = [];
jest.mock('expo-file-system', () => {
  class File {}
  class Directory {
    list = () => mockFolder.map((file) => Object.assign(new File(), file));
  }
  return { File, Directory, Paths: { cache: { uri: 'file:///cache/' } } };
});

/**
 * Half a second past a whole one: a file time cut to whole seconds then lies 0.5 seconds before
 * the opening.
 */
const OPENED_AT = 1_700_000_000_500;
const file = (uri: string, secondsLater: number, size = 900_000) => ({
  uri,
  size,
  lastModified: OPENED_AT + secondsLater * 1000,
});
const earlier = file('identity card', -60);
const later = file('profile picture', 60);

test.each([
  ['the photo that the camera wrote', 'android', [later, file('odometer', 5), earlier], 'odometer'],
  ['no later photo where none was taken', 'android', [later, file('empty', 0, 0), earlier], undefined],
  [
    'none where the time of its file is in whole seconds',
    'android',
    [later, file('empty', -0.5, 0)],
    undefined,
  ],
  ['none where the system has cleared the folder', 'android', [], undefined],
  ['none on iPhones, which never close the app for their camera', 'ios', [later], undefined],
])('after the camera closed the app it finds %s', async (_, system, files, found) => {
  jest.replaceProperty(Platform, 'OS', system as typeof Platform.OS);
  // Refilled in place, as `list` reads this same array.
  mockFolder.splice(0, Infinity, ...files);
  expect((await keptOnPhone.rescuedPhoto(OPENED_AT))?.path).toBe(found);
});
