import type { AppConfigPort } from './types';

/** The build writes the configuration in here. `expo-constants` would read the same, but bring two more packages along. */
const written = process.env.APP_MANIFEST;

const port: AppConfigPort = { appConfig: written ? JSON.parse(written) : null };

export const { appConfig } = port;
