/*
 * Looks for the guest's position and tells the listener either the position or that there is none.
 * If location services are off, an alert offers the way to the settings; on Android that way first
 * asks for the permission, and a grant starts the search over.
 */
import { t } from 'App/base/translations/Translator';
import { getUserLocation, LOCATION_ASKED, LocationSettings } from 'App/context/location';
import { openAddress } from 'App/platform/address';
import { showAlert } from 'App/platform/alert';
import { platformKind } from 'App/platform/device';
import { areLocationServicesOn, isLocationGranted, requestLocation } from 'App/platform/location';
import { storage } from 'App/platform/storage';
import type { Position } from 'App/services/records';

export interface PositionListener {
  onCurrentLocation?: (position: Position) => void;
  /** No position was found. If they are switched off, the guest has been shown the way to the settings. */
  onError?: () => void;
}

export async function findPosition(listener: PositionListener): Promise<void> {
  // A check that fails counts as switched off, so the guest gets the alert and not an unhandled
  // rejection.
  if (!(await areLocationServicesOn().catch(() => false))) return offerSettings(listener);
  const position = await getUserLocation().catch(() => null);
  if (position) listener.onCurrentLocation?.(position);
  else listener.onError?.();
}

function offerSettings(listener: PositionListener): void {
  const openSettings = platformKind === 'ios' ? openSettingsIos : () => openSettingsAndroid(listener);
  const open = () =>
    openSettings().catch((error) => console.log('The location settings did not open:', error));
  const buttons = [
    { text: t('Cancel'), style: 'cancel' as const },
    { text: t('go_to_settings_btn'), onPress: () => void open() },
  ];
  // The alert doesn't hold up the listener: `onError` follows at once, before the guest has
  // chosen. A later search from the alert can therefore still bring a position, or a second
  // `onError`.
  showAlert('', t('location_failed'), buttons, { dismissible: false });
  listener.onError?.();
}

const openSettingsIos = () => openAddress('app-settings:');

async function openSettingsAndroid(listener: PositionListener): Promise<void> {
  if (await isLocationGranted().catch(() => false)) return LocationSettings.openSetting();
  const answer = await requestLocation();
  if (answer === 'granted') return findPosition(listener);
  // Kept for both kinds of refusal, before the alert is shown again for the final one.
  await storage.set(LOCATION_ASKED, 'true');
  if (answer === 'never_ask_again') offerSettings(listener);
}
