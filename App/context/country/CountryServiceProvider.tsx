import { setZoneOf } from 'App/base/time';
import { storage } from 'App/platform/storage';
import { api } from 'App/services/api';
import { lastCountry } from 'App/services/lastCountry';
import type { CountryCode, Position } from 'App/services/records';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { initFreshchat } from '../supportChat';
import { checkLocationInCountry, findCountry } from './findCountry';

export interface CountryContextValue {
  /** That of the last time until the search has ended; the very first time there is none until then. */
  code: CountryCode | undefined;
  name: string;
  defaultCity: string;
  /** No source named a country: the code is only a guess. */
  isFallback: boolean;
  /** Takes the given country, or searches anew. */
  identifyCountry: (code?: CountryCode) => Promise<void>;
  checkLocationInCountry: (position?: Position | null) => CountryCode | undefined;
  /** The device is here now; the country is searched anew. */
  setCurrentLocation: (position: Position) => void;
}

export const CountryContext = createContext<CountryContextValue>({
  code: undefined,
  name: '',
  defaultCity: '',
  isFallback: false,
  identifyCountry: () => new Promise(() => {}),
  checkLocationInCountry: () => undefined,
  setCurrentLocation: () => {},
});

export const useCountry = () => useContext(CountryContext);

function useCountrySearch() {
  const [code, setCode] = useState<CountryCode>();
  const [isFallback, setFallback] = useState(false);

  const operations = useMemo(() => {
    let current: CountryCode | undefined;
    let position: Position | null = null;
    let searches = 0;

    function enter(next: CountryCode) {
      if (next === current) return;
      current = next;
      // First of all: screens ask for the new country's cars as soon as they hear of it.
      api.setCountryCode(next);
      // A car that was booked in another zone's hours would be handed over an hour off.
      setZoneOf(next);
      setCode(next);
      void storage.set('@countryCode', next);
      initFreshchat(next);
    }

    async function identifyCountry(given?: CountryCode) {
      searches += 1;
      const search = searches;
      if (given) {
        setFallback(false);
        return enter(given);
      }
      const found = await findCountry(position);
      // A slow search must not undo what a newer one has found.
      if (search !== searches) return;
      console.log(found.code, `From ${found.source}`);
      if (found.source === 'Fallback') setFallback(true);
      enter(found.code);
    }

    function setCurrentLocation(next: Position) {
      position = next;
      void identifyCountry();
    }

    async function start() {
      const last = await lastCountry();
      if (last && !current) enter(last);
      if (searches === 0) await identifyCountry();
    }

    return { start, identifyCountry, checkLocationInCountry, setCurrentLocation };
  }, []);

  useEffect(() => void operations.start(), []);
  return { code, isFallback, operations };
}

/** Decides which of our countries the app is in. */
export function CountryServiceProvider({ children }: { children: ReactNode }) {
  const { code, isFallback, operations } = useCountrySearch();
  const value = useMemo(() => {
    const names =
      code === 'MY'
        ? { name: 'Malaysia', defaultCity: 'klang-valley' }
        : { name: 'Indonesia', defaultCity: 'jakarta' };
    return { code, ...names, isFallback, ...operations };
  }, [code, isFallback, operations]);
  return <CountryContext.Provider value={value}>{children}</CountryContext.Provider>;
}
