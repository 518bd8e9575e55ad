import type { FontsPort } from './types';

/** The faces are part of the installed app. */
const port: FontsPort = { loadFonts: async () => undefined };

export const { loadFonts } = port;
