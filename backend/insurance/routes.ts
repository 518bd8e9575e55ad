import { encipher } from 'backend/base/cipher';
import type { Route } from 'backend/base/route';
import { setting } from 'backend/base/settings';
import { member } from 'backend/person/signIns';
import { policiesOf } from './policies';
import { highlights, products } from './products';
import { changeQuote, checkPayment, payQuote, quoteOf, quotesOf, requestQuote } from './quotes';
import { lookUp } from './vehicles';

export const insuranceRoutes: Route[] = [
  member('insuranceExplore', 'GET', '/insurance/explore', ({ world, me }) => ({
    quotes: quotesOf(world, me),
    policies: policiesOf(world, me),
    benefits: highlights,
  })),
  member('vehicleCheck', 'POST', '/insurance/explore/getVehicleInfo', (call) => ({
    data: encipher(JSON.stringify(lookUp(call)), setting('HASH_KEY')),
  })),
  member('getInsuranceProducts', 'GET', '/insurance/products', () => ({ data: products })),
  member('requestQuoteAllianz', 'POST', '/insurance/quotes/allianz', (call) => ({
    quote: requestQuote(call),
    error: [],
  })),
  member('updateQuote', 'PUT', '/insurance/quotes', (call) => ({ quote: changeQuote(call), error: [] })),
  member('getQuote', 'GET', '/insurance/quotes/:id', quoteOf),
  member('insuranceMakePayment', 'POST', '/insurance/quotes/:id/pay', payQuote),
  member('insuranceCheckPayment', 'GET', '/insurance/quotes/:id/payment-check', checkPayment),
];
