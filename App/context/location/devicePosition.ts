import { platformKind } from 'App/platform/device';
import { requestLocation } from 'App/platform/location';
import type { Position } from 'App/services/records';
import { getUserLocation } from './position';

const DENIED = platformKind === 'ios' ? 'location_denied_ios' : 'location_denied_android';

/** A refusal of the browser's; then those of Huawei's location service. */
const REASONS: Record<number, string> = {
  1: DENIED,
  10803: 'location_denied_android',
  10102: 'location_denied_hms',
};

/**
 * For a member who wants to be found now: asks for the permission where it is not decided yet. Answers with the position,
 * or with the translation key of why there is none.
 */
export async function devicePosition(): Promise<Position | string> {
  try {
    if ((await requestLocation()) !== 'granted') return DENIED;
    return (await getUserLocation()) ?? 'location_failed';
  } catch (error) {
    return REASONS[Number((error as { code?: unknown }).code)] ?? 'location_failed';
  }
}
