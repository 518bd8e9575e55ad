import { type Aes, saltedCipher } from './salted';

type Work = keyof Aes;

/** The browser's own cipher is there already and fast. */
async function run(work: Work, ...[key, iv, bytes]: Parameters<Aes[Work]>): Promise<Uint8Array> {
  const { subtle } = globalThis.crypto;
  if (!subtle) return (await import('./packagedAes')).packagedAes[work](key, iv, bytes);
  const imported = await subtle.importKey('raw', key, 'AES-CBC', false, [work]);
  return new Uint8Array(await subtle[work]({ name: 'AES-CBC', iv }, imported, bytes));
}

export const { encipher, decipher, md5 } = saltedCipher({
  encrypt: (...given) => run('encrypt', ...given),
  decrypt: (...given) => run('decrypt', ...given),
});
