import type { AppleCredential } from 'App/platform/socialLogin/types';
import { storage } from 'App/platform/storage';
import type { DeviceInfo, ErrorBody } from 'App/services/records';

/** What is known of somebody who signs in with their Facebook or Apple account. */
export interface SocialData {
  type: 'social';
  provider: 'facebook' | 'apple';
  /** Facebook's access token or Apple's identity token. */
  token: string;
  user: {
    email?: string | null;
    /** From Apple only. */
    fullName?: { givenName?: string | null; familyName?: string | null } | null;
    /** Apple's id of the person. */
    user?: string;
  };
}

export const socialRequest = ({ provider, token, user }: SocialData, device: DeviceInfo | null) => ({
  provider,
  accessToken: token,
  ...(device && { device }),
  ...(user.fullName && { additionalData: { fullName: user.fullName } }),
});

/**
 * What fills in the sign-up form of somebody whom the back end does not know. Its refusal may hold the address and, for
 * Apple, the name from an earlier attempt: these win over what the sign-in told now.
 */
export function signUpDataOf(data: SocialData, { meta }: ErrorBody): SocialData {
  const earlierName = data.provider === 'apple' ? meta?.userData?.additionalData?.fullName : undefined;
  const isNamed = earlierName?.givenName || earlierName?.familyName;
  const user = { ...data.user, email: meta?.email ?? data.user.email };
  return { ...data, user: isNamed ? { ...user, fullName: earlierName } : user };
}

type PersonName = NonNullable<AppleCredential['fullName']>;

const APPLE_NAME_KEY = 'fullName';

/**
 * Apple tells a person's name at the first sign-in only, so the name is stored until their account exists. It is stored
 * with Apple's id of the person, so that the next person on this phone does not get it.
 */
export async function storeAppleName(user: string, name: PersonName): Promise<void> {
  await storage.set(APPLE_NAME_KEY, JSON.stringify({ ...name, user })).catch(() => {});
}

export async function readAppleName(user: string): Promise<PersonName | null> {
  try {
    const stored = JSON.parse((await storage.get(APPLE_NAME_KEY)) ?? 'null');
    return stored?.user === user ? { givenName: stored.givenName, familyName: stored.familyName } : null;
  } catch {
    return null;
  }
}

/** Call once the person's account exists. */
export const removeAppleName = () => storage.remove(APPLE_NAME_KEY);
