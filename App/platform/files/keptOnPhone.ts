import { storage } from 'App/platform/storage';
import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import type { DeviceFile, FilesPort } from './types';

type Kept = Pick<FilesPort, 'keepFile' | 'keptFiles' | 'forgetFile' | 'releaseFile' | 'rescuedPhoto'>;

const KEY = '@keptFiles';

/** Path of a file in the app's cache. Null for others: those of the member's gallery must never be deleted. */
const pathInCache = (uri: string) =>
  uri.startsWith(Paths.cache.uri) ? uri.slice(Paths.cache.uri.length) : null;

const read = async (): Promise<Record<string, DeviceFile>> => JSON.parse((await storage.get(KEY)) ?? '{}');

/**
 * Photos that somebody has taken or chosen are in the app's cache, and stay there when the app is closed. So only
 * their paths are stored, from the cache on, as the folders above it change when the app is updated.
 */
export const keptOnPhone: Kept = {
  keepFile: async (name, file) => {
    const uri = pathInCache(file.uri);
    if (uri) await storage.set(KEY, JSON.stringify({ ...(await read()), [name]: { ...file, uri } }));
  },
  keptFiles: async () =>
    Object.entries(await read())
      .map(([name, file]) => ({ name, file: { ...file, uri: Paths.cache.uri + file.uri } }))
      .filter(({ file }) => new File(file.uri).exists),
  forgetFile: async (name) => {
    const { [name]: _forgotten, ...others } = await read();
    await storage.set(KEY, JSON.stringify(others));
  },
  rescuedPhoto: async (openedAt) => {
    if (Platform.OS !== 'android') return null;
    // Older Androids tell the time of a file in whole seconds.
    const since = Math.floor(openedAt / 1000) * 1000;
    // Android's camera is given an empty file in this folder, and writes its photo there. Later files are photos for other
    // pages, and may show an identity card.
    const [photo] = new Directory(Paths.cache, 'ImagePicker')
      .list()
      .flatMap((file) => (file instanceof File ? { file, time: file.lastModified ?? 0 } : []))
      .filter(({ time }) => time >= since)
      .sort((a, b) => a.time - b.time);
    return photo?.file.size ? { path: photo.file.uri, mime: 'image/jpeg', size: photo.file.size } : null;
  },
  releaseFile: (uri) => {
    if (!pathInCache(uri)) return;
    try {
      new File(uri).delete();
    } catch (error) {
      // The system clears its cache by itself, too, and refuses to delete what is gone.
      console.warn('A file was not deleted:', error);
    }
  },
};
