import { storage } from 'App/platform/storage';
import { File, Paths } from 'expo-file-system';
import type { DeviceFile, FilesPort } from './types';

type Kept = Pick<FilesPort, 'keepFile' | 'keptFiles' | 'forgetFile' | 'releaseFile'>;

const KEY = '@keptFiles';

/** Null for what is not the app's own copy: the member's gallery must stay as it is. */
const placeInCache = (uri: string) =>
  uri.startsWith(Paths.cache.uri) ? uri.slice(Paths.cache.uri.length) : null;

const read = async (): Promise<Record<string, DeviceFile>> => JSON.parse((await storage.get(KEY)) ?? '{}');

/**
 * Photos that the app was given lie in its cache already and outlive it there. Only where they lie is written down, from
 * the cache on: the folders above it change with updates.
 */
export const keptOnPhone: Kept = {
  keepFile: async (name, file) => {
    const uri = placeInCache(file.uri);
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
  releaseFile: (uri) => {
    if (!placeInCache(uri)) return;
    try {
      new File(uri).delete();
    } catch (error) {
      // The system clears its cache by itself, too, and refuses to delete what is gone.
      console.warn('A file was not deleted:', error);
    }
  },
};
