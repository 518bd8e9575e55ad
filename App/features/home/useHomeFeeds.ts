import { maybe, number, type Of, record, text, word } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { useCountry } from 'App/context/country';
import { getUserLocation } from 'App/context/location';
import { storage } from 'App/platform/storage';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { type CountryCode, HomeFeed, PendingActions, type Position } from 'App/services/records';
import { presentPerson } from 'App/services/session';
import { LAST_FEEDS } from 'App/services/signInStore';
import { useAppSelector } from 'App/state';
import { useEffect, useRef, useState } from 'react';

/** Raise this number when home needs other data from the feeds: stored copies with a lower one are then ignored. */
const COPY_VERSION = 1;

/** The feeds that home showed last, stored on the device until the member signs out. */
const LastFeeds = record({
  /** Uuid. Where a sign-in ended without a sign-out, the feeds may belong to somebody else. */
  member: text,
  country: word<CountryCode>(),
  home: maybe(HomeFeed),
  pending: maybe(PendingActions),
});
type LastFeeds = Of<typeof LastFeeds>;

const Copy = record({ version: number, feeds: LastFeeds });

async function readLastFeeds(): Promise<LastFeeds | null> {
  const copy = await storedRecord(LAST_FEEDS, Copy);
  return copy?.version === COPY_VERSION ? copy.feeds : null;
}

const storeFeeds = (feeds: LastFeeds) =>
  storage
    .set(LAST_FEEDS, JSON.stringify({ version: COPY_VERSION, feeds } satisfies Of<typeof Copy>))
    .catch((error) => console.warn('The feeds of home could not be stored', error));

async function forgetFeedsOf(member: string): Promise<void> {
  if ((await readLastFeeds())?.member === member) await storage.remove(LAST_FEEDS);
}

/** Loads the cars and the pending actions of home. Until they are there, or if that fails, home shows the stored ones. */
export function useHomeFeeds() {
  const { code } = useCountry();
  // Until the app knows the member's country, requests name the last one.
  const country = code ?? api.countryCode();
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const [last, setLast] = useState<LastFeeds | null>(null);
  const positionSoon = usePositionSoon(() => home.load());
  const home = useLoaded(async () => api.home(await positionSoon()), country);
  const pending = useLoaded(() => api.pendingActions(), country);

  const reload = () => {
    home.load();
    pending.load();
  };
  useKeepFresh(() => Promise.all([home.refresh(), pending.refresh()]), { evenCovered: true });

  useEffect(() => {
    readLastFeeds().then(setLast);
  }, []);
  useEffect(() => {
    if (!member || !home.data) return;
    storeFeeds({ member, country, home: home.data, pending: pending.data ?? undefined });
  }, [member, home.data, pending.data]);
  // Another tab may have signed the member out, and removed the feeds, a moment before this one stored them again.
  useEffect(() => {
    const isPresent = presentPerson();
    return () => {
      if (member && !isPresent()) void forgetFeedsOf(member);
    };
  }, [member]);

  const stored = last?.member === member && last?.country === country ? last : null;
  return {
    country,
    feed: home.data ?? stored?.home ?? null,
    pending: pending.data ?? stored?.pending ?? null,
    isFailed: home.isFailed || home.refusal !== null,
    reload,
  };
}

const LONGEST_WAIT = 1500;

const after = (milliseconds: number) =>
  new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds));

/**
 * Finds the member's position for a request that can't wait for long: the device may need minutes, or the member may not
 * answer whether the app may read it. After 1.5 seconds the last known position serves. If there is none,
 * `onFirstPosition` is called once the first one is found.
 */
function usePositionSoon(onFirstPosition: () => void) {
  const saved = useAppSelector(({ location }) => location.location);
  const last = useRef(saved);

  return async (): Promise<Position | null> => {
    const search = getUserLocation().catch(() => null);
    const found = await Promise.race([search, after(LONGEST_WAIT)]);
    if (found !== undefined) {
      last.current = found ?? last.current;
      return found;
    }
    search.then((late) => {
      const isFirst = late !== null && last.current === null;
      last.current = late ?? last.current;
      if (isFirst) onFirstPosition();
    });
    return last.current;
  };
}
