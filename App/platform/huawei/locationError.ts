import type { HuaweiLocationError } from './types';

/** The app may not know the position. */
export const NO_PERMISSION = 10803;

/** Huawei's kit gives its number twice: in the message too. */
export const locationError = (code: number): HuaweiLocationError =>
  Object.assign(new Error(JSON.stringify({ errorCode: code })), { code });
