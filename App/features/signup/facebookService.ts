import { settings } from 'App/base/settings';
import { facebookLogIn, facebookLogOut, facebookProfile } from 'App/platform/socialLogin';

const PERMISSIONS = ['public_profile', 'email'];

export const facebookService = {
  /** Hands over the access token once the person has agreed; nothing follows a login that was cancelled or failed. */
  facebookLogin: async (onGranted: (accessToken: string) => void): Promise<void> => {
    // A sign-in that is still held would be taken without asking who is there now.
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
