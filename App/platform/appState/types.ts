export type AppPhase = 'active' | 'inactive' | 'background';

export interface AppStatePort {
  appPhase(): AppPhase;
  onAppPhase(listener: (phase: AppPhase) => void): () => void;
  /** At once if the app is in front, else when it comes back. */
  whenInFront(): Promise<void>;
}
