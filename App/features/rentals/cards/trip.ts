import { awaitsHost } from 'App/domain/inspection/inspections';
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

/** What the guest is told about the inspections: a translation key, which may quote the `reason` of a rejection. */
export function inspectionNote(trip: Trip) {
  if (trip.reason) return 'inspection_reject_reason';
  return awaitsHost(trip) ? 'inspection_awaits_host' : NOTES[stageOf(trip)];
}

const STEPS = {
  before: { title: 'start_driving_btn', opens: 'CarInspectionScreen' },
  driving: { title: 'return_car_btn', opens: 'CarInspectionReturnScreen', isReturn: true },
  ended: undefined,
} as const;

/** The guest's next inspection, with its button. None while the host has to look at the last one. */
export function nextInspection(trip: Trip) {
  if (awaitsHost(trip)) return undefined;
  const stage = stageOf(trip);
  if (!trip.reason) return STEPS[stage];
  const { opens } = stage === 'driving' ? STEPS.driving : STEPS.before;
  return { title: 'inspect_car_btn', opens } as const;
}
