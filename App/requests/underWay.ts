import { onToken } from 'App/services/session';
import { useSyncExternalStore } from 'react';

/** By name. The page that sends one may have gone, and another one show it. */
const names = new Set<string>();
const listeners = new Set<() => void>();

const tellListeners = () => {
  for (const listener of listeners) listener();
};

// Whoever comes next may send the same.
onToken((token) => {
  if (token !== null) return;
  names.clear();
  tellListeners();
});

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether any page is sending it. */
export const useIsUnderWay = (name: string) => useSyncExternalStore(subscribe, () => names.has(name));

/** Lets all pages know as long as it takes. */
export async function sendAs<T>(name: string, send: () => Promise<T>): Promise<T> {
  names.add(name);
  tellListeners();
  try {
    return await send();
  } finally {
    names.delete(name);
    tellListeners();
  }
}
