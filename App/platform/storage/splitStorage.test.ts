/*
 * Checks splitStorage against a store in memory that refuses bad keys and long values. Tests that
 * look for leftovers or break off a write keep hold of the map or the store, so that they can look
 * beneath the splitting or wrap it.
 */
import { type SmallStore, splitStorage } from './splitStorage';

/** As strict as the phones' secure store. */
function smallStore(items: Map<string, string>): SmallStore {
  // Takes the whole argument list of a call: if read or erase were handed straight to map, the
  // index would arrive as options and throw.
  const checked = (key: string, options: object = {}) => {
    if (typeof options !== 'object') throw new Error('Options are an object');
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key ${key}`);
    return key;
  };
  return {
    read: async (...request) => items.get(checked(...request)) ?? null,
    write: async (key, value) => {
      if (Buffer.byteLength(value) > 2048) throw new Error('Too long');
      items.set(checked(key), value);
    },
    erase: async (...request) => void items.delete(checked(...request)),
  };
}

/**
 * Holds two signs that the store refuses; it is kept as "_40_AUTH_2f_TOKEN".
 */
const KEY = '@AUTH/TOKEN';
/**
 * Makes 9000 characters of 4, 2 and 1 bytes in turn: 18 pieces of 500, one in the entry and 17
 * under keys of their own.
 */
const LONG = '🚗ë"'.repeat(3000);

test.each(['', 'short', '0.1.looks like an entry', LONG])(
  'a stored text is read back unchanged (%#)',
  async (value) => {
    const storage = splitStorage(smallStore(new Map()));
    await storage.set(KEY, value);
    expect(await storage.get(KEY)).toBe(value);
  },
);

test('no pieces of a long text stay when it becomes short, or is removed', async () => {
  const items = new Map<string, string>();
  const storage = splitStorage(smallStore(items));
  await storage.set(KEY, LONG);
  await storage.set(KEY, 'short');
  // Only the entry itself is left.
  expect(items.size).toBe(1);
  await storage.set(KEY, LONG);
  await storage.remove(KEY, '@AUTH.TOKEN');
  expect(items.size).toBe(0);
});

test('an interrupted write leaves the old value', async () => {
  const store = smallStore(new Map());
  await splitStorage(store).set(KEY, LONG);
  // Five writes succeed and the sixth throws. That is among the 17 pieces, before the entry is
  // replaced.
  let left = 5;
  const write: SmallStore['write'] = async (key, value) => {
    if (left-- === 0) throw new Error('The app was closed');
    await store.write(key, value);
  };
  await expect(splitStorage({ ...store, write }).set(KEY, LONG.toUpperCase())).rejects.toThrow();
  expect(await splitStorage(store).get(KEY)).toBe(LONG);
});

test('calls take effect in their order, even if nobody waits for them', async () => {
  const storage = splitStorage(smallStore(new Map()));
  void storage.set(KEY, LONG);
  void storage.set(KEY, `${LONG}2`);
  expect(await storage.get(KEY)).toBe(`${LONG}2`);
});
