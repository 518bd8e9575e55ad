import { randomUUID } from 'node:crypto';
import { SharedObject } from './expo';
import type { NativeModule } from './modules';
import { grantPermission, type Phone } from './phone';
import type { Memory } from './storage';
import type { Windows } from './windows';

const CACHE = 'file:///app/cache/';
/** One pixel that can be read as a picture. */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);
const PHOTO_SIZE = 900_000;
/** Milliseconds that the camera still slides away after it has handed over its photo. */
const SLIDES_AWAY = 500;

/** The camera, the gallery, and the photos that the app was given: copies in its cache. */
export function playPhotos(phone: Phone, windows: Windows, { files }: Memory) {
  const addFile = (folder: string) => {
    const uri = `${CACHE}${folder}/${randomUUID()}.jpg`;
    files.set(uri, Date.now());
    return uri;
  };
  const takePhoto = () => ({
    uri: addFile('ImagePicker'),
    width: 3000,
    height: 2000,
    fileSize: PHOTO_SIZE,
    mimeType: 'image/jpeg',
  });
  const give = (from: string, assets: object[]) => {
    windows.leaveSystem(from, SLIDES_AWAY);
    return { canceled: false, assets };
  };

  /** Nothing is changed: the app only asks for a smaller file. */
  class Picture extends SharedObject {
    width = 3000;
    height = 2000;
    resize = () => this;
    renderAsync = async () => this;
    saveAsync = async () => ({ uri: addFile('ImageManipulator') });
  }

  /** A file, or a folder. */
  class StoredFile extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    get exists() {
      return files.has(this.uri);
    }
    get lastModified() {
      return files.get(this.uri) ?? null;
    }
    get size() {
      return files.has(this.uri) ? PHOTO_SIZE : 0;
    }
    listAsRecords() {
      const inside = [...files.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));
      return inside.map((uri) => ({ uri, isDirectory: false }));
    }
    delete() {
      if (!files.delete(this.uri)) throw new Error(`${this.uri} does not exist`);
    }
  }

  const modules: Record<string, NativeModule> = {
    ExponentImagePicker: {
      requestCameraPermissionsAsync: grantPermission,
      launchCameraAsync: async () => {
        const photo = takePhoto();
        if (!phone.closeForCamera) return give('the camera', [photo]);
        phone.closeForCamera();
        return new Promise(() => {});
      },
      launchImageLibraryAsync: async (options: { allowsMultipleSelection?: boolean }) =>
        give('the gallery', options.allowsMultipleSelection ? [1, 2, 3].map(takePhoto) : [takePhoto()]),
    },
    ExpoImageManipulator: { manipulate: () => new Picture() },
    FileSystem: { FileSystemFile: StoredFile, FileSystemDirectory: StoredFile, cacheDirectory: CACHE },
  };
  const readFile = (uri: string) => {
    if (!files.has(uri)) throw new Error(`${uri} does not exist`);
    // The address behind the picture tells one photo from another.
    return Buffer.concat([PICTURE, Buffer.from(uri)]);
  };
  return { modules, readFile };
}
