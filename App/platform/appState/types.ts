export type AppPhase = 'active' | 'inactive' | 'background';

export interface AppStatePort {
  appPhase(): AppPhase;
  onAppPhase(listener: (phase: AppPhase) => void): () => void;
}
