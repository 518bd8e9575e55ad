import { recordCall } from 'App/platform/standIn';
import type { CookiesPort } from './types';

/** In a browser the app can't delete the cookies of other sites. */
const port: CookiesPort = { clearCookies: () => recordCall('cookies', 'clearCookies') };

export const { clearCookies } = port;
