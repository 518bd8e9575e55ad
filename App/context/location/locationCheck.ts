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

export interface LocationPrompt {
  /** Explains why the position is needed; the action leads to where it can be allowed. */
  show(enable: EnableAction): void;
  hide(): void;
  found(position: Position): void;
}

/** The member was asked once whether the app may know where they are. */
export const LOCATION_ASKED = 'requestedForLocation';
const HUAWEI_WAIT = 1000;

const openPrivacySettingsIos = () => openAddress('App-Prefs:root=PRIVACY');
const openAppSettingsIos = () => openAddress('app-settings:');

/** Huawei's kit has no last position yet, and wants to be asked for a new one. */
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

/** Asks for the permission by itself only once. From then on the prompt says what is missing. */
export function createLocationCheck(platform: PlatformKind, prompt: LocationPrompt) {
  const isIos = platform === 'ios';
  let isRefusedForGood = false;
  let isAsking = false;

  /** iOS opens its dialog by itself while nothing is decided. */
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
      return prompt.show(isIos ? openPrivacySettingsIos : openSettingsAndroid);
    }
    // Before the position is there: indoors it may never come, and nothing else closes the prompt.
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
    // The system may have refused without a dialog: the next press then leads to its settings.
    if (isRefusedForGood) prompt.show(openSettingsAndroid);
  }

  async function runCheck(): Promise<void> {
    const wasAsked = (await storage.get(LOCATION_ASKED)) !== null;
    const isGranted = await isAllowed();
    if (!wasAsked) await storage.set(LOCATION_ASKED, 'true');
    if (isGranted) return findPosition();
    if (!wasAsked) return isIos ? prompt.show(openAppSettingsIos) : requestPermission();
    reportRefusal(platform);
    prompt.show(isIos ? openPrivacySettingsIos : openSettingsAndroid);
  }

  /** Android reports its own dialog as the app being left and opened again, before it gives the answer. */
  const check = async () => {
    if (!isAsking) await runCheck().catch((error) => console.log('The location check failed:', error));
  };

  return {
    check,
    /** Android's switch for all positions was used. */
    switched: (isOn: boolean) => {
      if (!isOn) prompt.show(openSettingsAndroid);
      return check();
    },
  };
}
