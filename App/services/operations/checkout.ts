/*
 * Builds the calls a checkout makes, from checking a car's availability to sending the booking
 * request, with add-ons, insurance packages and promos between. Each method pairs a shape for the
 * answer with a path and returns what the client gives, so a failure is the caller's to handle.
 * Bookings and add-ons go through `core`, while promo codes are split over `promo` and
 * `promoWheelMate`.
 */
import { list, mainList, maybe, record, text } from 'App/base/shape';
import { unread } from '../answer';
import type { Clients } from '../clients';
import {
  AddOnPolicy,
  AddonSetting,
  type AvailabilityCheck,
  type BookingRequest,
  type Id,
  InsurancePackage,
  inData,
  type Period,
  type Position,
  PublicPromo,
  pageOf,
  Quote,
  RequestedBooking,
  UserPromo,
} from '../records';

/**
 * Every field may be missing, so promos can be asked for before a period, a place or a car is
 * chosen.
 */
type Checkout = Partial<Period & Position> & { listingId?: Id };

/** Until when the promo holds. */
const Redeemed = record({ expires: maybe(text) });

export const checkoutOperations = ({ core, promo, promoWheelMate }: Clients) => ({
  checkAvailability: (wish: AvailabilityCheck) => core.post(Quote, 'booking/check-availability', wish),
  bookingRequest: (request: BookingRequest) => core.post(RequestedBooking, 'booking/request', request),
  getAddonsSetting: () => core.get(list(AddonSetting), 'booking/addonsSetting'),
  // `policySlug` goes out as `slug`, which is why the query is built anew instead of passing the
  // argument on.
  getAddonPolicy: ({ policySlug, geofenceId }: { policySlug: string; geofenceId: Id }) =>
    core.get(AddOnPolicy, 'manage/addons/price', { slug: policySlug, geofenceId }),
  getSCDWPackages: () => core.get(inData(mainList(InsurancePackage)), 'manage/addons/indo-insurance-package'),
  // Null becomes undefined, so `getPromos(null)` and `getPromos()` make the same call, without a
  // query.
  getPromos: (checkout?: Checkout | null) => promo.get(list(UserPromo), 'user-promos', checkout ?? undefined),
  addPromo: (form: { code: string }) => promo.post(Redeemed, 'user-promos', form),
  // Goes through `core`, unlike the promo calls around it.
  addPromoWithReference: (earned: { type: 'insurance-survey'; reference: Id }) =>
    core.post(unread, 'promo/reference', earned),
  refreshPromo: () => promo.post(unread, 'user-promos/refresh', {}),
  getPublicPromos: (page: number, perPage: number) =>
    promo.get(pageOf(PublicPromo), 'promos', { page, perPage }),
  // Has the path and shape of `addPromo`; the client alone decides where the code is redeemed.
  addWMPromo: (form: { code: string }) => promoWheelMate.post(Redeemed, 'user-promos', form),
});
