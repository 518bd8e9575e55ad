import { sharedValue } from 'App/base/sharedValue';
import { onToken } from 'App/services/session';
import { useSyncExternalStore } from 'react';

/** Names of what is being sent. Somebody may leave the page that sends, and open another that shows the same. */
const beingSent = sharedValue<ReadonlySet<string>>(new Set());

// After a sign-out the next member may send something under the same name.
onToken((token) => {
  if (token === null) beingSent.set(new Set());
});

/** Whether any page is sending something under this name. */
export const useIsBeingSent = (name: string): boolean =>
  useSyncExternalStore(beingSent.subscribe, () => beingSent.get().has(name));

/** Calls `send`. While it runs, `useIsBeingSent` is true for the name on all pages. */
export async function trackSending<T>(name: string, send: () => Promise<T>): Promise<T> {
  beingSent.set(new Set(beingSent.get()).add(name));
  try {
    return await send();
  } finally {
    beingSent.set(new Set([...beingSent.get()].filter((other) => other !== name)));
  }
}
