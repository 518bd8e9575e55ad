import type { HuaweiLocationError } from './types';

/** The error's number when the app may not know the position. */
export const NO_PERMISSION = 10803;

/** An error as Huawei's kit gives it, with the number in the message, too. */
export const locationError = (code: number): HuaweiLocationError =>
  Object.assign(new Error(JSON.stringify({ errorCode: code })), { code });
