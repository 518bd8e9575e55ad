import type { BookingInspection } from 'App/services/records';

/** A rejected inspection is done again, and both stay in the list. */
export const standingInspection = (
  inspections: readonly BookingInspection[],
  type: BookingInspection['type'],
) =>
  inspections.find(
    (inspection) =>
      inspection.type === type && (inspection.status === 'pending' || inspection.status === 'accepted'),
  );
