import { flag, maybe, type Of, record, text } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { storage } from 'App/platform/storage';
import { OPEN_REQUEST } from 'App/services/signInStore';

/** What tells one wish for a booking from another: a car, for a time. */
const Wish = record({ listingUUID: text, requestStartAt: text, requestEndAt: text });
export type Wish = Of<typeof Wish>;

/** `isPaidLater`: its guest still has to pay, on a provider's page or at a bank. */
const StoredWish = record({
  listingUUID: text,
  requestStartAt: text,
  requestEndAt: text,
  isPaidLater: maybe(flag),
});

/** A device that can't store it still books. */
const tried = <T>(job: Promise<T>) =>
  job.catch((error) => console.error('The open request could not be noted:', error));

/** The latest request for a booking of which the guest has not heard yet what became of it. */
export const OpenRequest = {
  get: () => storedRecord(OPEN_REQUEST, StoredWish),
  /** Whether an earlier request for the same may have arrived. */
  has: async (wish: Wish): Promise<boolean> => {
    const open = await tried(storedRecord(OPEN_REQUEST, Wish));
    return (
      open?.listingUUID === wish.listingUUID &&
      open.requestStartAt === wish.requestStartAt &&
      open.requestEndAt === wish.requestEndAt
    );
  },
  set: ({ listingUUID, requestStartAt, requestEndAt }: Wish, isPaidLater = false) =>
    tried(
      storage.set(OPEN_REQUEST, JSON.stringify({ listingUUID, requestStartAt, requestEndAt, isPaidLater })),
    ),
  remove: () => tried(storage.remove(OPEN_REQUEST)),
};
