import type { ComponentType, ReactNode } from 'react';

export interface TapsPort {
  /** Around the whole app: sees each tap before anything in it does. */
  TapArea: ComponentType<{ children: ReactNode }>;
  /**
   * To be called when something opens, closes or changes under the finger: the second tap of a hasty double tap then
   * reaches nothing, instead of what has come into that place.
   */
  endDoubleTap(): void;
}
