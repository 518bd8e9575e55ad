import { AppState, type AppStateStatus } from 'react-native';
import type { AppPhase, AppStatePort } from './types';

/** Phones know further states for a moment at the start; the app is being opened then. */
const phaseOf = (status: AppStateStatus): AppPhase =>
  status === 'background' || status === 'inactive' ? status : 'active';

const port: AppStatePort = {
  appPhase: () => phaseOf(AppState.currentState),
  onAppPhase: (listener) => {
    const subscription = AppState.addEventListener('change', (status) => listener(phaseOf(status)));
    return () => subscription.remove();
  },
};

export const { appPhase, onAppPhase } = port;
