import { appPhase, onAppPhase } from 'App/platform/appState';
import { onNetworkBack } from 'App/platform/network';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

/** Milliseconds. The `every` for what another person may change at any moment: the change then shows within 10 s. */
export const POLL_INTERVAL = 8_000;

type Read = () => unknown;

interface FreshnessOptions {
  /** Milliseconds from the end of one reading to the next, while page and app are in view. */
  every?: number | false;
  /** Called in place of `read` when the page is opened or returned to. It may show a spinner or a failure. */
  onVisit?: Read;
  /** Reads at each return to the app, even if another page covers this one. */
  evenCovered?: boolean;
}

/**
 * Keeps what a page shows up to date: reads it again when the person comes back to the page or to the app, when the
 * connection is back and, with `every`, again and again, one reading after the other. Nobody has asked for these
 * readings: `read` must show no spinner, and where it fails, the page stays as it is. Answers with a function that
 * reads again at once, if the page is in view.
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
  /** Another reading was asked for during this one: the person may have changed something since it began. */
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
