export interface InstalledUpdate {
  isMandatory: boolean;
  description?: string;
}

export interface UpdatesPort {
  /** Looks for updates on every return to the app; mandatory ones are applied at once, others at the next start. */
  watchUpdates(onInstalled: (update: InstalledUpdate) => void): () => void;
  relaunch(): Promise<void>;
}
