import { createContext, useContext, useLayoutEffect, useRef, useState } from 'react';
import { SystemWindow } from './SystemWindow';
import type { ModalPort, ModalWindowProps } from './types';

/**
 * iPhones stack windows. A new one must open out of the window on top, only the top one can close, and while one
 * opens or closes no other may. At any other time the request gets lost: a window never shows, or it stays behind,
 * invisible, and takes every touch. So each window waits here for its turn.
 */
interface StackedWindow {
  /** The window that contains this one. */
  readonly parent: StackedWindow | null;
  readonly show: (isShown: boolean) => void;
  isWanted: boolean;
  state: 'closed' | 'opening' | 'open' | 'closing';
  timer?: ReturnType<typeof setTimeout>;
}

/** Milliseconds. A window that has not opened by then tries again: something was on top, such as a sign-in page. */
const LOST_AFTER = 2000;
/** Milliseconds. iPhones don't report when a window has closed that was removed together with its page. */
const CLOSED_AFTER = 700;

const known = new Set<StackedWindow>();
/** The lowest first. */
let stack: readonly StackedWindow[] = [];

const isWanted = (window: StackedWindow): boolean =>
  window.isWanted && (!window.parent || isWanted(window.parent));

function moveNext(): void {
  const top = stack.at(-1) ?? null;
  if (top && top.state !== 'open') return;
  const next = [...known].find((one) => one.state === 'closed' && one.parent === top && isWanted(one));
  if (top && !isWanted(top)) close(top);
  else if (next) open(next);
}

function open(window: StackedWindow): void {
  stack = [...stack, window];
  window.state = 'opening';
  window.timer = setTimeout(() => close(window), LOST_AFTER);
  window.show(true);
}

function close(window: StackedWindow): void {
  clearTimeout(window.timer);
  window.state = 'closing';
  window.timer = setTimeout(() => onClosed(window), CLOSED_AFTER);
  window.show(false);
}

function onOpened(window: StackedWindow): void {
  if (window.state !== 'opening') return;
  clearTimeout(window.timer);
  window.state = 'open';
  moveNext();
}

function onClosed(window: StackedWindow): void {
  if (window.state !== 'closing') return;
  clearTimeout(window.timer);
  window.state = 'closed';
  stack = stack.filter((other) => other !== window);
  moveNext();
}

function setWanted(window: StackedWindow, isWanted: boolean): void {
  known.add(window);
  window.isWanted = isWanted;
  moveNext();
}

/** To be called when the window's page closes: the system takes the window away with it. */
function remove(window: StackedWindow): void {
  known.delete(window);
  window.isWanted = false;
  if (window.state === 'opening' || window.state === 'open') close(window);
}

const ParentWindow = createContext<StackedWindow | null>(null);

function WindowInTurn({ visible, children, ...props }: ModalWindowProps) {
  const parent = useContext(ParentWindow);
  const [isShown, show] = useState(false);
  const [window] = useState((): StackedWindow => ({ parent, show, isWanted: false, state: 'closed' }));
  useLayoutEffect(() => setWanted(window, visible), [window, visible]);
  useLayoutEffect(() => () => remove(window), [window]);

  // Keeps the content until the window has closed: windows inside must close first, even if their page has gone.
  const content = useRef(children);
  if (visible || !isShown) content.current = children;
  return (
    <ParentWindow value={window}>
      <SystemWindow
        {...props}
        visible={isShown}
        // Without a fade an inner window is gone at once: a page may close, and take all its windows away in one step.
        animationType={parent ? 'none' : 'fade'}
        onShow={() => onOpened(window)}
        onDismiss={() => onClosed(window)}
      >
        {content.current}
      </SystemWindow>
    </ParentWindow>
  );
}

const port: ModalPort = { ModalWindow: WindowInTurn };

export const { ModalWindow } = port;
