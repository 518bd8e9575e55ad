import { setZoneOf } from 'App/base/time';
import { storage } from 'App/platform/storage';
import { useEffect, useRef } from 'react';
import { useCountry } from './country';

/**
 * Draws nothing: chooses the zone of all times once a launch. It is that of the country found the last time, so that
 * times don't shift under the reader; only the very first launch has to wait for a country.
 */
export function AppZone() {
  const { code } = useCountry();
  const current = useRef(code);
  current.current = code;
  const isOpen = useRef(false);

  useEffect(() => {
    storage.get('@countryCode').then((stored) => {
      isOpen.current = stored === null && !current.current;
      setZoneOf(stored ?? current.current);
    });
  }, []);

  useEffect(() => {
    if (!isOpen.current || !code) return;
    isOpen.current = false;
    setZoneOf(code);
  }, [code]);
  return null;
}
