import { appleLogIn } from 'App/platform/socialLogin';
import { keepAppleName } from './appleName';
import type { SocialData } from './socialData';

/** Null when the person changed their mind or Apple refused: neither needs a word. */
export async function appleSignIn(): Promise<SocialData | null> {
  const credential = await appleLogIn().catch(() => null);
  if (!credential?.identityToken) return null;
  if (credential.fullName) await keepAppleName(credential.user, credential.fullName);
  return { type: 'social', provider: 'apple', token: credential.identityToken, user: credential };
}
