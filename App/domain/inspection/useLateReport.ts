import { onNetworkBack } from 'App/platform/network';
import type { Draft } from 'App/requests/drafts';
import type { Booking } from 'App/services/records';
import { useUnsent } from 'App/services/unsentPhotos';
import { useEffect } from 'react';
import { lateReport } from './lateReport';
import { note } from './notes';
import { placeOf, refusedShot, removeShot, sendShots } from './photos';
import { useAddedNotes } from './useAdditions';

interface LateReport {
  subject: string;
  draft: Draft;
  hasNews: boolean;
  /** Photos that have not arrived: they are for the report too. */
  waiting: number;
  isSending: boolean;
  /** One of them that the service does not take. */
  refused: ReturnType<typeof refusedShot>;
  remove: (name: string) => void;
  told: (draft: Draft) => void;
}

/** Of the later one of two inspections first: what only a report can still tell the host, until it has been `told`. */
export function useLateReport(booking: Booking): LateReport | null {
  const atStart = useAddedNotes(booking, 'start');
  const atEnd = useAddedNotes(booking, 'end');
  const late = { start: booking.bookingStartAt && atStart, end: booking.bookingEndAt && atEnd };
  const type = late.end ? 'end' : 'start';
  const notes = late[type] || null;
  const name = `${booking.id}/${type}`;
  const isLate = notes !== null;
  const waiting = Object.values(useUnsent(placeOf(name)));
  useEffect(() => {
    if (!isLate) return;
    void sendShots(name);
    return onNetworkBack(() => void sendShots(name));
  }, [isLate, name]);
  if (!notes) return null;
  const draft = lateReport(type, notes);
  return {
    subject: name,
    draft,
    hasNews: draft.words !== '',
    waiting: waiting.length,
    isSending: waiting.some((photo) => photo?.isSending),
    refused: refusedShot(name),
    remove: (shot) => removeShot(name, shot),
    // What has arrived since the guest began to write, or still waits, is for the next report.
    told: ({ about: sent = '' }) => void note(name, () => ({ sent })),
  };
}
