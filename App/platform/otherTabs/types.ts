/** What another tab has written; null where nothing is stored. */
interface StoredElsewhere {
  key: string;
  value: string | null;
  before: string | null;
}

/** The app may be open in several tabs of a browser, which share its storage. */
export interface OtherTabsPort {
  /** Calls the listener with what other tabs change in the storage. */
  onStoredElsewhere(listener: (change: StoredElsewhere) => void): () => void;
  /** No two tabs run a job of the same name at once. */
  oneTabAtATime<T>(name: string, job: () => Promise<T>): Promise<T>;
}
