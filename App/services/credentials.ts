import { settings } from 'App/base/settings';

/** The core service answers these requests to the app itself, signed in or not. */
export const withCredentials = (body: object) => ({
  ...body,
  clientId: settings.CLIENT_ID,
  clientSecret: settings.CLIENT_SECRET,
});
