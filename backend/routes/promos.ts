/*
 * Lists the promos a member holds in the country's currency, redeems codes, and pages through the
 * public ones. A perPage that is missing, zero or no number is passed on as undefined.
 */
import { isListed } from '../car';
import { currencyOf, holdsFor, promosOf, publicPromos, redeem } from '../promos';
import { pageOf } from '../search';
import { member, type Route } from '../server/route';

export const promoRoutes: Route[] = [
  member('getPromos', 'GET', '/promo/user-promos', ({ world, me, query, country }) => {
    const { listingId, requestStartAt, requestEndAt } = query;
    // An unknown or unlisted car gives undefined, which holdsFor has to cope with.
    const car = world.cars.filter(isListed).find(({ uuid }) => uuid === listingId);
    return promosOf(world, me)
      .filter(({ currency }) => currency === currencyOf(country))
      .map((promo) => {
        const { id, code, name, description, expires, appName, isMFT } = promo;
        // When no car is asked about, every promo counts as applicable.
        const applicable = !listingId || holdsFor(promo, car, { requestStartAt, requestEndAt });
        return { id, code, name, description, expires, appName, isMFT, applicable };
      });
  }),
  member('addPromo', 'POST', '/promo/user-promos', ({ world, me, body, country, headers }) => {
    const code = String(body.code ?? '').trim();
    // ' genting ' arrives as 'GENTING', and a missing code as an empty string.
    return redeem(world, me, country, code.toUpperCase(), String(headers['x-app'] ?? 'korvi'));
  }),
  member('getPublicPromos', 'GET', '/promo/promos', ({ world, country, query }) =>
    pageOf(publicPromos(world, country), query.page, Number(query.perPage) || undefined),
  ),
];
