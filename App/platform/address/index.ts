import { recordCall } from 'App/platform/standIn';
import type { AddressPort } from './types';

const PAGES = ['http:', 'https:'];
/** The browser hands these to another program, if there is one. */
const HANDED_OVER = ['tel:', 'mailto:', 'sms:', 'whatsapp:', 'geo:', 'maps:'];
/** Store pages and system settings exist on phones only: here such an address is recorded, and nothing opens. */
const PHONES_ONLY = ['app-settings:', 'market:', 'itms-apps:'];

const schemeOf = (address: string) => new URL(address, location.href).protocol;

function clickLink(address: string, target: string): void {
  const link = document.createElement('a');
  link.href = address;
  link.target = target;
  link.rel = 'noopener noreferrer';
  link.click();
}

const port: AddressPort = {
  openAddress: async (address) => {
    const scheme = schemeOf(address);
    if (PAGES.includes(scheme)) return clickLink(address, '_blank');
    recordCall('address', 'openAddress', address);
    if (HANDED_OVER.includes(scheme)) return clickLink(address, '_self');
    if (!PHONES_ONLY.includes(scheme)) throw new Error(`Nothing here opens "${scheme}" addresses`);
  },
  absoluteAddress: (address) => (address.startsWith('/') ? `${location.origin}${address}` : address),
  // Few computers have a program for "geo:" addresses.
  mapAddress: ({ latitude, longitude }) =>
    `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`,
  whatsappAddress: (number) => `whatsapp://send?phone=${number}`,
};

export const { openAddress, absoluteAddress, mapAddress, whatsappAddress } = port;
