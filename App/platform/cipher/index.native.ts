/*
 * Builds the phones' cipher from packagedAes and Expo's random bytes.
 */
import { getRandomBytes } from 'expo-crypto';
import { packagedAes } from './packagedAes';
import { saltedCipher } from './salted';

export const { encipher, decipher, md5 } = saltedCipher(packagedAes, getRandomBytes);
