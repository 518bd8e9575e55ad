import { pressBackButton } from 'App/platform/backButton/listeners';
import type { ScreenHistoryPort, Screens } from './types';

/** The number of the present entry in the browser's history. Entries hold nothing else, and share one address. */
const place = (): number => window.history.state?.place ?? 0;

/**
 * Gives the browser's history as many entries before the present one as the app has steps back. When one of the two
 * moves, by a press in the app or by the browser's buttons, this moves the other.
 */
function follow<State>(screens: Screens<State>): () => void {
  const states: State[] = [];
  let isMoving = false;

  function alignHistory(): void {
    if (isMoving) return;
    const depth = screens.depth();
    states[depth] = screens.state();
    for (let next = place() + 1; next <= depth; next += 1) {
      states.length = depth + 1;
      window.history.pushState({ place: next }, '');
    }
    if (depth === place()) return;
    // The browser moves later, and then calls `onPopState`.
    isMoving = true;
    window.history.go(depth - place());
  }

  function onPopState(): void {
    const steps = place() - screens.depth();
    const ahead = states[place()];
    if (isMoving) isMoving = false;
    else if (steps < 0 && !pressBackButton()) for (let step = steps; step < 0; step += 1) screens.goBack();
    else if (steps > 0 && ahead) screens.restore(ahead);
    alignHistory();
  }

  const stop = screens.onChange(alignHistory);
  window.addEventListener('popstate', onPopState);
  alignHistory();
  return () => {
    stop();
    window.removeEventListener('popstate', onPopState);
  };
}

const port: ScreenHistoryPort = { followScreens: follow };

export const { followScreens } = port;
