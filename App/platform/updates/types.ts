export interface InstalledUpdate {
  isMandatory: boolean;
  description?: string;
}

export interface UpdatesPort {
  /** Looks for updates on every return to the app; mandatory ones are applied at once, others at the next start. */
  watchUpdates(onInstalled: (update: InstalledUpdate) => void): () => void;
  relaunch(): Promise<void>;
  /**
   * Whether the server has another build by now: this one's files may be gone, and then only `relaunch` helps. Installed apps have
   * all their files with them.
   */
  isReplaced(): Promise<boolean>;
  /** Whether new versions are installed from a store. In a browser, `relaunch` loads them. */
  isFromStore: boolean;
}
