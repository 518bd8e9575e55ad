/*
 * Stands in for the native side of animations: it keeps the end callback of each running movement
 * under its id, and calls it after the movement's time or when the app stops it.
 */
import type { NativeModule } from './modules';
import type { Phone } from './phone';

/** Milliseconds */
const FRAME = 16;
const SPRING = 300;

const ENDLESS = -1;

interface Movement {
  frames?: number[];
  iterations?: number;
  toValue?: number;
}

type OnEnd = (result: { finished: boolean; value: number; offset: number }) => void;

/** Nothing moves, but each movement ends when it would on a phone: the app waits for that. */
export function playAnimations(phone: Phone): NativeModule {
  const running = new Map<number, OnEnd | undefined>();
  // Forgets the movement before telling the app, so a timer that fires after `stopAnimation` finds
  // no callback.
  const end = (id: number, finished: boolean, value = 0) => {
    const onEnd = running.get(id);
    running.delete(id);
    onEnd?.({ finished, value, offset: 0 });
  };
  return {
    startAnimatingNode: (id: number, _node: number, movement: Movement, onEnd?: OnEnd) => {
      const { frames, iterations = 1, toValue } = movement;
      running.set(id, onEnd);
      if (iterations === ENDLESS) return;
      // 30 frames played twice end after 30 * 16 * 2 = 960 ms.
      phone.later(() => end(id, true, toValue), frames ? frames.length * FRAME * iterations : SPRING);
    },
    stopAnimation: (id: number) => end(id, false),
    getValue: (_node: number, answer: (value: number) => void) => answer(0),
  };
}
