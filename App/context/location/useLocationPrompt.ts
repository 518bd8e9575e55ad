import { appPhase, onAppPhase } from 'App/platform/appState';
import { platformKind } from 'App/platform/device';
import { onLocationSwitch } from 'App/platform/location';
import type { Position } from 'App/services/records';
import { type RootState, useAppDispatch } from 'App/state';
import locations from 'App/state/location';
import setting from 'App/state/setting';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useCountry } from '../country';
import { metresBetween } from './distance';
import { createLocationCheck, type EnableAction } from './locationCheck';
import { sendLocation } from './sendLocation';

/** Nearer than this the device counts as not moved: lists of nearby cars need not be drawn anew. */
const MOVED = 100;

/** Keeps the position up to date while the app is open. Answers with what enables it, when something is missing. */
export function useLocationPrompt(): EnableAction | null {
  const [enable, setEnable] = useState<EnableAction | null>(null);
  const { setCurrentLocation } = useCountry();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();

  useEffect(() => {
    let isOpen = true;

    function found(position: Position) {
      // A position that comes after the sign-out is nobody's.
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
