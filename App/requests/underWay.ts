import { sharedValue } from 'App/base/sharedValue';
import { onToken } from 'App/services/session';
import { useSyncExternalStore } from 'react';

/** The names of all that is being sent. The page that sends something may have gone, and another one show it. */
const underWay = sharedValue<ReadonlySet<string>>(new Set());

// The next member may send something of the same name.
onToken((token) => {
  if (token === null) underWay.set(new Set());
});

/** Whether any page is sending it. */
export const useIsUnderWay = (name: string): boolean =>
  useSyncExternalStore(underWay.subscribe, () => underWay.get().has(name));

/** Sends something under a name, by which all pages know as long as it takes. */
export async function sendAs<T>(name: string, send: () => Promise<T>): Promise<T> {
  underWay.set(new Set(underWay.get()).add(name));
  try {
    return await send();
  } finally {
    underWay.set(new Set([...underWay.get()].filter((other) => other !== name)));
  }
}
