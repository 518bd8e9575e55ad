import type { Route } from '../server/route';
import { authRoutes } from './auth';
import { catalogueRoutes } from './catalogue';
import { kycRoutes } from './kyc';
import { listingRoutes } from './listings';
import { mediaRoutes } from './media';
import { otpRoutes } from './otp';
import { pageRoutes } from './pages';
import { placeRoutes } from './places';
import { reservationRoutes } from './reservations';
import { translationRoutes } from './translations';
import { userRoutes } from './user';

/** One list an area. Fixed paths win over ids whatever their order. */
export const routes: Route[] = [
  ...authRoutes,
  ...catalogueRoutes,
  ...kycRoutes,
  ...listingRoutes,
  ...mediaRoutes,
  ...otpRoutes,
  ...pageRoutes,
  ...placeRoutes,
  ...reservationRoutes,
  ...translationRoutes,
  ...userRoutes,
];
