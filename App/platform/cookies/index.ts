import { record } from 'App/platform/standIn';
import type { CookiesPort } from './types';

/** A page can't reach the cookies of other pages: the browser keeps them for whoever uses it. */
const port: CookiesPort = { clearCookies: () => record('cookies', 'clearCookies') };

export const { clearCookies } = port;
