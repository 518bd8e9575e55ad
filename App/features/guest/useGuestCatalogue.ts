import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { useCountry } from 'App/shell/country';
import { useCallback, useEffect, useRef, useState } from 'react';
import { decipherCatalogue } from './decipherCatalogue';

async function fetchCatalogue(): Promise<Listing[] | null> {
  const { ok, data } = await api.guestExplore({ deviceId: APP_INFO.DEVICE_ID });
  if (!ok) return null;
  try {
    return await decipherCatalogue(data.data, settings.HASH_KEY);
  } catch (error) {
    console.log('The catalogue could not be read', error);
    return null;
  }
}

/** Every client says Malaysia until the country is known. */
const COUNTRY_AT_START = 'MY';

let early: Promise<Listing[] | null> | null = null;

/** Asks while the first screen is still being drawn. The answer serves the first load, if its country is right. */
export function fetchCatalogueEarly(): void {
  early = fetchCatalogue();
}

function firstAnswer(country: string): Promise<Listing[] | null> {
  const asked = country === COUNTRY_AT_START ? early : null;
  early = null;
  return asked ?? fetchCatalogue();
}

/** The cars of the guest's country. A failed reload leaves those that were there. */
export function useGuestCatalogue() {
  const { code } = useCountry();
  // Learning that it is Malaysia changes nothing.
  const country = code || COUNTRY_AT_START;
  const [cars, setCars] = useState<Listing[]>([]);
  const [loading, setLoading] = useState(true);
  const latest = useRef(0);

  const load = useCallback(async () => {
    latest.current += 1;
    const request = latest.current;
    setLoading(true);
    const received = await firstAnswer(country);
    if (request !== latest.current) return;
    if (received) setCars(received);
    setLoading(false);
  }, [country]);

  useEffect(() => {
    load();
  }, [load]);

  return { cars, loading, load };
}
