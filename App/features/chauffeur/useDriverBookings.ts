import { useT } from 'App/base/translations/Translator';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { api } from 'App/services/api';
import type { WheelMateBooking } from 'App/services/records/chauffeur';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';
import { isActive } from './tripRules';

const PAGE_SIZE = 10;
/** Milliseconds. A driver is assigned while the member waits. */
const REFRESH_EVERY = 20_000;

export type ListedStatus = 'accepted' | 'cancelled';

interface Pages {
  rows: readonly WheelMateBooking[];
  /** The page to be asked for next; null after the last one. */
  next: number | null;
}

/** Adds a page to the list. A booking that is listed already is replaced, not shown twice. */
export function addPage({ rows }: Pages, page: number, found: readonly WheelMateBooking[]): Pages {
  const before = page === 1 ? [] : rows.filter(({ id }) => !found.some((row) => row.id === id));
  return { rows: [...before, ...found], next: found.length === PAGE_SIZE ? page + 1 : null };
}

/** What the list shows: the booking under way above the others; those of the past with the latest first. */
export function arrangeBookings(rows: readonly WheelMateBooking[], status: ListedStatus, now = Date.now()) {
  if (status === 'cancelled') {
    const latestFirst = (a: WheelMateBooking, b: WheelMateBooking) =>
      Date.parse(b.bookingStartAt) - Date.parse(a.bookingStartAt);
    return { active: undefined, others: [...rows].sort(latestFirst) };
  }
  const [active] = rows.filter((row) => isActive(row, now));
  return { active, others: rows.filter((row) => !isActive(row, now)) };
}

/** The member's bookings of drivers in one status, loaded page by page. */
export function useDriverBookings(status: ListedStatus) {
  const t = useT();
  const [pages, setPages] = useState<Pages>({ rows: [], next: 1 });
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const isAsking = useRef(false);

  const load = async () => {
    const { next } = pages;
    if (isAsking.current || next === null) return;
    isAsking.current = true;
    setState('loading');
    const answer = await api.getWMBooking(next, PAGE_SIZE, status);
    isAsking.current = false;
    setState(answer.ok ? 'loaded' : 'failed');
    if (answer.ok) setPages((now) => addPage(now, next, answer.data.rows));
    else showFlashMessage(answer.data?.message || t('network_error'), 'danger');
  };
  useEffect(() => {
    void load();
  }, []);

  /** Not once there are more pages: rows would move while the member scrolls. */
  const refresh = async () => {
    if (isAsking.current || state === 'loading' || pages.rows.length > PAGE_SIZE) return;
    const answer = await api.getWMBooking(1, PAGE_SIZE, status);
    if (!answer.ok) return;
    // If a further page has failed, the button to try again stays.
    if (pages.rows.length === 0) setState('loaded');
    setPages((now) => (now.rows.length > PAGE_SIZE ? now : addPage(now, 1, answer.data.rows)));
  };
  useKeepFresh(refresh, { every: status === 'accepted' && REFRESH_EVERY });

  return {
    ...arrangeBookings(pages.rows, status),
    hasMore: pages.next !== null,
    isLoading: state === 'loading',
    isFailed: state === 'failed',
    load: () => void load(),
    /** At the end of the list. After a failure, a button asks again. */
    loadMore: () => {
      if (state === 'loaded') void load();
    },
  };
}

/** The booking as the service has it now: a driver is assigned, or the trip ends, while the member looks at it. */
export function useFreshBooking(opened: WheelMateBooking): WheelMateBooking {
  const [booking, setBooking] = useState(opened);
  const refresh = async () => {
    for (const status of ['accepted', 'cancelled'] as const) {
      const answer = await api.getWMBooking(1, PAGE_SIZE, status);
      if (!answer.ok) return;
      const found = answer.data.rows.find(({ id }) => id === opened.id);
      if (found) return setBooking(found);
    }
  };
  useKeepFresh(refresh, { every: booking.status === 'accepted' && REFRESH_EVERY });
  return booking;
}
