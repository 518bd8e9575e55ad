import { Linking } from 'react-native';
import type { AddressPort } from './types';

const port: AddressPort = {
  openAddress: (address) => Linking.openURL(address),
  canOpenAddress: (address) => Linking.canOpenURL(address),
  absoluteAddress: (address) => address,
};

export const { openAddress, canOpenAddress, absoluteAddress } = port;
