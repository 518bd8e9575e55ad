import { logEvent, streamEvent } from 'App/services/analytics';

export const SERVICES = ['leanplum', 'firebase', 'appsflyer'];

/** A `type` among the data takes the place of the event's name in the stream. */
export function report(key: string, data?: Record<string, string | boolean>): void {
  logEvent({ key, data }, SERVICES);
  streamEvent({ data: { type: key, ...data } });
}
