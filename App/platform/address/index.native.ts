/*
 * Builds the addresses that phones understand and hands them to the system to open.
 */
import { Linking, Platform } from 'react-native';
import type { AddressPort } from './types';

const port: AddressPort = {
  openAddress: (address) => Linking.openURL(address),
  absoluteAddress: (address) => address,
  mapAddress: ({ latitude, longitude }) =>
    Platform.OS === 'ios'
      ? `maps:0,0?q=Address@${latitude},${longitude}`
      : `geo:0,0?q=${latitude},${longitude}(Address)`,
  // iPhones' WhatsApp finds no number that begins with a plus.
  whatsappAddress: (number) =>
    `whatsapp://send?phone=${Platform.OS === 'ios' ? number.replace('+', '') : number}`,
};

export const { openAddress, absoluteAddress, mapAddress, whatsappAddress } = port;
