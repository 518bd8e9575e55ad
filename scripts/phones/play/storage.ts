import type { NativeModule } from './modules';
import type { Phone } from './phone';

type Done = (error: null) => void;

/** Expo's modules refuse options of any other type. */
function checkOptions(options: unknown): void {
  if (typeof options !== 'object') throw new Error('The options of the secure store are no object');
}

/** What the app keeps on the phone: most in plain storage, secrets in the system's safe. */
export function playStorage({ later }: Phone): Record<string, NativeModule> {
  const plain = new Map<string, string>();
  const safe = new Map<string, string>();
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
