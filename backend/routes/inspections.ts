/*
 * Takes in the photos of a car at the start and end of a trip and lets the host accept or reject
 * them. The guest hands in an inspection, which waits as pending unless the booking needs no host,
 * in which case it is accepted at once. Answers apply to the newest inspection of the given type,
 * and only a pending one can change.
 */
import type { BookingInspection } from 'App/services/records';
import { type Booking, bookingAs, bookingRecord } from '../booking';
import { accept, handIn, newestOf, reject } from '../inspections';
import type { Member } from '../member';
import { refuse } from '../server/refusal';
import { type Call, found, member, type Route, shortText } from '../server/route';

type MemberCall = Call & { me: Member };

/** With a driver, or when the car is brought, nobody is there to agree. */
const isWithoutHost = ({ meta, deliveryAddress }: Booking) =>
  meta?.bookingAddon?.slug === 'with-driver' || Boolean(deliveryAddress);

/**
 * The record is built last, so it reflects the booking after any acceptance on the spot.
 */
function inspect(call: MemberCall, type: BookingInspection['type']) {
  const booking = bookingAs('guest', call);
  const inspection = handIn(call, booking, type);
  if (isWithoutHost(booking) && inspection.status === 'pending') accept(call.world, booking, inspection);
  return bookingRecord(booking);
}

/** Only a return has photos of one. */
function typeOf({ body }: MemberCall): BookingInspection['type'] {
  // Object() turns missing media into an empty object, so a body without media counts as a start.
  const { return: photos } = Object(body.media) as { return?: unknown };
  return photos ? 'end' : 'start';
}

/**
 * Here the guest accepts in place of the host. An inspection that is already accepted passes
 * without change, but a rejected one can't be skipped.
 */
function skip(call: MemberCall): void {
  const booking = bookingAs('guest', call);
  const inspection = found(newestOf(booking, call.body.type), 'Inspection');
  if (inspection.status === 'rejected') throw refuse(409, 'This inspection was answered already');
  if (inspection.status === 'pending') accept(call.world, booking, inspection);
}

function respond(call: MemberCall): void {
  const { type, status } = call.body;
  const reason = shortText(call.body, 'reason');
  const booking = bookingAs('host', call);
  // Looked up before the answer is checked, so a missing inspection is reported ahead of a bad
  // status or reason.
  const inspection = found(newestOf(booking, type), 'Inspection');
  if (status !== 'accepted' && status !== 'rejected') {
    throw refuse(422, 'Unknown answer', { errors: ['status'] });
  }
  if (status === 'rejected' && !reason.trim())
    throw refuse(422, 'The reason is missing', { errors: ['reason'] });
  // The same answer sent twice succeeds and changes nothing, so a repeated rejection keeps its
  // first reason. This must precede the pending check, which would refuse the repeat with 409.
  if (inspection.status === status) return;
  if (inspection.status !== 'pending') throw refuse(409, 'This inspection was answered already');
  if (status === 'accepted') accept(call.world, booking, inspection);
  else reject(booking, inspection, reason);
}

/** Guest and host look at the same photos. */
function read({ world, me, params }: MemberCall) {
  // Searching only the bookings in which the member is guest or host makes other inspections count
  // as not found.
  const mine = world.bookings.filter(({ guest, car }) => guest === me || car.host === me);
  const inspections = mine.flatMap(({ bookingInspection }) => bookingInspection);
  return found(
    inspections.find(({ id }) => String(id) === params.id),
    'Inspection',
  );
}

/**
 * Some routes append "-with-vosk/..." directly, so this must not end in a slash.
 */
const PATH = '/core/v1/booking/:id/inspection';

/** The car as it was handed over, and as it came back. */
export const inspectionRoutes: Route[] = [
  member('inspection', 'POST', PATH, (call) => inspect(call, typeOf(call))),
  member('inspectionWithAddon', 'POST', `${PATH}-with-vosk/start-inspection`, (call) =>
    inspect(call, 'start'),
  ),
  member('returnCarInspectionWithAddon', 'POST', `${PATH}-with-vosk/return-car`, (call) =>
    inspect(call, 'end'),
  ),
  member('skipInspectionApproval', 'POST', `${PATH}-with-vosk/skip-inspection`, skip),
  member('responseInspection', 'POST', `${PATH}-with-vosk/response-inspection`, respond),
  member('getBookingInspection', 'GET', '/core/v1/booking/inspection/:id', read),
];
