import { type Aes, saltedCipher } from './salted';

type Task = keyof Aes;

/** Uses the browser's own cipher, where there is one: it is fast, and no code has to be loaded. */
async function run(task: Task, ...[key, iv, bytes]: Parameters<Aes[Task]>): Promise<Uint8Array> {
  const { subtle } = globalThis.crypto;
  if (!subtle) return (await import('./packagedAes')).packagedAes[task](key, iv, bytes);
  const imported = await subtle.importKey('raw', key, 'AES-CBC', false, [task]);
  return new Uint8Array(await subtle[task]({ name: 'AES-CBC', iv }, imported, bytes));
}

export const { encipher, decipher, md5 } = saltedCipher(
  {
    encrypt: (...given) => run('encrypt', ...given),
    decrypt: (...given) => run('decrypt', ...given),
  },
  (count) => crypto.getRandomValues(new Uint8Array(count)),
);
