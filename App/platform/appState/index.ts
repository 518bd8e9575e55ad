/*
 * Reduces React Native's app states to three phases and lets callers read the phase, follow it, or
 * wait until the app is active.
 */
import { AppState, type AppStateStatus } from 'react-native';
import type { AppPhase, AppStatePort } from './types';

/** While the app starts, phones report other states for a moment. Those count as active. */
const phaseOf = (status: AppStateStatus): AppPhase =>
  status === 'background' || status === 'inactive' ? status : 'active';

const port: AppStatePort = {
  appPhase: () => phaseOf(AppState.currentState),
  onAppPhase: (listener) => {
    const subscription = AppState.addEventListener('change', (status) => listener(phaseOf(status)));
    return () => subscription.remove();
  },
  whenInFront: () =>
    new Promise((resolve) => {
      // The listener hears only changes, so an app already in front must be answered here, or the
      // promise would stay pending.
      if (appPhase() === 'active') return resolve();
      const stop = onAppPhase((phase) => {
        if (phase !== 'active') return;
        stop();
        resolve();
      });
    }),
};

export const { appPhase, onAppPhase, whenInFront } = port;
