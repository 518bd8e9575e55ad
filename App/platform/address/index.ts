import { record } from 'App/platform/standIn';
import type { AddressPort } from './types';

const PAGES = ['http:', 'https:'];
/** The browser hands these to another program, if there is one. */
const HANDED_OVER = ['tel:', 'mailto:', 'sms:', 'whatsapp:', 'geo:', 'maps:'];
/** Store pages and system settings exist on phones only: they are noted, and the page stays. */
const NOTED = ['app-prefs:', 'app-settings:', 'market:', 'itms-apps:'];

const schemeOf = (address: string) => new URL(address, location.href).protocol;

function follow(address: string, target: string): void {
  const link = document.createElement('a');
  link.href = address;
  link.target = target;
  link.rel = 'noopener noreferrer';
  link.click();
}

const port: AddressPort = {
  openAddress: async (address) => {
    const scheme = schemeOf(address);
    if (PAGES.includes(scheme)) return follow(address, '_blank');
    record('address', 'openAddress', address);
    if (HANDED_OVER.includes(scheme)) return follow(address, '_self');
    if (!NOTED.includes(scheme)) throw new Error(`Nothing here opens "${scheme}" addresses`);
  },
  canOpenAddress: async (address) => [...PAGES, ...HANDED_OVER, ...NOTED].includes(schemeOf(address)),
  absoluteAddress: (address) => (address.startsWith('/') ? `${location.origin}${address}` : address),
  // Few computers have a program for "geo:" addresses.
  mapAddress: ({ latitude, longitude }) =>
    `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`,
  whatsappAddress: (number) => `whatsapp://send?phone=${number}`,
};

export const { openAddress, canOpenAddress, absoluteAddress, mapAddress, whatsappAddress } = port;
