import { awaitsHost } from 'App/domain/inspection/awaitsHost';
import { ADDITIONS, type Additions } from 'App/domain/inspection/useAdditions';
import type { Booking } from 'App/services/records';

type Trip = Pick<Booking, 'status' | 'reason' | 'bookingStartAt' | 'bookingEndAt'>;

const stageOf = ({ bookingStartAt, bookingEndAt }: Trip) => {
  if (bookingEndAt) return 'ended';
  return bookingStartAt ? 'driving' : 'before';
};

const NOTES = {
  before: 'booking_inspection_notes',
  driving: 'inspect_before_return',
  ended: undefined,
} as const;

/** What the guest is told about the inspections: a translation key, which may quote the `reason` of the host's no. */
export function inspectionNote(trip: Trip, additions?: Additions) {
  if (additions === 'open') return ADDITIONS.open;
  if (trip.reason) return 'inspection_reject_reason';
  if (additions) return ADDITIONS[additions];
  return awaitsHost(trip) ? 'inspection_awaits_host' : NOTES[stageOf(trip)];
}

const STEPS = {
  before: { title: 'start_driving_btn', opens: 'CarInspectionScreen' },
  driving: { title: 'return_car_btn', opens: 'CarInspectionReturnScreen', isReturn: true },
  ended: undefined,
} as const;

/** The guest's next inspection, unless the host has to look at the last one first, with all that belongs to it. */
export function nextInspection(trip: Trip, hasAdditions = false) {
  const isWaiting = awaitsHost(trip);
  if (isWaiting && !hasAdditions) return undefined;
  const stage = stageOf(trip);
  if (!trip.reason && !isWaiting) return STEPS[stage];
  const { opens } = stage === 'driving' ? STEPS.driving : STEPS.before;
  return { title: 'inspect_car_btn', opens } as const;
}
