import type { KeyValueStorage } from './types';

/** A store that takes keys of letters, digits, ".", "-" and "_" only, and values of at most 2 KB. */
export interface SmallStore {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  erase(key: string): Promise<void>;
}

interface Entry {
  /** Names the set of further pieces, so that a new value never writes over pieces still in use. */
  set: number;
  count: number;
  start: string;
}

/** A character takes up to 4 bytes; the rest is for the entry's own numbers. */
const PIECES = /[\s\S]{1,500}/gu;
const ENTRY = /^([01])\.(\d+)\.([\s\S]*)$/;

const safeKey = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, (sign) => `_${sign.charCodeAt(0).toString(16)}_`);
const pieceKeys = (key: string, { set, count }: Entry) =>
  Array.from({ length: count }, (_, index) => `${key}.${set}.${index}`);

export function splitStorage(store: SmallStore): KeyValueStorage {
  let last: Promise<unknown> = Promise.resolve();
  /** One after the other: a read between two writes would put pieces of both together. */
  function inTurn<T>(task: () => Promise<T>): Promise<T> {
    const result = last.then(task, task);
    last = result;
    return result;
  }

  async function readEntry(key: string): Promise<Entry | null> {
    const [, set, count, start] = ENTRY.exec((await store.read(key).catch(() => null)) ?? '') ?? [];
    return start === undefined ? null : { set: Number(set), count: Number(count), start };
  }

  const erasePieces = (key: string, entry: Entry) =>
    Promise.all(pieceKeys(key, entry).map((name) => store.erase(name)));

  async function read(key: string): Promise<string | null> {
    const entry = await readEntry(key);
    if (!entry) return null;
    const rest = await Promise.all(pieceKeys(key, entry).map((name) => store.read(name)));
    return rest.includes(null) ? null : entry.start + rest.join('');
  }

  /** The entry is written after its pieces: an interrupted write leaves the old value whole. */
  async function write(key: string, value: string): Promise<void> {
    const old = await readEntry(key);
    const [start = '', ...rest] = value.match(PIECES) ?? [];
    const entry: Entry = { set: old?.set === 0 ? 1 : 0, count: rest.length, start };
    await Promise.all(pieceKeys(key, entry).map((name, index) => store.write(name, rest[index] ?? '')));
    await store.write(key, `${entry.set}.${entry.count}.${start}`);
    if (old) await erasePieces(key, old);
  }

  async function erase(key: string): Promise<void> {
    const old = await readEntry(key);
    await store.erase(key);
    if (old) await erasePieces(key, old);
  }

  return {
    get: (key) => inTurn(() => read(safeKey(key)).catch(() => null)),
    set: (key, value) => inTurn(() => write(safeKey(key), value)),
    remove: (...keys) => inTurn(async () => void (await Promise.all(keys.map((key) => erase(safeKey(key)))))),
  };
}
