import { openAddress } from 'App/platform/address';
import type { PlatformKind } from 'App/platform/device/types';
import { endFusedLocation, onFusedLocation, requestFusedLocation } from 'App/platform/huawei';
import {
  areLocationServicesOn,
  isLocationGranted,
  openLocationSettings,
  requestLocation,
} from 'App/platform/location';
import { storage } from 'App/platform/storage';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { Position } from 'App/services/records';
import { getUserLocation, positionAt } from './position';

export type EnableAction = () => Promise<void>;

interface LocationPrompt {
  /** Shows the window that asks for the position. Its button calls `enable`. */
  show(enable: EnableAction): void;
  hide(): void;
  found(position: Position): void;
}

/** Storage key: set once the member has been asked whether the app may know where they are. */
export const LOCATION_ASKED = 'requestedForLocation';
/** Milliseconds. */
const HUAWEI_WAIT = 1000;

/** Huawei's location service has no last position yet: a new one has to be requested. */
function hasNoLastPosition(error: unknown): boolean {
  try {
    return error instanceof Error && Number(JSON.parse(error.message)?.errorCode) === 810;
  } catch {
    return false;
  }
}

function reportRefusal(os: PlatformKind): void {
  logEvent({ key: 'location_denied', data: { os } }, ['firebase']);
  void streamEvent({ data: { type: 'location_denied', os } });
}

/**
 * Finds out where the member is. Only the very first check opens the system's question for the permission. When a
 * later one finds the permission missing or the location services off, it shows the prompt.
 */
export function createLocationCheck(platform: PlatformKind, prompt: LocationPrompt) {
  const isIos = platform === 'ios';
  const openSettings = isIos ? () => openAddress('app-settings:') : openSettingsAndroid;
  let isRefusedForGood = false;
  let isAsking = false;

  /** On iPhones `requestLocation` opens the system's question, if nobody has answered it yet. */
  async function isAllowed(): Promise<boolean> {
    try {
      return isIos ? (await requestLocation()) === 'granted' : await isLocationGranted();
    } catch {
      return false;
    }
  }

  async function requestOneFix(): Promise<void> {
    const request = await requestFusedLocation();
    const stop = onFusedLocation((position) => prompt.found(positionAt(position)));
    setTimeout(() => {
      stop();
      endFusedLocation(request).catch((error) => console.log('The location request did not end:', error));
    }, HUAWEI_WAIT);
  }

  async function findPosition(): Promise<void> {
    if (!(await areLocationServicesOn())) {
      console.log('no location service available');
      return prompt.show(openSettings);
    }
    // Not only when the position is there: indoors it may never come, and the prompt would stay open.
    prompt.hide();
    try {
      const position = await getUserLocation();
      if (position) prompt.found(position);
    } catch (error) {
      console.log('location modal failed -----------', error);
      if (hasNoLastPosition(error)) await requestOneFix();
    }
  }

  async function requestPermission(): Promise<void> {
    prompt.hide();
    isAsking = true;
    const answer = await requestLocation().finally(() => {
      isAsking = false;
    });
    if (answer === 'granted') return findPosition();
    isRefusedForGood = answer === 'never_ask_again';
  }

  async function openSettingsAndroid(): Promise<void> {
    if (isRefusedForGood || (await isAllowed())) return openLocationSettings();
    await requestPermission();
    // If the system has refused without asking anybody, the next press leads to its settings.
    if (isRefusedForGood) prompt.show(openSettingsAndroid);
  }

  async function runCheck(): Promise<void> {
    const wasAsked = (await storage.get(LOCATION_ASKED)) !== null;
    const isGranted = await isAllowed();
    if (!wasAsked) await storage.set(LOCATION_ASKED, 'true');
    if (isGranted) return findPosition();
    if (!wasAsked) return isIos ? prompt.show(openSettings) : requestPermission();
    reportRefusal(platform);
    prompt.show(openSettings);
  }

  /** Android's question makes the app look as if it was left and opened again. That must not start a new check. */
  const check = async () => {
    if (!isAsking) await runCheck().catch((error) => console.log('The location check failed:', error));
  };

  return {
    check,
    /** Called when somebody has used Android's switch for the location services. */
    switched: (isOn: boolean) => {
      if (!isOn) prompt.show(openSettingsAndroid);
      return check();
    },
  };
}
