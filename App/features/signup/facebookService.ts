import { settings } from 'App/base/settings';
import { facebookLogIn, facebookLogOut, facebookProfile } from 'App/platform/socialLogin';

const PERMISSIONS = ['public_profile', 'email'];

export const facebookService = {
  /** Calls `onGranted` with the access token once the person has agreed, and not after a cancelled or failed login. */
  facebookLogin: async (onGranted: (accessToken: string) => void): Promise<void> => {
    // With an earlier sign-in, Facebook would not ask who uses the phone now.
    facebookLogOut();
    const login = await facebookLogIn(PERMISSIONS);
    if (login.kind === 'cancelled') return console.log('Login cancelled');
    if (login.kind === 'error') return console.log('Login fail with error:', login.message);
    console.log('Login success with permissions:', login.permissions.join());
    onGranted(login.accessToken);
  },
  /** Rejects when the person's profile can't be read. */
  fetchProfile: async (accessToken: string) => {
    const profile = await facebookProfile(accessToken);
    return { ...profile, avatar: `${settings.FACEBOOK_GRAPH_URL}/${profile.id}/picture` };
  },
};
