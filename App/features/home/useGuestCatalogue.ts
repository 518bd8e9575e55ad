import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { APP_INFO } from 'App/shell/appInfo';
import { useCountry } from 'App/shell/country';
import { settings } from 'App/shell/settings';
import { useCallback, useEffect, useRef, useState } from 'react';
import { decipherCatalogue } from './decipherCatalogue';

async function fetchCatalogue(): Promise<Listing[] | null> {
  const { ok, data } = await api.guestExplore({ deviceId: APP_INFO.DEVICE_ID });
  if (!ok) return null;
  try {
    return decipherCatalogue(data.data, settings.HASH_KEY);
  } catch (error) {
    console.log('The catalogue could not be read', error);
    return null;
  }
}

/** The cars of the guest's country. A failed reload leaves those that were there. */
export function useGuestCatalogue() {
  const { code } = useCountry();
  const [cars, setCars] = useState<Listing[]>([]);
  const [loading, setLoading] = useState(true);
  const latest = useRef(0);

  const load = useCallback(async () => {
    latest.current += 1;
    const request = latest.current;
    setLoading(true);
    const received = await fetchCatalogue();
    if (request !== latest.current) return;
    if (received) setCars(received);
    setLoading(false);
  }, []);

  // Until the country is known, requests go out for Malaysia: learning that it is Malaysia changes nothing.
  const country = code || 'MY';
  useEffect(() => {
    load();
  }, [country, load]);

  return { cars, loading, load };
}
