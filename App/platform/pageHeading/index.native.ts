import type { PageHeadingPort } from './types';

/** The systems read out a new page by themselves. */
const port: PageHeadingPort = { announcePage: () => {} };

export const { announcePage } = port;
