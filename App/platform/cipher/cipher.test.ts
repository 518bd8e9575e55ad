/*
 * Checks the ciphers against texts made by openssl, and md5 against Node's own. The cipher tests
 * run twice, with the browser's subtle cipher and without it, where the packaged one is loaded.
 */
import { createHash, webcrypto } from 'node:crypto';
import { decipher, encipher, md5 } from './index';

/** Plays the browser's random numbers. */
const getRandomValues = jest.fn();

/** Made with `openssl enc -aes-256-cbc -md md5 -a -A -pass pass:test`. */
const FROM_OPENSSL = [
  ['{"lat":3.139}', 'U2FsdGVkX18BAgMEBQYHCC915NzgaaOBuzXWTPnQH2Y='],
  ['Citroën 🚗', 'U2FsdGVkX1/2X4vff+hhuz/nAa+Cfk6XWU4j9UV/+io='],
  ['', 'U2FsdGVkX1+e3OAa1GNma75zAoLu/XGMNNuio17ru04='],
] as const;

describe.each([
  ["the browser's own cipher", webcrypto.subtle],
  ['a page over plain http', undefined],
])('%s', (_, subtle) => {
  beforeEach(() => {
    Object.defineProperty(globalThis, 'crypto', { value: { subtle, getRandomValues }, configurable: true });
  });

  test.each(FROM_OPENSSL)('reads and writes "%s" as openssl does', async (text, cipherText) => {
    expect(await decipher(cipherText, 'test')).toBe(text);
    // The salt follows the eight bytes of the mark. Played back as the random numbers, it makes
    // encipher repeat the same text.
    const salt = Buffer.from(cipherText, 'base64').subarray(8, 16);
    getRandomValues.mockReturnValue(new Uint8Array(salt));
    expect(await encipher(text, 'test')).toBe(cipherText);
  });

  // Cut to 32 signs, the text holds 24 bytes: mark, salt and 8 more, which is no whole AES block
  // of 16.
  test.each([
    ['a wrong passphrase', FROM_OPENSSL[0][1], 'tset'],
    ['plain text', 'bm90IGEgY2lwaGVyIHRleHQgYXQgYWxsLCBpdCBpcyBwbGFpbiB0ZXh0', 'test'],
    ['text cut short', FROM_OPENSSL[0][1].slice(0, 32), 'test'],
  ])('refuses %s', async (_, cipherText, passphrase) => {
    await expect(decipher(cipherText, passphrase)).rejects.toBeDefined();
  });
});

test('digests texts of every length within a block, and beyond', () => {
  for (let length = 0; length < 140; length++) {
    // 'ë' takes two bytes in UTF-8, so 139 characters give 209 bytes, more than three blocks.
    const text = 'ë1'.repeat(length).slice(0, length);
    expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
  }
});
