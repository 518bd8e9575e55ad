import { flag, maybe, type Of, record, text } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { storage } from 'App/platform/storage';
import { OPEN_REQUEST } from 'App/services/signInStore';

const trip = { listingUUID: text, requestStartAt: text, requestEndAt: text };

/** A car and a period: what tells one request for a booking from another. */
const Trip = record(trip);
export type Trip = Of<typeof Trip>;

/** `isPaidLater`: the guest pays after booking, on a provider's page or at a bank. */
const StoredRequest = record({ ...trip, isPaidLater: maybe(flag) });

/** A request that can't be stored on the device is sent all the same. */
const logFailure = <T>(job: Promise<T>) =>
  job.catch((error) => console.error('The open request could not be noted:', error));

/**
 * The latest request for a booking whose outcome the guest does not know yet: no answer has come, or the app was closed
 * before.
 */
export const OpenRequest = {
  get: () => storedRecord(OPEN_REQUEST, StoredRequest),
  /** Whether the open request is for this trip. */
  has: async ({ listingUUID, requestStartAt, requestEndAt }: Trip): Promise<boolean> => {
    const open = await logFailure(storedRecord(OPEN_REQUEST, Trip));
    return (
      open?.listingUUID === listingUUID &&
      open.requestStartAt === requestStartAt &&
      open.requestEndAt === requestEndAt
    );
  },
  set: ({ listingUUID, requestStartAt, requestEndAt }: Trip, isPaidLater = false) =>
    logFailure(
      storage.set(OPEN_REQUEST, JSON.stringify({ listingUUID, requestStartAt, requestEndAt, isPaidLater })),
    ),
  remove: () => logFailure(storage.remove(OPEN_REQUEST)),
};
