/*
 * Gathers what other code imports of the location folder, and wraps the opening of the system's
 * settings as `LocationSettings.openSetting`.
 */
import { openLocationSettings } from 'App/platform/location';

export { devicePosition } from './findPosition';
export { LocationModal } from './LocationModal';
export { LOCATION_ASKED } from './locationCheck';
export { getUserLocation, isHMSAvailable } from './position';

export const LocationSettings = { openSetting: openLocationSettings };
