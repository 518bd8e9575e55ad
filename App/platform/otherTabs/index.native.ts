/*
 * Does nothing about other tabs: no change is ever reported, and a job runs at once without a
 * lock.
 */
import type { OtherTabsPort } from './types';

const port: OtherTabsPort = {
  onStoredElsewhere: () => () => {},
  oneTabAtATime: (_, job) => job(),
};

export const { onStoredElsewhere, oneTabAtATime } = port;
