import { storage } from 'App/platform/storage';
import type { CountryCode, HomeFeed, PendingActions } from 'App/services/records';

/** What home showed last. Signing out removes it. */
export interface LastFeeds {
  /** Whose they are: a sign-in can end without a sign-out. */
  member: string;
  country: CountryCode;
  home: HomeFeed | null;
  pending: PendingActions | null;
}

const KEY = '@homeFeeds';

export async function readLastFeeds(): Promise<LastFeeds | null> {
  try {
    return JSON.parse((await storage.get(KEY)) ?? 'null');
  } catch {
    return null;
  }
}

export const keepFeeds = (feeds: LastFeeds) =>
  storage.set(KEY, JSON.stringify(feeds)).catch((error) => console.warn('Home could not be kept', error));
