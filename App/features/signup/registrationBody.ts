import type { RegistrationBody, RegistrationData } from 'App/state/registration';

export type SignUpType = 'normal' | 'social';

interface Proof {
  code: string;
  hash: string;
  deviceId: string;
}

/**
 * What creates the account. Only what belongs to this way of signing up goes along: a password that somebody else
 * typed on this phone would open the new account.
 */
export function registrationBody(type: SignUpType, data: RegistrationData, proof: Proof): RegistrationBody {
  const { password, device, accessToken, provider, referralCode, ...person } = data;
  return {
    ...person,
    ...(type === 'social' ? { accessToken, provider } : { password, device }),
    ...(referralCode && { referralCode }),
    ...proof,
    otp: proof.code,
  };
}
