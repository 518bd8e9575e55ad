import { setZoneOf } from 'App/base/timeZone';
import { api } from 'App/services/api';
import { lastCountry, storeLastCountry } from 'App/services/lastCountry';
import type { CountryCode, Position } from 'App/services/records';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { initFreshchat } from '../supportChat';
import { checkLocationInCountry, findCountry } from './findCountry';

export interface CountryContextValue {
  /** Until the search has ended, the country of the last time; undefined when the app is opened for the first time. */
  code: CountryCode | undefined;
  name: string;
  defaultCity: string;
  /** The country is only a guess, as neither the position nor the SIM card nor the network told it. */
  isFallback: boolean;
  /** Takes the given country, or searches anew. */
  identifyCountry: (code?: CountryCode) => Promise<void>;
  checkLocationInCountry: (position?: Position | null) => CountryCode | undefined;
  /** To be called when the device has moved: searches for the country anew. */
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

    function changeCountry(next: CountryCode) {
      if (next === current) return;
      current = next;
      // Before `setCode`: screens then ask for the cars of the new country at once, and the requests must name it.
      api.setCountryCode(next);
      // The two countries' times differ by an hour: with the wrong one, guest and host would not meet.
      setZoneOf(next);
      setCode(next);
      storeLastCountry(next).catch(console.warn);
      initFreshchat(next);
    }

    async function identifyCountry(given?: CountryCode) {
      searches += 1;
      const search = searches;
      if (given) {
        setFallback(false);
        return changeCountry(given);
      }
      const found = await findCountry(position);
      // A newer search has begun: what it finds counts.
      if (search !== searches) return;
      console.log(found.code, `From ${found.source}`);
      if (found.source === 'Fallback') setFallback(true);
      changeCountry(found.code);
    }

    function setCurrentLocation(next: Position) {
      position = next;
      void identifyCountry();
    }

    async function start() {
      const last = await lastCountry();
      if (last && !current) changeCountry(last);
      if (searches === 0) await identifyCountry();
    }

    return { start, identifyCountry, checkLocationInCountry, setCurrentLocation };
  }, []);

  useEffect(() => void operations.start(), []);
  return { code, isFallback, operations };
}

/** Finds out whether the app is in Malaysia or in Indonesia. */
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
