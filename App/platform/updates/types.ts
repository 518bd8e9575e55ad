export interface InstalledUpdate {
  isMandatory: boolean;
  description?: string;
}

export interface UpdatesPort {
  /** Looks for updates on every return to the app; mandatory ones are applied at once, others at the next start. */
  watchUpdates(onInstalled: (update: InstalledUpdate) => void): () => void;
  relaunch(): Promise<void>;
  /**
   * To be called when code could not be loaded although somebody has tried again. In a browser, a newer build may have taken
   * the place of the one that this page is from, along with its files: then the page is loaded anew.
   */
  relaunchIfReplaced(): Promise<void>;
}
