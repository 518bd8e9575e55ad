import { cbc } from '@noble/ciphers/aes.js';
import type { Aes } from './salted';

/** For phones, and for pages that came over plain http: browsers keep their own cipher from those. */
export const packagedAes: Aes = {
  encrypt: async (key, iv, plain) => cbc(key, iv).encrypt(plain),
  decrypt: async (key, iv, enciphered) => cbc(key, iv).decrypt(enciphered),
};
