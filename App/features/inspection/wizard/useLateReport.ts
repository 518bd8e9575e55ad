import type { Draft } from 'App/services/drafts';
import type { Booking } from 'App/services/records';
import { useEffect } from 'react';
import { lateReport } from './lateReport';
import { note } from './notes';
import { sendShots } from './photos';
import { textOf } from './submission';
import { useAddedNotes } from './useAdditions';

interface LateReport {
  subject: string;
  draft: Draft;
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
  useEffect(() => {
    if (isLate) void sendShots(name);
  }, [isLate, name]);
  if (!notes) return null;
  return {
    subject: name,
    draft: lateReport(type, notes),
    // What has arrived since the guest began to write is for the next report.
    told: ({ about: sent }) =>
      void note(name, (known) => ({ sent, isHandedIn: textOf(type, known) === sent })),
  };
}
