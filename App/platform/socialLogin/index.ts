import { playedLogin } from './playedLogin';
import type { SocialLoginPort } from './types';

/** LIVE builds come without the file that plays the services (see `metro.config.js`): nobody can sign in by them there. */
const port: SocialLoginPort = { ...playedLogin, hasSocialLogin: Boolean(playedLogin) };

export const { hasSocialLogin, facebookLogIn, facebookLogOut, facebookProfile, appleLogIn } = port;
