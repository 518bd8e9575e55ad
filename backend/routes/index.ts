import type { Route } from '../server/route';
import { addressRoutes } from './addresses';
import { authRoutes } from './auth';
import { bookingRoutes } from './bookings';
import { catalogueRoutes } from './catalogue';
import { chauffeurRoutes } from './chauffeur';
import { inspectionRoutes } from './inspections';
import { kycRoutes } from './kyc';
import { listingRoutes } from './listings';
import { mediaRoutes } from './media';
import { otpRoutes } from './otp';
import { pageRoutes } from './pages';
import { paymentPageRoutes } from './paymentPages';
import { paymentRoutes } from './payments';
import { payoutRoutes } from './payouts';
import { placeRoutes } from './places';
import { promoRoutes } from './promos';
import { reservationRoutes } from './reservations';
import { reviewRoutes } from './reviews';
import { serviceRoutes } from './services';
import { translationRoutes } from './translations';
import { userRoutes } from './user';

/** One list an area. Fixed paths win over ids whatever their order. */
export const routes: Route[] = [
  ...addressRoutes,
  ...authRoutes,
  ...bookingRoutes,
  ...catalogueRoutes,
  ...chauffeurRoutes,
  ...inspectionRoutes,
  ...kycRoutes,
  ...listingRoutes,
  ...mediaRoutes,
  ...otpRoutes,
  ...pageRoutes,
  ...paymentPageRoutes,
  ...paymentRoutes,
  ...payoutRoutes,
  ...placeRoutes,
  ...promoRoutes,
  ...reservationRoutes,
  ...reviewRoutes,
  ...serviceRoutes,
  ...translationRoutes,
  ...userRoutes,
];
