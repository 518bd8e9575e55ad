import type { BookingInspection } from 'App/services/records';
import { DAY } from 'backend/base/clock';
import { found, refuse, shortText } from 'backend/base/refusal';
import { type MemberCall, member } from 'backend/person/signIns';
import { type Booking, bookingAs, bookingRecord, bookings } from 'backend/rentals/bookings';
import { acceptInspection, handIn, newestOf, rejectInspection } from './inspections';

/** When a driver comes with the car, or the car is delivered, its host is not there to look at the inspection. */
const isWithoutHost = ({ meta, deliveryAddress }: Booking) =>
  meta?.bookingAddon?.slug === 'with-driver' || Boolean(deliveryAddress);

function inspect(call: MemberCall, type: BookingInspection['type']) {
  const booking = bookingAs('guest', call);
  const inspection = handIn(call, booking, type);
  const accept = () => {
    // The guest may have handed in another one since.
    const isOpen = newestOf(booking, type) === inspection && inspection.status === 'pending';
    if (isOpen) acceptInspection(call.world, booking, inspection);
  };
  if (isWithoutHost(booking)) accept();
  // A host who doesn't answer within a day has agreed: the trip goes on or, after the return, ends and is paid.
  else call.world.later(DAY, accept);
  return bookingRecord(booking);
}

/** The app says by the kind of its photos whether this is a pick-up or a return. */
function typeOf({ body }: MemberCall): BookingInspection['type'] {
  const { return: photos } = Object(body.media) as { return?: unknown };
  return photos ? 'end' : 'start';
}

function skipHost(call: MemberCall): void {
  const booking = bookingAs('guest', call);
  const inspection = found(newestOf(booking, call.body.type), 'Inspection');
  if (inspection.status === 'rejected') throw refuse(409, 'This inspection was answered already');
  if (inspection.status === 'pending') acceptInspection(call.world, booking, inspection);
}

function answerInspection(call: MemberCall): void {
  const { type, status } = call.body;
  const reason = shortText(call.body, 'reason');
  const booking = bookingAs('host', call);
  const inspection = found(newestOf(booking, type), 'Inspection');
  if (status !== 'accepted' && status !== 'rejected') {
    throw refuse(422, 'Unknown answer', { errors: ['status'] });
  }
  if (status === 'rejected' && !reason.trim())
    throw refuse(422, 'The reason is missing', { errors: ['reason'] });
  if (inspection.status === status) return;
  if (inspection.status !== 'pending') throw refuse(409, 'This inspection was answered already');
  if (status === 'accepted') acceptInspection(call.world, booking, inspection);
  else rejectInspection(booking, inspection, reason);
}

/** For the guest and the host of the booking. */
function readInspection({ world, me, params }: MemberCall) {
  const mine = bookings(world).filter(({ guest, car }) => guest === me || car.host === me);
  const inspections = mine.flatMap(({ bookingInspection }) => bookingInspection);
  return found(
    inspections.find(({ id }) => String(id) === params.id),
    'Inspection',
  );
}

const PATH = '/core/v1/booking/:id/inspection';

export const inspectionRoutes = [
  member('inspection', 'POST', PATH, (call) => inspect(call, typeOf(call))),
  member('inspectionWithAddon', 'POST', `${PATH}-with-vosk/start-inspection`, (call) =>
    inspect(call, 'start'),
  ),
  member('returnCarInspectionWithAddon', 'POST', `${PATH}-with-vosk/return-car`, (call) =>
    inspect(call, 'end'),
  ),
  member('skipInspectionApproval', 'POST', `${PATH}-with-vosk/skip-inspection`, skipHost),
  member('responseInspection', 'POST', `${PATH}-with-vosk/response-inspection`, answerInspection),
  member('getBookingInspection', 'GET', '/core/v1/booking/inspection/:id', readInspection),
];
