/*
 * Covers a booking from the availability check through request, status and payment to
 * cancellation, refund and review, all on the core client. Ids go through `path`, so an unusable
 * one is answered as 404 and nothing is sent. Where a form carries the id, the whole form is also
 * the body.
 */
import { list, number, table } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  AddOnPolicy,
  AddonSetting,
  type AvailabilityCheck,
  Booking,
  BookingProgress,
  type BookingRequest,
  type Id,
  InsurancePackage,
  inData,
  PaymentIntent,
  Quote,
  type Report,
  RequestedBooking,
} from '../records';

/**
 * Shared by cancelling and by choosing the refund. The id stands in the path and, as the object is
 * sent whole, in the body too.
 */
interface Ending {
  id: Id;
  reason?: string | null;
  refundToWallet?: boolean;
}

export const bookingOperations = ({ core }: Clients) => ({
  checkAvailability: (wish: AvailabilityCheck) => core.post(Quote, 'booking/check-availability', wish),
  bookingRequest: (request: BookingRequest) => core.post(RequestedBooking, 'booking/request', request),
  getBookingStatus: (id: Id) => core.get(BookingProgress, path`booking/${id}/status`),
  getBooking: (id: Id) => core.get(Booking, path`booking/${id}`),
  getRent: () => core.get(list(Booking), 'booking/my-requests'),
  getRentHistory: () => core.get(list(Booking), 'booking/history'),
  cancelBooking: (ending: Ending) => core.post(unread, path`booking/${ending.id}/cancel`, ending),
  refundBooking: (ending: Ending) => core.post(unread, path`booking/${ending.id}/set-refund-mode`, ending),
  reportBooking: (report: Report & { id: Id }) =>
    core.post(unread, path`booking/${report.id}/report`, report),
  rentReview: (review: { bookingId: Id; rating: number; review?: string }) =>
    core.post(unread, path`booking/${review.bookingId}/review`, review),
  // A POST without a body, although the caller gets the payment intent back as from a read.
  getPaymentIntent: (uuid: string) => core.post(PaymentIntent, path`payment/intent/${uuid}/check-status`),
  getAddonsSetting: () => core.get(list(AddonSetting), 'booking/addonsSetting'),
  // The service knows the slug as `slug`, so `policySlug` is renamed; both values travel as the
  // query.
  getAddonPolicy: ({ policySlug, geofenceId }: { policySlug: string; geofenceId: Id }) =>
    core.get(AddOnPolicy, 'manage/addons/price', { slug: policySlug, geofenceId }),
  getSCDWPackages: () => core.get(inData(list(InsurancePackage)), 'manage/addons/indo-insurance-package'),
  /** How many of each kind, such as "pendingRefundCount". */
  getBadgeCount: () => core.get(table(number), 'booking/count'),
  addPromoWithReference: (earned: { type: 'insurance-survey'; reference: Id }) =>
    core.post(unread, 'promo/reference', earned),
});
