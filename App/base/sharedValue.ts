import { useSyncExternalStore } from 'react';

/** A value that several screens show, and that neither belongs to one of them nor is stored with the app's state. */
export interface SharedValue<T> {
  get: () => T;
  set: (next: T) => void;
  /** Answers with a function that ends it. */
  subscribe: (listener: () => void) => () => void;
}

export function sharedValue<T>(first: T): SharedValue<T> {
  const listeners = new Set<() => void>();
  let value = first;
  return {
    get: () => value,
    set: (next) => {
      if (Object.is(next, value)) return;
      value = next;
      for (const listener of [...listeners]) listener();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Draws the component anew whenever the value changes. */
export const useSharedValue = <T>({ subscribe, get }: SharedValue<T>): T =>
  useSyncExternalStore(subscribe, get);
