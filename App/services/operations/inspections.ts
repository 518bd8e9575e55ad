/*
 * Sends a booking's inspections and reads one back, naming the answers by type argument alone.
 * Such types are gone at run time, so no shape is handed to `core` to compare an answer with.
 */
import { type Clients, path } from '../clients';
import type { Booking, BookingInspection } from '../records';

type Id = string | number;
/**
 * Just `bookingId` is required; other fields pass as unknown, so the compiler does not catch a
 * misspelt one.
 */
type Inspection = { bookingId: Id; [field: string]: unknown };

interface HostDecision {
  /** The booking's id, not the inspection's. */
  bookingInspectionId: Id;
  type: BookingInspection['type'];
  status: BookingInspection['status'];
  reason?: string;
}

export const inspectionOperations = ({ core }: Clients) => ({
  inspection: (record: Inspection) =>
    core.post<Booking>(path`booking/${record.bookingId}/inspection`, record),
  inspectionWithAddon: (record: Inspection) =>
    core.post<Booking>(path`booking/${record.bookingId}/inspection-with-vosk/start-inspection`, record),
  returnCarInspectionWithAddon: (record: Inspection) =>
    core.post<Booking>(path`booking/${record.bookingId}/inspection-with-vosk/return-car`, record),
  skipInspectionApproval: ({ bookingId, type }: { bookingId: Id; type: BookingInspection['type'] }) =>
    core.post(path`booking/${bookingId}/inspection-with-vosk/skip-inspection`, { type }),
  // Here the same name does mean the inspection's own id, unlike in `HostDecision`.
  getBookingInspection: ({ bookingInspectionId }: { bookingInspectionId: Id }) =>
    core.get<BookingInspection>(path`booking/inspection/${bookingInspectionId}`),
  // The id fills the path and is left out of the body: 7 gives booking/7/ at the start, with the
  // decision's other fields sent.
  responseInspection: ({ bookingInspectionId, ...decision }: HostDecision) =>
    core.post(path`booking/${bookingInspectionId}/inspection-with-vosk/response-inspection`, decision),
});
