/** Texts by key, kept over restarts. A failed read counts as "nothing stored". */
export interface KeyValueStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(...keys: string[]): Promise<void>;
}

export interface StoragePort {
  storage: KeyValueStorage;
  /** For tokens and the member's record: enciphered by the system on phones. */
  secureStorage: KeyValueStorage;
}
