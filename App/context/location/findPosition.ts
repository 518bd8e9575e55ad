import type { TextKey } from 'App/base/translations/en';
import { platformKind } from 'App/platform/device';
import { requestLocation } from 'App/platform/location';
import type { Position } from 'App/services/records';
import { getUserLocation } from './position';

const DENIED: TextKey = platformKind === 'ios' ? 'location_denied_ios' : 'location_denied_android';

/** By the number of the error: the first is the browser's, the others are those of Huawei's location service. */
const REASONS: Record<number, TextKey> = {
  1: DENIED,
  10803: 'location_denied_android',
  10102: 'location_denied_hms',
};

/**
 * For a member who has pressed a button to be found. Asks for the permission, if nobody has yet. Answers with the
 * position, or with the reason why there is none.
 */
export async function devicePosition(): Promise<Position | TextKey> {
  try {
    if ((await requestLocation()) !== 'granted') return DENIED;
    return (await getUserLocation()) ?? 'location_failed';
  } catch (error) {
    return REASONS[Number((error as { code?: unknown }).code)] ?? 'location_failed';
  }
}

/** Milliseconds. */
const LONGEST_WAIT = 1500;

/**
 * Where the member is now or, if the device doesn't know that soon, where they were last time. Devices may search for
 * long, or wait until somebody allows it.
 */
export const positionSoon = (last: Position | null): Promise<Position | null> =>
  Promise.race([
    getUserLocation().catch(() => last),
    new Promise<Position | null>((done) => setTimeout(() => done(last), LONGEST_WAIT)),
  ]);
