import type { ReportDraft } from 'App/features/carDetails/sheets/report';
import type { Booking } from 'App/services/records';
import { useEffect, useRef } from 'react';
import { lateReport } from './lateReport';
import { type InspectionNotes, note } from './notes';
import { sendShots } from './photos';
import { textOf } from './submission';
import { useAddedNotes } from './useAdditions';

/** Of the later one of two inspections first: what only a report can still tell the host, until it has been `told`. */
export function useLateReport(booking: Booking): { draft: ReportDraft; told: () => void } | null {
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
  // Photos that arrive while the guest writes are for the next report.
  const first = useRef<InspectionNotes>(null);
  if (!notes) return null;
  first.current ??= notes;
  const reported = first.current;
  const told = () => {
    const sent = textOf(type, reported);
    first.current = null;
    void note(name, (known) => ({ sent, isHandedIn: textOf(type, known) === sent }));
  };
  return { draft: lateReport(reported), told };
}
