/*
 * Binds the insurance paths to the functions that look up cars, quote and take payment. The calls
 * build on each other: the car check yields the search id for a quote, the update completes the
 * quote, and only a completed, priced one can be paid.
 */
import { encipher } from 'backend/base/cipher';
import type { Route } from 'backend/base/route';
import { setting } from 'backend/base/settings';
import { member } from 'backend/person/signIns';
import { policiesOf } from './policies';
import { highlights, products } from './products';
import { changeQuote, checkPayment, payQuote, quoteOf, quotesOf, requestQuote } from './quotes';
import { lookUp } from './vehicles';
import { inLanguage } from './wording';

/**
 * The payment routes skip inLanguage, as they return only an id or a status. The id in
 * payment-check is looked up among the payments, not the quotes.
 */
export const insuranceRoutes: Route[] = [
  member('insuranceExplore', 'GET', '/insurance/explore', (call) => {
    const { world, me } = call;
    // Both calls also bring stored statuses up to date, and a paid quote leaves the first list.
    const mine = { quotes: quotesOf(world, me), policies: policiesOf(world, me) };
    return inLanguage({ ...mine, benefits: highlights }, call);
  }),
  member('vehicleCheck', 'POST', '/insurance/explore/getVehicleInfo', (call) => ({
    data: encipher(JSON.stringify(lookUp(call)), setting('HASH_KEY')),
  })),
  member('getInsuranceProducts', 'GET', '/insurance/products', (call) =>
    inLanguage({ data: products }, call),
  ),
  member('requestQuoteAllianz', 'POST', '/insurance/quotes/allianz', (call) => ({
    quote: inLanguage(requestQuote(call), call),
    error: [],
  })),
  member('updateQuote', 'PUT', '/insurance/quotes', (call) => ({
    quote: inLanguage(changeQuote(call), call),
    error: [],
  })),
  member('getQuote', 'GET', '/insurance/quotes/:id', (call) => inLanguage(quoteOf(call), call)),
  member('insuranceMakePayment', 'POST', '/insurance/quotes/:id/pay', payQuote),
  member('insuranceCheckPayment', 'GET', '/insurance/quotes/:id/payment-check', checkPayment),
];
