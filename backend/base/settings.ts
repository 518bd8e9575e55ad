type ReadSettings = () => Record<string, string>;

/** The same settings as in the app's build: credentials and passphrase have to be equal on both sides. */
const { readSettings } = require('../../scripts/settings') as { readSettings: ReadSettings };

const settings = readSettings();

export const setting = (key: 'CLIENT_ID' | 'CLIENT_SECRET' | 'HASH_KEY' | 'PAYMENT_REDIRECT_URL'): string =>
  process.env[key] ?? settings[key] ?? '';
