import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { fitInside } from './fitInside';
import { keptOnPhone } from './keptOnPhone';
import type { FilesPort, PickedPhoto } from './types';

/** A photo of unknown size counts as large, and is made smaller before it is sent. */
const photoOf = ({ uri, fileSize, mimeType }: ImagePicker.ImagePickerAsset): PickedPhoto => ({
  path: uri,
  mime: mimeType ?? 'image/jpeg',
  size: fileSize || Number.MAX_SAFE_INTEGER,
});

/**
 * Milliseconds. iPhones answer while the camera or the gallery is still sliding away, and don't tell when it has
 * gone. A window that opens before that never shows, and one that closes stays, invisible, and takes every touch.
 */
const SLIDE_TIME = Platform.OS === 'ios' ? 600 : 0;

async function waitUntilClosed<T>(answer: Promise<T>): Promise<T> {
  try {
    return await answer;
  } finally {
    await new Promise((resolve) => setTimeout(resolve, SLIDE_TIME));
  }
}

let isCameraOpen = false;

/** The second tap of a double tap does nothing. */
async function openCamera(options: ImagePicker.ImagePickerOptions) {
  if (isCameraOpen) return null;
  isCameraOpen = true;
  try {
    return (await waitUntilClosed(ImagePicker.launchCameraAsync(options))).assets;
  } finally {
    isCameraOpen = false;
  }
}

const port: FilesPort = {
  buildForm: async (parts) => {
    const form = new FormData();
    for (const [name, value] of parts) {
      // The phones' own form reads the file behind the address while it sends it; the DOM's types don't know that.
      form.append(name, value as string);
    }
    return form;
  },
  askForCamera: async () => (await ImagePicker.requestCameraPermissionsAsync()).granted,
  takePhoto: async ({ front = false } = {}) => {
    if (!(await port.askForCamera())) throw new Error('The camera may not be used');
    const cameraType = front ? ImagePicker.CameraType.front : ImagePicker.CameraType.back;
    const assets = await openCamera({ mediaTypes: 'images', cameraType });
    return assets?.[0] ? photoOf(assets[0]) : null;
  },
  pickPhotos: async ({ multiple = false } = {}) => {
    const { Compatible } = ImagePicker.UIImagePickerPreferredAssetRepresentationMode;
    const { assets } = await waitUntilClosed(
      ImagePicker.launchImageLibraryAsync({
        mediaTypes: 'images',
        allowsMultipleSelection: multiple,
        preferredAssetRepresentationMode: Compatible,
      }),
    );
    return (assets ?? []).map(photoOf);
  },
  pickPdf: async () => {
    const type = 'application/pdf';
    const { assets } = await waitUntilClosed(getDocumentAsync({ type, copyToCacheDirectory: false }));
    return assets?.[0] ? { uri: assets[0].uri, type, name: assets[0].name } : null;
  },
  resizePhoto: async (uri, { quality, type = 'image/jpeg', ...box }) => {
    // Android gives up a drawing that nobody here holds any more, and the photo then counts as unreadable. What is held
    // takes up to 200 MB, and the next photo may come before the system frees that by itself.
    const held: { release: () => void }[] = [];
    const hold = <Held extends { release: () => void }>(one: Held) => {
      held.push(one);
      return one;
    };
    try {
      const original = hold(await hold(ImageManipulator.manipulate(uri)).renderAsync());
      const drawing = hold(ImageManipulator.manipulate(original));
      const resized = hold(await drawing.resize(fitInside(original, box)).renderAsync());
      const format = type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
      const saved = await resized.saveAsync({ format, compress: quality / 100 });
      return { uri: saved.uri, type, name: saved.uri.split('/').at(-1) ?? 'photo' };
    } finally {
      for (const one of held) one.release();
    }
  },
  ...keptOnPhone,
};

export const { buildForm, askForCamera, takePhoto, rescuedPhoto, pickPhotos, pickPdf } = port;
export const { resizePhoto, releaseFile, keepFile, keptFiles, forgetFile } = port;
