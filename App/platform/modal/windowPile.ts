/**
 * iPhones keep all windows in one pile. A new one can only come out of the window on top, only the top one can go, and
 * while one comes or goes nothing else may. What is asked of them at another time they drop without a word: a window never
 * shows, or it stays behind, invisible, and takes every touch. So each window waits here for its turn.
 */
export interface PiledWindow {
  /** The window that it is a part of. */
  readonly around: PiledWindow | null;
  readonly show: (isShown: boolean) => void;
  isWanted: boolean;
  step: 'away' | 'coming' | 'there' | 'going';
  timer?: ReturnType<typeof setTimeout>;
}

/** Milliseconds. Something else lay on top, such as a sign-in page, and the system has dropped the window: it comes anew. */
const DROPPED_AFTER = 2000;
/** Milliseconds. Nobody is told when a window has gone that was removed together with its page. */
const GONE_AFTER = 700;

const known = new Set<PiledWindow>();
/** The lowest first. */
let pile: readonly PiledWindow[] = [];

const isWanted = (window: PiledWindow): boolean =>
  window.isWanted && (!window.around || isWanted(window.around));

function letNextMove(): void {
  const top = pile.at(-1) ?? null;
  if (top && top.step !== 'there') return;
  const next = [...known].find((one) => one.step === 'away' && one.around === top && isWanted(one));
  if (top && !isWanted(top)) leave(top);
  else if (next) come(next);
}

function come(window: PiledWindow): void {
  pile = [...pile, window];
  window.step = 'coming';
  window.timer = setTimeout(() => leave(window), DROPPED_AFTER);
  window.show(true);
}

function leave(window: PiledWindow): void {
  clearTimeout(window.timer);
  window.step = 'going';
  window.timer = setTimeout(() => hasGone(window), GONE_AFTER);
  window.show(false);
}

export function hasCome(window: PiledWindow): void {
  if (window.step !== 'coming') return;
  clearTimeout(window.timer);
  window.step = 'there';
  letNextMove();
}

export function hasGone(window: PiledWindow): void {
  if (window.step !== 'going') return;
  clearTimeout(window.timer);
  window.step = 'away';
  pile = pile.filter((other) => other !== window);
  letNextMove();
}

export function want(window: PiledWindow, isWanted: boolean): void {
  known.add(window);
  window.isWanted = isWanted;
  letNextMove();
}

/** Its page has closed, and the system takes the window away with it. */
export function remove(window: PiledWindow): void {
  known.delete(window);
  window.isWanted = false;
  if (window.step === 'coming' || window.step === 'there') leave(window);
}
