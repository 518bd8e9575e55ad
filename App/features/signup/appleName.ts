import type { AppleCredential } from 'App/platform/socialLogin/types';
import { storage } from 'App/platform/storage';

export type PersonName = NonNullable<AppleCredential['fullName']>;

const KEY = 'fullName';

/**
 * Apple tells a person's name at the first sign-in only: it is kept until their account exists. `user` is the
 * credential's id, so that the next person on this phone does not get the name.
 */
export async function keepAppleName(user: string, name: PersonName): Promise<void> {
  await storage.set(KEY, JSON.stringify({ ...name, user })).catch(() => {});
}

export async function readAppleName(user: string): Promise<PersonName | null> {
  try {
    const kept = JSON.parse((await storage.get(KEY)) ?? 'null');
    return kept?.user === user ? { givenName: kept.givenName, familyName: kept.familyName } : null;
  } catch {
    return null;
  }
}

/** Once the account exists. */
export const forgetAppleName = () => storage.remove(KEY);
