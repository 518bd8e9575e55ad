import { logEvent, streamEvent } from 'App/services/analytics';

export const ANALYTICS_SERVICES = ['leanplum', 'firebase', 'appsflyer'];

/** A `type` in the data replaces the event's name in the stream. */
export function report(key: string, data?: Record<string, string | boolean>): void {
  logEvent({ key, data }, ANALYTICS_SERVICES);
  streamEvent({ data: { type: key, ...data } });
}
