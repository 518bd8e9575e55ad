/** What another tab has written; null where nothing is stored. */
export interface StoredElsewhere {
  key: string;
  value: string | null;
  before: string | null;
}

/** Tabs of one browser share the storage. */
export interface OtherTabsPort {
  /** Changes of other tabs, in their order. */
  onStoredElsewhere(listener: (change: StoredElsewhere) => void): () => void;
  /** No two tabs run a job of the same name at once. */
  oneTabAtATime<T>(name: string, job: () => Promise<T>): Promise<T>;
}
