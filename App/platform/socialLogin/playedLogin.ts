/*
 * Plays both sign-ins with an alert whose buttons each stand for one outcome: a known member, a
 * newcomer, a failure or a cancellation. The tokens are fixed texts, and the Facebook ones later
 * serve as keys to look up the matching profile. Calls to log in and out are also recorded through
 * `recordCall`.
 */
import { showAlert } from 'App/platform/alert';
import type { AlertButton } from 'App/platform/alert/types';
import { recordCall } from 'App/platform/standIn';
import type { AppleCredential, FacebookLogin, FacebookProfile, SocialLoginPort } from './types';

/** Plays the service's own window: the person chooses how the sign-in ends. */
function choose<T>(service: string, choices: readonly (readonly [text: string, outcome: T])[]): Promise<T> {
  // Settles only when a button is pressed and never rejects; failures are outcomes like the
  // others, which the callers interpret.
  return new Promise((resolve) => {
    const buttons = choices.map(
      ([text, outcome]): AlertButton => ({ text, onPress: () => resolve(outcome) }),
    );
    // It can't be dismissed, because closing it without a button would leave the promise pending
    // for ever.
    showAlert(service, 'The browser plays this sign-in. How should it end?', buttons, { dismissible: false });
  });
}

const MEMBER = 'Continue as a member';
const NEWCOMER = 'Continue as someone new';

/**
 * The keys must equal the access tokens that `facebookLogIn` hands out below, or `facebookProfile`
 * throws.
 */
const facebookProfiles: Record<string, FacebookProfile> = {
  'facebook-member': { id: '1001', first_name: 'Aina', last_name: 'Rahman', email: 'aina@korvi.test' },
  'facebook-new': { id: '1002', first_name: 'Budi', last_name: 'Santoso', email: 'budi.santoso@example.com' },
};

/**
 * Grants whatever was asked for, so a partial consent can't be played here.
 */
const facebookLogin = (accessToken: string, permissions: string[]): FacebookLogin => ({
  kind: 'granted',
  accessToken,
  permissions,
});

/** The service tells a person's name and address at the first sign-in only, and only if they agree. */
const appleCredential = (kind: string, details?: Partial<AppleCredential>): AppleCredential => ({
  user: `apple-user-${kind}`,
  identityToken: `apple-${kind}`,
  email: null,
  fullName: null,
  ...details,
});

/** Plays the log-in windows of Facebook and Apple, so that developers can try them in a browser. */
export const playedLogin: Omit<SocialLoginPort, 'hasSocialLogin'> = {
  facebookLogIn: (permissions) => {
    recordCall('socialLogin', 'facebookLogIn', permissions);
    // Failure resolves with a `kind` instead of throwing, as the port's type provides.
    return choose<FacebookLogin>('Facebook', [
      [MEMBER, facebookLogin('facebook-member', permissions)],
      [NEWCOMER, facebookLogin('facebook-new', permissions)],
      ['Fail', { kind: 'error', message: 'The sign-in was made to fail.' }],
      ['Cancel', { kind: 'cancelled' }],
    ]);
  },
  facebookLogOut: () => recordCall('socialLogin', 'facebookLogOut'),
  facebookProfile: async (accessToken) => {
    const profile = facebookProfiles[accessToken];
    if (!profile) throw new Error('Nobody is signed in with this token.');
    return profile;
  },
  appleLogIn: async () => {
    recordCall('socialLogin', 'appleLogIn');
    // The text 'fail' stands for the error, since null already means that the person cancelled. It
    // is turned into an exception below and never reaches the caller.
    const credential = await choose<AppleCredential | null | 'fail'>('Apple', [
      [MEMBER, appleCredential('member')],
      [
        NEWCOMER,
        appleCredential('new', {
          email: 'budi.santoso@example.com',
          fullName: { givenName: 'Budi', familyName: 'Santoso' },
        }),
      ],
      [`${NEWCOMER}, without a name`, appleCredential('new')],
      ['Fail', 'fail'],
      ['Cancel', null],
    ]);
    if (credential === 'fail') throw new Error('The sign-in was made to fail.');
    return credential;
  },
};
