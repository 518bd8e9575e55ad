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
  /**
   * iPhones keep the secure store of an app that was deleted. These keys are removed from it when plain storage lacks
   * `mark`, which goes with the app.
   */
  forgetDeletedApp(mark: string, ...keys: string[]): Promise<void>;
}
