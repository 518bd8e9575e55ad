/*
 * Gathers the route lists of all areas into the one table `routes`. The lists in `services` pass
 * through `afterTimeHasPassed`, so their handlers run on a world whose overdue bookings and
 * requests have just been dealt with. The picture routes and the portrait route are added
 * unwrapped, and answering them triggers none of that work.
 */
import { accountRoutes } from 'backend/account/routes';
import type { Route } from 'backend/base/route';
import { carDetailsRoutes } from 'backend/carDetails/routes';
import { chauffeurRoutes } from 'backend/chauffeur/routes';
import { checkoutRoutes } from 'backend/checkout/routes';
import { guestRoutes } from 'backend/guest/routes';
import { homeRoutes } from 'backend/home/routes';
import { hostRoutes } from 'backend/host/routes';
import { inspectionRoutes } from 'backend/inspection/routes';
import { policyRoutes } from 'backend/insurance/policyRoutes';
import { insuranceRoutes } from 'backend/insurance/routes';
import { listingCreationRoutes } from 'backend/listingCreation/routes';
import { endUnpaid } from 'backend/payments/payments';
import { paymentsRoutes } from 'backend/payments/routes';
import { portraitRoute } from 'backend/person/portraits';
import { pictureRoutes } from 'backend/pictures/drawings';
import { placeRoutes } from 'backend/place/routes';
import { declineOvertaken } from 'backend/rentals/availability';
import { bookingsNow } from 'backend/rentals/bookings';
import { rentalsRoutes } from 'backend/rentals/routes';
import { searchRoutes } from 'backend/search/routes';
import { signupRoutes } from 'backend/signup/routes';
import { uploadsRoutes } from 'backend/uploads/routes';
import { verificationRoutes } from 'backend/verification/routes';
import { walletRoutes } from 'backend/wallet/routes';

/** Before a request is answered, ends what is over by now: unpaid bookings, trips, and requests that nobody can accept. */
const afterTimeHasPassed = (route: Route): Route => ({
  ...route,
  // Replaces only `run`; the spread keeps method, path and operation, so the wrapped route is
  // matched as before. If one of the three calls throws, the handler does not run.
  run: (call) => {
    // The results are dropped: these calls count only for what they change in `call.world`, which
    // the handler reads right after.
    endUnpaid(call.world);
    bookingsNow(call.world);
    declineOvertaken(call.world);
    return route.run(call);
  },
});

/** One list an area. Fixed paths win over ids whatever their order. */
const services: Route[] = [
  ...accountRoutes,
  ...carDetailsRoutes,
  ...chauffeurRoutes,
  ...checkoutRoutes,
  ...guestRoutes,
  ...homeRoutes,
  ...hostRoutes,
  ...inspectionRoutes,
  ...insuranceRoutes,
  ...listingCreationRoutes,
  ...paymentsRoutes,
  ...placeRoutes,
  ...policyRoutes,
  ...rentalsRoutes,
  ...searchRoutes,
  ...signupRoutes,
  ...uploadsRoutes,
  ...verificationRoutes,
  ...walletRoutes,
];

/**
 * A new area's list belongs in `services` if its answers depend on bookings being up to date.
 */
export const routes: Route[] = [...services.map(afterTimeHasPassed), ...pictureRoutes, portraitRoute];
