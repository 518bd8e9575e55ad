import { cbc } from '@noble/ciphers/aes.js';
import { md5 as md5Bytes } from '@noble/hashes/legacy.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { randomBytes } from './randomBytes';
import type { CipherPort } from './types';

const MARK = utf8ToBytes('Salted__');
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;

/** OpenSSL's EVP_BytesToKey with MD5 and one round: each digest also covers the one before it. */
function cipherOf(passphrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  let digest: Uint8Array = new Uint8Array();
  let derived = digest;
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    digest = md5Bytes(concatBytes(digest, secret));
    derived = concatBytes(derived, digest);
  }
  return cbc(derived.subarray(0, KEY_LENGTH), derived.subarray(KEY_LENGTH));
}

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));

const port: CipherPort = {
  encipher: (text, passphrase) => {
    const salt = randomBytes(SALT_LENGTH);
    return toBase64(concatBytes(MARK, salt, cipherOf(passphrase, salt).encrypt(utf8ToBytes(text))));
  },
  decipher: (cipherText, passphrase) => {
    const bytes = fromBase64(cipherText);
    const start = MARK.length + SALT_LENGTH;
    if (!MARK.every((byte, index) => byte === bytes[index])) throw new Error('Not a salted cipher text');
    const text = cipherOf(passphrase, bytes.slice(MARK.length, start)).decrypt(bytes.slice(start));
    return new TextDecoder('utf-8', { fatal: true }).decode(text);
  },
  md5: (text) => bytesToHex(md5Bytes(utf8ToBytes(text))),
};

export const { encipher, decipher, md5 } = port;
