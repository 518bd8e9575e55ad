import { carrierCountry } from 'App/platform/device';
import { api } from 'App/services/api';
import { isServed, lastCountry } from 'App/services/lastCountry';
import type { CountryCode, Position } from 'App/services/records';
import { COUNTRY_POLYGONS, ringHolds } from './polygons';

/** The country that the position lies in. The outlines are rough: where they overlap, Malaysia counts. */
export function checkLocationInCountry(position: Position | null | undefined): CountryCode | undefined {
  if (!position) return undefined;
  return COUNTRY_POLYGONS.find(({ boundaries }) =>
    boundaries.coordinates.some((ring) => ringHolds(ring, position)),
  )?.iso;
}

interface FoundCountry {
  code: CountryCode;
  source: 'Location' | 'CarrierInfo' | 'IPCheck' | 'Fallback';
}

/** The first source that names one of our countries; failing all, the country found last. */
export async function findCountry(position: Position | null): Promise<FoundCountry> {
  const here = checkLocationInCountry(position);
  if (here) return { code: here, source: 'Location' };

  const carrier = await carrierCountry().catch(() => {
    console.log('Carrier Info Unavailable');
    return null;
  });
  if (isServed(carrier)) return { code: carrier, source: 'CarrierInfo' };

  const answer = await api.checkLocation();
  const network = answer.ok ? answer.data?.countryCode : null;
  if (isServed(network)) return { code: network, source: 'IPCheck' };

  return { code: (await lastCountry()) ?? 'MY', source: 'Fallback' };
}
