import { settings } from 'App/base/settings';

/** Adds what shows the core service that a request comes from the app, for requests that need no signed-in member. */
export const withCredentials = (body: object) => ({
  ...body,
  clientId: settings.CLIENT_ID,
  clientSecret: settings.CLIENT_SECRET,
});
