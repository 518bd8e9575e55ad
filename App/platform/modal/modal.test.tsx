/*
 * Plays an iPhone's window stack to test the queue in `index.ios`. `MockWindow` takes the place of
 * the system's window: it accepts a request only when nothing moves and the right window is on
 * top, and notes any other in `dropped`. Each case draws one page, swaps it for another in a
 * single step, and compares what is left.
 */
import { act, render } from '@testing-library/react';
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { ModalWindow } from './index.ios';

interface PlayedWindow {
  label?: string;
  visible: boolean;
  children: ReactNode;
  onShow: () => void;
  onDismiss: () => void;
}

/** The windows that an iPhone shows, the lowest first, and the requests that it has ignored. */
const screen: string[] = [];
const dropped: string[] = [];
let isMoving = false;

/**
 * 350 ms is less than both waiting times of the queue, so `onShow` and `onDismiss` arrive before
 * its timers step in.
 */
const move = (onEnd: () => void) => {
  isMoving = true;
  setTimeout(() => {
    isMoving = false;
    onEnd();
  }, 350);
};

const Below = createContext<string | undefined>(undefined);

function MockWindow({ label = '', visible, children, onShow, onDismiss }: PlayedWindow) {
  const below = useContext(Below);
  useEffect(() => {
    if (!visible) return;
    // A window may open only out of the one that contains it; for an outer window both sides are
    // undefined on an empty screen.
    if (isMoving || screen.at(-1) !== below) return void dropped.push(`${label} opens`);
    screen.push(label);
    move(onShow);
    return () => {
      if (isMoving || screen.at(-1) !== label) return void dropped.push(`${label} closes`);
      screen.pop();
      move(onDismiss);
    };
  }, [visible]);
  return <Below value={label}>{children}</Below>;
}
jest.mock('./SystemWindow', () => ({ SystemWindow: (props: PlayedWindow) => MockWindow(props) }));

const draw = (label: string, visible: boolean, inside?: ReactNode) => (
  <ModalWindow key={label} label={label} visible={visible} onClose={() => {}} maxWidth={400}>
    {inside}
  </ModalWindow>
);
const question = draw('sheet', true, draw('question', true));

/** In small steps: what a timer changes is drawn at the end of its step. */
async function rest() {
  // 50 steps of 50 ms make 2500 ms, more than the queue's longest wait of 2000.
  for (let step = 0; step < 50; step += 1) await act(() => jest.advanceTimersByTimeAsync(50));
}

test.each([
  ['a sheet closes with its question', question, draw('sheet', false), []],
  ['a sheet with a question gives way', question, [draw('sheet', false), draw('next', true)], ['next']],
  ['a page closes with its window', draw('former', true), draw('next', true), ['next']],
])('%s in one step', async (_, before, after, left) => {
  jest.useFakeTimers();
  const { rerender, unmount } = render(before);
  await rest();
  rerender(after);
  await rest();
  // `dropped` is never emptied, so a single ignored request fails this case and those after it.
  expect([screen, dropped]).toEqual([left, []]);
  unmount();
  // Lets the last windows close, as `screen` and the queue's stack are shared with the next case.
  await rest();
});
