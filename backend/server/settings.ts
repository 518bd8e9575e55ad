type ReadSettings = () => Record<string, string>;

/** The app's build reads the same file, so that both sides agree on credentials and passphrase. */
const { readSettings } = require('../../scripts/settings') as { readSettings: ReadSettings };

const settings = readSettings();

export const setting = (key: 'CLIENT_ID' | 'CLIENT_SECRET' | 'HASH_KEY' | 'PAYMENT_REDIRECT_URL'): string =>
  process.env[key] ?? settings[key] ?? '';
