import { pressBackButton } from 'App/platform/backButton/listeners';
import type { ScreenHistoryPort, Screens } from './types';

/** Each entry of the browser's history knows its place only: the address stays the same, and holds no parameters. */
const place = (): number => window.history.state?.place ?? 0;

/**
 * The browser's history always has as many entries behind the current one as the app has steps back. Whatever
 * moves one of them, the other follows.
 */
function follow<State>(screens: Screens<State>): () => void {
  const seen: State[] = [];
  let isMoving = false;

  function keepUp(): void {
    if (isMoving) return;
    const depth = screens.depth();
    seen[depth] = screens.state();
    for (let next = place() + 1; next <= depth; next += 1) {
      seen.length = depth + 1;
      window.history.pushState({ place: next }, '');
    }
    if (depth === place()) return;
    // Answered by a "popstate" later; until then the browser still tells the old place.
    isMoving = true;
    window.history.go(depth - place());
  }

  function onPopState(): void {
    const steps = place() - screens.depth();
    const ahead = seen[place()];
    if (isMoving) isMoving = false;
    else if (steps < 0 && !pressBackButton()) for (let step = steps; step < 0; step += 1) screens.goBack();
    else if (steps > 0 && ahead) screens.restore(ahead);
    keepUp();
  }

  const stop = screens.onChange(keepUp);
  window.addEventListener('popstate', onPopState);
  keepUp();
  return () => {
    stop();
    window.removeEventListener('popstate', onPopState);
  };
}

const port: ScreenHistoryPort = { followScreens: follow };

export const { followScreens } = port;
