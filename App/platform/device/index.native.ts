/*
 * Reads the facts about the phone and the installed app once, while the module loads, and hands
 * them out as constants. Only the carrier's country is asked for anew at each call.
 */
import { getIsoCountryCodeAsync } from 'expo-cellular';
import { Platform } from 'react-native';
import * as DeviceInfo from 'react-native-device-info';
import type { DevicePort } from './types';

const port: DevicePort = {
  platformKind: Platform.OS === 'ios' ? 'ios' : 'android',
  deviceFacts: {
    version: DeviceInfo.getVersion(),
    buildNumber: DeviceInfo.getBuildNumber(),
    bundleId: DeviceInfo.getBundleId(),
    applicationName: DeviceInfo.getApplicationName(),
    brand: DeviceInfo.getBrand(),
    model: DeviceInfo.getModel(),
    deviceId: DeviceInfo.getDeviceId(),
    uniqueId: DeviceInfo.getUniqueIdSync(),
    deviceType: DeviceInfo.getDeviceType(),
    systemName: DeviceInfo.getSystemName(),
    systemVersion: DeviceInfo.getSystemVersion(),
  },
  // `||` also turns an empty answer into null: 'de' gives 'DE', '' gives null.
  carrierCountry: async () => (await getIsoCountryCodeAsync())?.toUpperCase() || null,
};

export const { platformKind, deviceFacts, carrierCountry } = port;
