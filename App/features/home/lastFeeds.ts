import { maybe, number, type Of, record, text, word } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { storage } from 'App/platform/storage';
import { type CountryCode, HomeFeed, PendingActions } from 'App/services/records';
import { LAST_FEEDS } from 'App/services/signInStore';

/** Raise it when home reads the feeds in another way: older copies are then dropped. */
const VERSION = 1;

/** What home showed last. Signing out removes it. */
const LastFeeds = record({
  /** Whose they are: a sign-in can end without a sign-out. */
  member: text,
  country: word<CountryCode>(),
  home: maybe(HomeFeed),
  pending: maybe(PendingActions),
});
export type LastFeeds = Of<typeof LastFeeds>;

const Copy = record({ version: number, feeds: LastFeeds });

export async function readLastFeeds(): Promise<LastFeeds | null> {
  const copy = await storedRecord(LAST_FEEDS, Copy);
  return copy?.version === VERSION ? copy.feeds : null;
}

export const keepFeeds = (feeds: LastFeeds) =>
  storage
    .set(LAST_FEEDS, JSON.stringify({ version: VERSION, feeds } satisfies Of<typeof Copy>))
    .catch((error) => console.warn('Home could not be kept', error));
