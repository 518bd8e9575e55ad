/*
 * Connects the checkout endpoints to the modules that price, book and discount a rental. Each
 * handler picks what it needs from the call, hands the work to those modules and shapes their
 * result into the answer. The availability check stops at the quote of an order, while the booking
 * request goes through bookCar. Promos are listed with a flag that tells whether they hold for the
 * car and times in the query.
 */
import type { AddonSetting } from 'App/services/records';
import { say } from 'backend/base/messages';
import { pageOf } from 'backend/base/pageOf';
import { found } from 'backend/base/refusal';
import { listedCars } from 'backend/car/cars';
import { providerData } from 'backend/payments/payments';
import { type MemberCall, member } from 'backend/person/signIns';
import { progressOf } from 'backend/rentals/bookings';
import { insurancePackages } from 'backend/rentals/quote';
import { currencyOf } from 'backend/wallet/wallet';
import { addOnPrice } from './addOns';
import { bookCar, orderOf } from './order';
import { holdsFor, promosOf, publicPromos, redeem } from './promos';

/** When cars are brought and fetched in Malaysia. */
const HOURS: AddonSetting[] = [
  { type: 'car-drop-off', operationalHourFrom: '08:00', operationalHourTo: '22:00' },
  { type: 'car-pick-up', operationalHourFrom: '08:00', operationalHourTo: '20:00' },
];

/**
 * The booking is made first and the answer is then built from it. When it has no payment intent,
 * both ewalletsData and paymentIntentUUID stay undefined.
 */
function requestBooking(call: MemberCall) {
  const booking = bookCar(call);
  const { paymentIntent } = booking;
  return {
    ...progressOf(call, booking),
    source: call.body.paymentType === 'grabPay' ? 'grab' : 'korvi',
    ewalletsData: paymentIntent && providerData(paymentIntent),
    paymentIntentUUID: paymentIntent?.uuid,
  };
}

export const checkoutRoutes = [
  member('checkAvailability', 'POST', '/core/v1/booking/check-availability', (call) => orderOf(call).quote),
  member('bookingRequest', 'POST', '/core/v1/booking/request', requestBooking),

  // What goes with a car: its way to the guest, a driver, an insurance
  member('getAddonsSetting', 'GET', '/core/v1/booking/addonsSetting', () => HOURS),
  member('getAddonPolicy', 'GET', '/core/v1/manage/addons/price', ({ query, headers }) => {
    // Passing the result through found lets the lines below read the price without checking for a
    // missing one.
    const price = found(addOnPrice(query.slug ?? '', query.geofenceId), 'Price');
    const language = headers['accept-language'];
    // A price may have no description; it then stays undefined and is not passed on to say.
    const description = price.description && say(price.description, language);
    return { ...price, name: say(price.name, language), description };
  }),
  member('getSCDWPackages', 'GET', '/core/v1/manage/addons/indo-insurance-package', () => ({
    data: insurancePackages,
  })),

  // What takes something off the price
  member('getPromos', 'GET', '/promo/user-promos', ({ world, me, query, country }) => {
    const { listingId, requestStartAt, requestEndAt } = query;
    const car = listedCars(world).find(({ uuid }) => uuid === listingId);
    // Promos in another currency than the country's are left out altogether, not listed as
    // inapplicable.
    return promosOf(world, me)
      .filter(({ currency }) => currency === currencyOf(country))
      .map((promo) => {
        const { id, code, name, description, expires, appName, isMFT } = promo;
        // Without a listingId there is nothing to test against, so every remaining promo counts as
        // applicable and holdsFor is not called.
        const applicable = !listingId || holdsFor(promo, car, { requestStartAt, requestEndAt });
        return { id, code, name, description, expires, appName, isMFT, applicable };
      });
  }),
  member('addPromo', 'POST', '/promo/user-promos', ({ world, me, body, country, headers }) => {
    // Together with the upper-casing below, this lets ' cuti15 ' be redeemed as 'CUTI15'.
    const code = String(body.code ?? '').trim();
    return redeem(world, me, country, code.toUpperCase(), String(headers['x-app'] ?? 'korvi'));
  }),
  member('getPublicPromos', 'GET', '/promo/promos', ({ world, country, query }) =>
    pageOf(publicPromos(world, country), query.page, Number(query.perPage) || undefined),
  ),
  member('refreshPromo', 'POST', '/promo/user-promos/refresh', () => undefined),
];
