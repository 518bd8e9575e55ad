/**
 * Describes what the two sign-ins answer and the calls that a platform has to offer for them.
 * Facebook's outcome is told apart by `kind`, and only a granted one carries a token, which
 * `facebookProfile` then takes. Fields that a service may withhold are nullable or optional.
 */
export interface AppleCredential {
  user: string;
  identityToken: string | null;
  email: string | null;
  fullName: { givenName: string | null; familyName: string | null } | null;
}

export type FacebookLogin =
  | { kind: 'granted'; accessToken: string; permissions: string[] }
  | { kind: 'cancelled' }
  | { kind: 'error'; message: string };

export interface FacebookProfile {
  id: string;
  name?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  gender?: string;
  birthday?: string;
}

export interface SocialLoginPort {
  /** Whether anybody can sign in by these services here. */
  hasSocialLogin: boolean;
  facebookLogIn(permissions: string[]): Promise<FacebookLogin>;
  facebookLogOut(): void;
  facebookProfile(accessToken: string): Promise<FacebookProfile>;
  /** Null when the person closed the dialog. */
  appleLogIn(): Promise<AppleCredential | null>;
}
