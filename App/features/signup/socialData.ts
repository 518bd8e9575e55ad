import type { DeviceInfo, ErrorBody } from 'App/services/records';

/** What is known of somebody who signs in with an account of another service. */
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

/** A newcomer's data for the sign-up form: what the back end kept of an earlier attempt wins. */
export function newcomer(data: SocialData, { meta }: ErrorBody): SocialData {
  const kept = data.provider === 'apple' ? meta?.userData?.additionalData?.fullName : undefined;
  const isNamed = kept?.givenName || kept?.familyName;
  const user = { ...data.user, email: meta?.email ?? data.user.email };
  return { ...data, user: isNamed ? { ...user, fullName: kept } : user };
}
