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

interface EarlyCatalogue {
  country: CountryCode;
  answer: ReturnType<typeof fetchCatalogue>;
}

let early: Promise<EarlyCatalogue> | null = null;

/** Asks while the first screen is still being drawn. The answer serves the first load, if its country is right. */
export function fetchCatalogueEarly(): void {
  early = lastCountry().then(() => ({ country: api.countryCode(), answer: fetchCatalogue() }));
}

function firstAnswer(country: CountryCode): ReturnType<typeof fetchCatalogue> {
  const asked = early;
  early = null;
  return asked
    ? asked.then((first) => (first.country === country ? first.answer : fetchCatalogue()))
    : fetchCatalogue();
}

/** The cars of the guest's country. A failed reload leaves those that were there. */
export function useGuestCatalogue() {
  const { code } = useCountry();
  // Learning that it is the country that requests name already changes nothing.
  const country = code ?? api.countryCode();
  const { data, isLoading, load } = useLoaded(() => firstAnswer(country));
  const asked = useRef(country);
  useEffect(() => {
    if (asked.current === country) return;
    asked.current = country;
    void load();
  }, [country]);
  return { cars: data ?? [], isLoading, load };
}
