/*
 * Picks two photos through a mocked gallery, one of 900,000 bytes and one without a size.
 */
import { pickPhotos } from './index.native';

jest.mock('expo-document-picker', () => ({}));
jest.mock('expo-image-manipulator', () => ({}));
jest.mock('./keptOnPhone', () => ({ keptOnPhone: {} }));
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => ({
    assets: [
      { uri: 'file:///a.jpeg', mimeType: 'image/jpeg', fileSize: 900_000 },
      { uri: 'file:///c.jpeg', mimeType: 'image/jpeg' },
    ],
  }),
}));

test('photos of unknown size count as large', async () => {
  // An undefined size would compare as false here, so the second photo needs a number above
  // 900,000.
  const isLarge = (await pickPhotos()).map(({ size }) => size > 900_000);
  expect(isLarge).toEqual([false, true]);
});
