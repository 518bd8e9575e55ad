import { platformKind } from 'App/platform/device';
import { isLocationGranted, requestLocation } from 'App/platform/location';
import type { Place } from 'App/services/records';
import { getUserLocation } from 'App/shell/location';

/** Of Huawei's location service. */
const REASONS: Record<number, string> = {
  10803: 'location_denied_android',
  10102: 'location_denied_hms',
};

/** The place where the device is, or the translation key of why it can't be told. */
export async function currentPlace(): Promise<Place | string> {
  try {
    // Whatever the answer: the position itself fails with a reason.
    await requestLocation();
    const position = await getUserLocation();
    if (position) {
      const { lat, lng } = position;
      return { name: 'Current location', geo: { type: 'Point', coordinates: [lng, lat] } };
    }
    if (await isLocationGranted()) return 'location_failed';
    return platformKind === 'ios' ? 'location_denied_ios' : 'location_denied_android';
  } catch (error) {
    return REASONS[Number((error as { code?: unknown }).code)] ?? 'location_failed';
  }
}
