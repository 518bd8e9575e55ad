import type { ComponentType, ReactNode } from 'react';

export interface TapsPort {
  /** Stands around the whole app, and sees each tap before any button does. */
  TapArea: ComponentType<{ children: ReactNode }>;
  /**
   * To be called when something opens, closes or changes under the finger: for half a second, another tap at the same
   * place then reaches nothing, instead of what has come there.
   */
  ignoreQuickTap(): void;
  /** For whatever draws something to press: the same function, but such a tap does not call it. */
  unlessQuick(press: () => void): () => void;
  /**
   * Calls `job` as soon as the mouse button or the finger is up again, or at once if nobody presses. For changes that move the page:
   * the button that somebody is pressing would slip away, and the press would not count.
   */
  afterPress(job: () => void): void;
}
