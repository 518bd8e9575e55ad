export interface CipherPort {
  /** AES-256-CBC in OpenSSL's salted layout (`openssl enc -aes-256-cbc -md md5 -a -A`). */
  encipher(text: string, passphrase: string): Promise<string>;
  /** Rejects when the passphrase is wrong or the text is no cipher text. */
  decipher(cipherText: string, passphrase: string): Promise<string>;
  /** Lower-case hexadecimal. */
  md5(text: string): string;
}
