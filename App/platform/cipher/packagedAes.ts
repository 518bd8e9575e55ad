import { cbc } from '@noble/ciphers/aes.js';
import type { Aes } from './salted';

/** For phones, and for pages without https, where browsers don't offer their own cipher. */
export const packagedAes: Aes = {
  encrypt: async (key, iv, plain) => cbc(key, iv).encrypt(plain),
  decrypt: async (key, iv, enciphered) => cbc(key, iv).decrypt(enciphered),
};
