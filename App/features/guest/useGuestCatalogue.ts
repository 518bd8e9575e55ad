import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { useCountry } from 'App/context/country';
import type { HttpResponse } from 'App/platform/http/types';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { lastCountry } from 'App/services/lastCountry';
import type { CountryCode, Listing } from 'App/services/records';
import { useEffect, useRef } from 'react';
import { decipherCatalogue } from './decipherCatalogue';

async function fetchCatalogue(): Promise<HttpResponse<Listing[]>> {
  const answer = await api.guestExplore({ deviceId: APP_INFO.DEVICE_ID });
  if (!answer.ok) return answer;
  try {
    return { ...answer, data: await decipherCatalogue(answer.data.data, settings.HASH_KEY) };
  } catch (error) {
    console.log('The catalogue could not be read', error);
    return { ok: false, status: answer.status, data: null, problem: 'ODD_ANSWER' };
  }
}

interface EarlyRequest {
  country: CountryCode;
  answer: ReturnType<typeof fetchCatalogue>;
}

let earlyRequest: Promise<EarlyRequest> | null = null;

/** Requests the cars while the first screen is still being drawn. `takeCatalogue` then waits for the same request. */
export function fetchCatalogueEarly(): void {
  earlyRequest = lastCountry().then(() => ({ country: api.countryCode(), answer: fetchCatalogue() }));
}

/** Uses the early request once, if it was for this country. Otherwise sends a new one. */
function takeCatalogue(country: CountryCode): ReturnType<typeof fetchCatalogue> {
  const request = earlyRequest;
  earlyRequest = null;
  if (!request) return fetchCatalogue();
  return request.then((early) => (early.country === country ? early.answer : fetchCatalogue()));
}

/** The cars of the guest's country. After a failed reload the earlier cars stay. */
export function useGuestCatalogue() {
  const { code } = useCountry();
  // Until the app knows the guest's country, requests name the last one. If both are the same, nothing is loaded again.
  const country = code ?? api.countryCode();
  const { data, isLoading, load } = useLoaded(() => takeCatalogue(country));
  const loadedCountry = useRef(country);
  useEffect(() => {
    if (loadedCountry.current === country) return;
    loadedCountry.current = country;
    void load();
  }, [country]);
  return { cars: data ?? [], isLoading, load };
}
