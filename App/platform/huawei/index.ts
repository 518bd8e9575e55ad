/*
 * Answers Huawei's location calls with values set in `standIn` and the position from
 * `App/platform/location`. Starts and ends of updates are recorded there, and listeners wait on
 * its "huawei.location" channel.
 */
import { currentPosition, isLocationGranted } from 'App/platform/location';
import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import { locationError, NO_PERMISSION } from './locationError';
import type { HuaweiPort } from './types';

/**
 * Shared by all callers, so each request gets a new number, from 1 on.
 */
let lastRequest = 0;

const port: HuaweiPort = {
  hasHuaweiServices: async () => readAnswer('huaweiServices'),
  hasGoogleServices: async () => readAnswer('googleServices'),
  fusedLastLocation: async () => {
    // A set error comes before the check of the permission, so it is thrown even where the
    // permission is missing, too.
    const code = readAnswer('huaweiLocationError');
    if (code !== null) throw locationError(code);
    if (!(await isLocationGranted())) throw locationError(NO_PERMISSION);
    return (await currentPosition('balanced'))?.coords ?? null;
  },
  requestFusedLocation: async () => {
    lastRequest += 1;
    recordCall('huawei', 'requestFusedLocation', lastRequest);
    return lastRequest;
  },
  endFusedLocation: async (requestCode) => recordCall('huawei', 'endFusedLocation', requestCode),
  onFusedLocation: (listener) => listen('huawei.location', listener),
};

export const {
  hasHuaweiServices,
  hasGoogleServices,
  fusedLastLocation,
  requestFusedLocation,
  endFusedLocation,
  onFusedLocation,
} = port;
