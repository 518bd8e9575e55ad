/*
 * Sends inspections of a booked car and the answers to them, and reads one back, through `core`.
 * Submitting calls read `ChangedBooking`; skipping and responding give no typed content.
 */
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import { BookingInspection, ChangedBooking, type Id, type InspectionSubmission } from '../records';

/**
 * `type` and `status` borrow their values from `BookingInspection`, so a change to that record
 * changes what may be sent here.
 */
interface HostDecision {
  bookingId: Id;
  type: BookingInspection['type'];
  status: BookingInspection['status'];
  reason?: string;
}

export const inspectionOperations = ({ core }: Clients) => ({
  inspection: (record: InspectionSubmission) =>
    core.post(ChangedBooking, path`booking/${record.bookingId}/inspection`, record),
  inspectionWithAddon: (record: InspectionSubmission) =>
    core.post(
      ChangedBooking,
      path`booking/${record.bookingId}/inspection-with-vosk/start-inspection`,
      record,
    ),
  returnCarInspectionWithAddon: (record: InspectionSubmission) =>
    core.post(ChangedBooking, path`booking/${record.bookingId}/inspection-with-vosk/return-car`, record),
  skipInspectionApproval: ({ bookingId, type }: { bookingId: Id; type: BookingInspection['type'] }) =>
    core.post(unread, path`booking/${bookingId}/inspection-with-vosk/skip-inspection`, { type }),
  // Goes by the inspection's own id, where the other calls go by the booking's.
  getBookingInspection: ({ bookingInspectionId }: { bookingInspectionId: Id }) =>
    core.get(BookingInspection, path`booking/inspection/${bookingInspectionId}`),
  // `bookingId` is taken out first: for booking 7 the path gets the 7, and the body holds just the
  // decision's other fields.
  responseInspection: ({ bookingId, ...decision }: HostDecision) =>
    core.post(unread, path`booking/${bookingId}/inspection-with-vosk/response-inspection`, decision),
});
