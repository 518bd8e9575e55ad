import type { TapsPort } from './types';

const port: TapsPort = {
  /** Windows and screens of a phone take no touches while they come and go. */
  endDoubleTap: () => {},
};

export const { endDoubleTap } = port;
