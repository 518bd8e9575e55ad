import { type Clients, path } from '../clients';
import type {
  AddOnPolicy,
  AddonSetting,
  BadgeCounts,
  Booking,
  BookingPrice,
  BookingProgress,
  BookingRequest,
  InsurancePackage,
  PaymentIntent,
  RequestedBooking,
  Review,
} from '../records';

type Id = string | number;
type OfBooking = { id: Id; [field: string]: unknown };

export const bookingOperations = ({ core }: Clients) => ({
  checkAvailability: (wish: BookingRequest) => core.post<BookingPrice>('booking/check-availability', wish),
  bookingRequest: (request: BookingRequest) => core.post<RequestedBooking>('booking/request', request),
  getBookingStatus: (id: Id) => core.get<BookingProgress>(path`booking/${id}/status`),
  getBooking: (id: Id) => core.get<Booking>(path`booking/${id}`),
  getRent: () => core.get<Booking[]>('booking/my-requests'),
  getRentHistory: () => core.get<Booking[]>('booking/history'),
  cancelBooking: (form: OfBooking) => core.post(path`booking/${form.id}/cancel`, form),
  refundBooking: (form: { id: Id; refundToWallet: boolean }) =>
    core.post(path`booking/${form.id}/set-refund-mode`, form),
  reportBooking: (report: OfBooking) => core.post(path`booking/${report.id}/report`, report),
  rentReview: (review: { bookingId: Id; rating: number; review?: string }) =>
    core.post<Review>(path`booking/${review.bookingId}/review`, review),
  getPaymentIntent: (uuid: string) => core.post<PaymentIntent>(path`payment/intent/${uuid}/check-status`),
  getAddonsSetting: () => core.get<AddonSetting[]>('booking/addonsSetting'),
  getAddonPolicy: ({ policySlug, geofenceId }: { policySlug: string; geofenceId: Id }) =>
    core.get<AddOnPolicy>('manage/addons/price', { slug: policySlug, geofenceId }),
  getSCDWPackages: () => core.get<{ data: InsurancePackage[] }>('manage/addons/indo-insurance-package'),
  getBadgeCount: () => core.get<BadgeCounts>('booking/count'),
  addPromoWithReference: (earned: { type: 'insurance-survey'; reference: Id }) =>
    core.post('promo/reference', earned),
});
