import { decipher, encipher, md5 } from './index';
import { randomBytes } from './randomBytes';

jest.mock('./randomBytes', () => ({ randomBytes: jest.fn() }));

/** Made with `openssl enc -aes-256-cbc -md md5 -a -A -pass pass:test`. */
const FROM_OPENSSL = [
  ['{"lat":3.139}', 'U2FsdGVkX18BAgMEBQYHCC915NzgaaOBuzXWTPnQH2Y='],
  ['Citroën 🚗', 'U2FsdGVkX1/2X4vff+hhuz/nAa+Cfk6XWU4j9UV/+io='],
  ['', 'U2FsdGVkX1+e3OAa1GNma75zAoLu/XGMNNuio17ru04='],
] as const;

test.each(FROM_OPENSSL)('reads and writes "%s" as openssl does', (text, cipherText) => {
  expect(decipher(cipherText, 'test')).toBe(text);
  jest.mocked(randomBytes).mockReturnValue(new Uint8Array(Buffer.from(cipherText, 'base64').subarray(8, 16)));
  expect(encipher(text, 'test')).toBe(cipherText);
});

test.each([
  ['a wrong passphrase', FROM_OPENSSL[0][1], 'tset'],
  ['plain text', 'bm90IGEgY2lwaGVyIHRleHQgYXQgYWxsLCBpdCBpcyBwbGFpbiB0ZXh0', 'test'],
  ['text cut short', FROM_OPENSSL[0][1].slice(0, 32), 'test'],
])('refuses %s', (_, cipherText, passphrase) => {
  expect(() => decipher(cipherText, passphrase)).toThrow();
});

test('digests UTF-8', () => {
  expect(md5('Citroën')).toBe('87bb2b05d2e749f28f7c618dc2ac2579');
});
