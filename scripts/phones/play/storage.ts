import type { NativeModule } from './modules';
import type { Phone } from './phone';

type Done = (error: null) => void;

/** What stays on the phone while the app is closed. Most is in plain storage, secrets are in the system's safe. */
export interface Memory {
  plain: Map<string, string>;
  safe: Map<string, string>;
  /** Addresses of the app's own files, and when each was written. */
  files: Map<string, number>;
}

export const emptyMemory = (): Memory => ({ plain: new Map(), safe: new Map(), files: new Map() });

/** Expo's modules refuse options of any other type. */
function checkOptions(options: unknown): void {
  if (typeof options !== 'object') throw new Error('The options of the secure store are no object');
}

export function playStorage({ later }: Phone, { plain, safe }: Memory): Record<string, NativeModule> {
  return {
    RNCAsyncStorage: {
      multiGet: (keys: string[], answer: (error: null, pairs: (string | null)[][]) => void) =>
        later(() =>
          answer(
            null,
            keys.map((key) => [key, plain.get(key) ?? null]),
          ),
        ),
      multiSet: (pairs: [string, string][], done: Done) => {
        for (const [key, value] of pairs) plain.set(key, value);
        later(() => done(null));
      },
      multiRemove: (keys: string[], done: Done) => {
        for (const key of keys) plain.delete(key);
        later(() => done(null));
      },
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string, options: unknown) => {
        checkOptions(options);
        return safe.get(key) ?? null;
      },
      setValueWithKeyAsync: async (value: string, key: string, options: unknown) => {
        checkOptions(options);
        safe.set(key, value);
      },
      deleteValueWithKeyAsync: async (key: string, options: unknown) => {
        checkOptions(options);
        safe.delete(key);
      },
    },
  };
}
