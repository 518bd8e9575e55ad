import { jobQueue } from 'App/base/jobQueue';
import type { Shape } from 'App/base/shape';
import { parseRecord } from 'App/base/storedRecord';
import { onStoredElsewhere } from 'App/platform/otherTabs';
import { forgetDeletedApp, secureStorage, storage } from 'App/platform/storage';
import { type LoginResult, TokenRecord, User } from './records';

const TOKEN = 'tokenObj';
const USER = 'userObj';
/** The wallet reads the same sign-in under these keys. */
const WALLET = { token: '@AUTH/TOKEN', user: '@USER/DATA' };
/** What home showed last. */
export const LAST_FEEDS = '@homeFeeds';
/** The request for a booking whose end the member has not heard of yet. */
export const OPEN_REQUEST = '@openBookingRequest';
/** What was marked and written in inspections. */
export const OPEN_INSPECTIONS = '@openInspections';
/** The back end's records of photos that are still needed. */
export const ARRIVED_PHOTOS = '@arrivedPhotos';
/** The name of the photo for which the camera is open, and since when. */
export const CAMERA_OPEN_FOR = '@cameraOpenFor';
/** What was written in windows and has not been sent. */
export const OPEN_DRAFTS = '@openDrafts';
/** All that is stored for the member: removed when the member signs out. */
const MEMBER_NOTES = [
  '@userConsents',
  LAST_FEEDS,
  OPEN_REQUEST,
  OPEN_INSPECTIONS,
  ARRIVED_PHOTOS,
  CAMERA_OPEN_FOR,
  OPEN_DRAFTS,
  '@activePaymentIntent',
];

/** Also removes the entries with these keys when the member signs out. */
export const addMemberNotes = (...keys: string[]) => void MEMBER_NOTES.push(...keys);

const removeNotes = () => Promise.all([storage, secureStorage].map((place) => place.remove(...MEMBER_NOTES)));

/** Holds the version of the stored state. As the first start writes it, an app without it has just been installed. */
export const STATE_VERSION = 'reducerVersion';

const queue = jobQueue();

/** Storage is slow on phones: without the queue, a sign-out right after a log-in would be undone by its late writes. */
const inOrder = <T>(job: () => Promise<T>): Promise<T | null> =>
  queue(job).catch(({ name }: Error) => {
    console.error('The stored sign-in could not be reached:', name);
    return null;
  });

void inOrder(() => forgetDeletedApp(STATE_VERSION, TOKEN, USER, WALLET.token, WALLET.user));

const read = <T>(shape: Shape<T>, key: string) =>
  inOrder(async () => parseRecord(await secureStorage.get(key), shape));

/** The sign-in on the device. Each change writes the token last, as other tabs act as soon as they hear of it. */
export const signInStore = {
  token: () => read(TokenRecord, TOKEN),
  user: () => read(User, USER),
  write: ({ token, user }: LoginResult) =>
    inOrder(async () => {
      await secureStorage.set(USER, JSON.stringify(user));
      await secureStorage.set(WALLET.user, JSON.stringify(user));
      await secureStorage.set(WALLET.token, JSON.stringify(token));
      await secureStorage.set(TOKEN, JSON.stringify(token));
    }),
  /** Leaves the member's record, by which the next log-in tells whether the same member has come back. */
  removeToken: () => inOrder(() => secureStorage.remove(WALLET.user, WALLET.token, TOKEN)),
  removeNotes: () => inOrder(removeNotes),
  removeAll: () =>
    inOrder(async () => {
      await secureStorage.remove(USER, WALLET.user, WALLET.token, TOKEN);
      await removeNotes();
    }),
};

interface Elsewhere {
  /** Another tab has signed out, or somebody else in. */
  memberGone: () => void;
  /** The same member has a new token or, with null, has to log in again. */
  tokenChanged: (token: TokenRecord | null) => void;
}

export function followOtherTabs({ memberGone, tokenChanged }: Elsewhere): void {
  onStoredElsewhere(({ key, value, before }) => {
    const former = key === USER && parseRecord(before, User);
    if (former && former.uuid !== parseRecord(value, User)?.uuid) memberGone();
    if (key === TOKEN) tokenChanged(parseRecord(value, TokenRecord));
  });
}
