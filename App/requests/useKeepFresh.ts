import { appPhase, onAppPhase } from 'App/platform/appState';
import { onNetworkBack } from 'App/platform/network';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

/** As `every`, where another person may change what is shown: with the request itself, it shows within 10 s. */
export const SOON = 8_000;

type Read = () => unknown;

interface FreshnessOptions {
  /** Milliseconds from the end of one reading to the next, while page and app are in view. */
  every?: number | false;
  /** Reads in place of `read` at each visit of the page, the first one too. May show that it loads, or fails. */
  onVisit?: Read;
  /** Reads at each return to the app, although another page covers this one. */
  evenCovered?: boolean;
}

/**
 * Keeps what a page shows up to date: reads it again when the person comes back to the page or to the app, when the line
 * is back and, with `every`, again and again. One reading ends before the next begins. The person has not asked for any
 * of them, so `read` shows no spinner, and where it fails, the page stays as it is without a word. Returns a
 * function that reads it for any other reason.
 */
export function useKeepFresh(read: Read, options: FreshnessOptions = {}): () => void {
  const latest = useRef({ read, ...options });
  latest.current = { read, ...options };
  const [{ listen, visit, leave, planNext, readIfSeen }] = useState(() => createReader(() => latest.current));
  useEffect(listen, []);
  useFocusEffect(
    useCallback(() => {
      visit();
      return leave;
    }, [visit, leave]),
  );
  useEffect(planNext, [options.every]);
  return readIfSeen;
}

function createReader(latest: () => FreshnessOptions & { read: Read }) {
  let isInView = false;
  let wasVisited = false;
  let isReading = false;
  /** The answer on its way may be older than what the person has just changed on another page. */
  let isOutdated = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const planNext = () => {
    clearTimeout(timer);
    const { every } = latest();
    const isSeen = isInView && appPhase() === 'active';
    if (every && isSeen && !isReading) timer = setTimeout(readNow, every);
  };

  const readNow = async (read = latest().read) => {
    clearTimeout(timer);
    if (isReading) {
      isOutdated = true;
      return;
    }
    isReading = true;
    isOutdated = false;
    try {
      await read();
    } catch (error) {
      console.error('Could not be read again:', error);
    }
    isReading = false;
    if (isOutdated && isInView) void readNow();
    else planNext();
  };

  const readIfSeen = () => {
    if (appPhase() === 'active' && (isInView || latest().evenCovered)) void readNow();
  };
  return {
    planNext,
    readIfSeen,
    listen: () => {
      const ends = [
        onNetworkBack(readIfSeen),
        onAppPhase((phase) => (phase === 'active' ? readIfSeen() : clearTimeout(timer))),
      ];
      return () => {
        for (const end of ends) end();
      };
    },
    visit: () => {
      isInView = true;
      const { onVisit } = latest();
      if (onVisit) void readNow(onVisit);
      else if (wasVisited) void readNow();
      else planNext();
      wasVisited = true;
    },
    leave: () => {
      isInView = false;
      clearTimeout(timer);
    },
  };
}
