import { useSyncExternalStore } from 'react';

/** A value that several screens show, and that neither belongs to one of them nor is stored with the app's state. */
export interface SharedValue<T> {
  get: () => T;
  set: (next: T) => void;
  /** Calls the listener with each new value, until the answered function is called. */
  subscribe: (listener: (value: T) => void) => () => void;
  /** Whether anybody hears of changes, such as a screen that shows the value. */
  isFollowed: () => boolean;
}

export function sharedValue<T>(first: T): SharedValue<T> {
  const listeners = new Set<(value: T) => void>();
  let value = first;
  return {
    get: () => value,
    set: (next) => {
      if (Object.is(next, value)) return;
      value = next;
      for (const listener of [...listeners]) listener(next);
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    isFollowed: () => listeners.size > 0,
  };
}

/** Draws the component anew whenever the value changes. */
export const useSharedValue = <T>({ subscribe, get }: SharedValue<T>): T =>
  useSyncExternalStore(subscribe, get);
