/*
 * Puts the device position, the location modal and the settings opener behind one import.
 */
import { openLocationSettings } from 'App/platform/location';

export { devicePosition } from './devicePosition';
export { LocationModal } from './LocationModal';
export { getUserLocation, isHMSAvailable } from './position';

export const LocationSettings = { openSetting: openLocationSettings };
