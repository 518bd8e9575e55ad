import { md5Bytes } from './md5';
import type { CipherPort } from './types';

type Bytes = Uint8Array<ArrayBuffer>;

/** AES-256-CBC with padding. */
export interface Aes {
  encrypt(key: Bytes, iv: Bytes, plain: Bytes): Promise<Uint8Array>;
  /** Rejects when the padding is wrong, as it nearly always is with another key. */
  decrypt(key: Bytes, iv: Bytes, enciphered: Bytes): Promise<Uint8Array>;
}

const MARK = new TextEncoder().encode('Salted__');
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;

const join = (...parts: Uint8Array[]): Bytes => Uint8Array.from(parts.flatMap((part) => [...part]));

/** OpenSSL's EVP_BytesToKey with MD5 and one round: each digest also covers the one before it. */
function keyOf(passphrase: string, salt: Uint8Array): [key: Bytes, iv: Bytes] {
  const secret = join(new TextEncoder().encode(passphrase), salt);
  let digest: Bytes = new Uint8Array();
  let derived = digest;
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    digest = md5Bytes(join(digest, secret));
    derived = join(derived, digest);
  }
  return [derived.slice(0, KEY_LENGTH), derived.slice(KEY_LENGTH)];
}

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));

/** OpenSSL's salted layout around a system's own AES and random numbers. */
export const saltedCipher = (aes: Aes, randomBytes: (count: number) => Uint8Array): CipherPort => ({
  encipher: async (text, passphrase) => {
    const salt = randomBytes(SALT_LENGTH);
    const plain = new TextEncoder().encode(text);
    return toBase64(join(MARK, salt, await aes.encrypt(...keyOf(passphrase, salt), plain)));
  },
  decipher: async (cipherText, passphrase) => {
    const bytes = fromBase64(cipherText);
    const start = MARK.length + SALT_LENGTH;
    if (!MARK.every((byte, index) => byte === bytes[index])) throw new Error('Not a salted cipher text');
    const plain = await aes.decrypt(
      ...keyOf(passphrase, bytes.slice(MARK.length, start)),
      bytes.slice(start),
    );
    return new TextDecoder('utf-8', { fatal: true }).decode(plain);
  },
  md5: (text) =>
    Array.from(md5Bytes(new TextEncoder().encode(text)), (byte) => byte.toString(16).padStart(2, '0')).join(
      '',
    ),
});
