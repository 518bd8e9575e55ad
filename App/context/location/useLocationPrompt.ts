import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { appPhase, onAppPhase } from 'App/platform/appState';
import { platformKind } from 'App/platform/device';
import { onLocationSwitch } from 'App/platform/location';
import { api } from 'App/services/api';
import type { Position } from 'App/services/records';
import { type RootState, useAppDispatch } from 'App/state';
import locations from 'App/state/location';
import setting from 'App/state/setting';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useCountry } from '../country';
import { createLocationCheck, type EnableAction } from './locationCheck';

const EARTH_RADIUS = 6_371_008.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

function metresBetween(from: Position, to: Position): number {
  const half = (a: number, b: number) => Math.sin(radians(b - a) / 2) ** 2;
  const chord =
    half(from.lat, to.lat) + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * half(from.lng, to.lng);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(Math.min(1, chord)));
}

/** Tells the back end where the app is open. */
async function sendLocation({ lat, lng }: Position): Promise<void> {
  const { DEVICE_ID: deviceId, VERSION: appVersion, PLATFORM_OS: platformOS } = APP_INFO;
  const report = JSON.stringify({ lat, lng, meta: { state: 'app-open', deviceId, appVersion, platformOS } });
  try {
    const { encipher } = await import('App/platform/cipher');
    await api.sendMeta({ data: await encipher(report, settings.HASH_KEY) });
  } catch (error) {
    console.log('The position was not reported:', error);
  }
}

/** Metres. After a shorter way, the stored position stays: all lists of nearby cars would be drawn anew for nothing. */
const MOVED = 100;

/**
 * Keeps the member's position up to date while the app is open. Where the app may not know it, or the device's location
 * services are off, this answers with what the button of `LocationModal` has to do about it.
 */
export function useLocationPrompt(): EnableAction | null {
  const [enable, setEnable] = useState<EnableAction | null>(null);
  const { setCurrentLocation } = useCountry();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();

  useEffect(() => {
    let isOpen = true;

    function found(position: Position) {
      // Found after the member has signed out.
      if (!isOpen) return;
      const { location } = store.getState().location;
      if (!location || metresBetween(location, position) >= MOVED) dispatch(locations.locationSet(position));
      if (platformKind === 'ios') dispatch(setting.settingLocationModal({ forceShow: false }));
      setCurrentLocation(position);
      void sendLocation(position);
    }

    const { check, switched } = createLocationCheck(platformKind, {
      show: (action) => setEnable(() => action),
      hide: () => setEnable(null),
      found,
    });

    let last = appPhase();
    const stopPhases = onAppPhase((phase) => {
      if (phase === 'active' && last !== 'active') void check();
      last = phase;
    });
    const stopSwitch = onLocationSwitch(switched);
    void check();
    return () => {
      isOpen = false;
      stopPhases();
      stopSwitch();
    };
  }, []);

  return enable;
}
