import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto';

const MARK = Buffer.from('Salted__');

/** As `openssl enc -aes-256-cbc -md md5` derives them. */
function keyAndIv(passphrase: string, salt: Buffer) {
  const blocks: Buffer[] = [];
  for (let last = Buffer.alloc(0); blocks.length < 3; blocks.push(last)) {
    last = createHash('md5')
      .update(Buffer.concat([last, Buffer.from(passphrase), salt]))
      .digest();
  }
  const derived = Buffer.concat(blocks);
  return [derived.subarray(0, 32), derived.subarray(32)] as const;
}

export function encipher(text: string, passphrase: string): string {
  const salt = randomBytes(8);
  const cipher = createCipheriv('aes-256-cbc', ...keyAndIv(passphrase, salt));
  return Buffer.concat([MARK, salt, cipher.update(text, 'utf8'), cipher.final()]).toString('base64');
}

/** Throws when the passphrase is another one. */
export function decipher(cipherText: string, passphrase: string): string {
  const bytes = Buffer.from(cipherText, 'base64');
  const salt = bytes.subarray(MARK.length, 16);
  const opener = createDecipheriv('aes-256-cbc', ...keyAndIv(passphrase, salt));
  return Buffer.concat([opener.update(bytes.subarray(16)), opener.final()]).toString('utf8');
}
