/** @jest-environment node */

import { decipher } from 'backend/base/cipher';
import { DAY } from 'backend/base/clock';
import { setting } from 'backend/base/settings';
import { headersOf, ownServer, send } from 'backend/server/testing';

const server = ownServer();

/**
 * Gives the deciphered vehicle data, or just the status number when the look-up fails, so that a
 * test can compare the result with 409 directly.
 */
const lookUp = async (vehicleLicenseId: string, member: Record<string, string>) => {
  const request = { vehicleLicenseId, identityNumber: '900101145678', postalCode: '59000' };
  const { status, body } = await send('POST /insurance/explore/getVehicleInfo', request, member);
  return status === 200 ? JSON.parse(decipher(body.data, setting('HASH_KEY'))) : status;
};

test('a quote is priced by the insurer, paid once however often it is asked for, and becomes a policy', async () => {
  const farid = await headersOf('farid');
  const search = await lookUp('WXY1234', farid);
  const searchId = search.search_id;
  const [variant] = search.avVariantList.VariantGrp;
  const wish = { searchId, productId: 11, coverageId: 21, avCode: variant.AvCode };
  // This quote differs only in its coverage. It is still listed beside the paid one further down,
  // unlike the earlier quote for the same wish.
  const cheaper = await send('POST /insurance/quotes/allianz', { ...wish, coverageId: 22 }, farid);
  await send('PUT /insurance/quotes', { searchId }, farid);
  const first = await send('POST /insurance/quotes/allianz', wish, farid);
  // Asking again for the same wish makes a new quote: the PUT below answers with this one, and
  // paying the first is refused as expired.
  const asked = await send('POST /insurance/quotes/allianz', wish, farid);
  // The price of an add-on is the insurer's own, whatever the request says.
  const additionalCover = [{ id: 2, amount: 1 }];
  const { quote } = (await send('PUT /insurance/quotes', { searchId, additionalCover }, farid)).body;
  expect(quote.id).toBe(asked.body.quote.id);
  expect(quote.invoice.lines).toContainEqual({ slug: 'add-ons', amount: 120 });

  // Without the amount to be insured, a new quote is refused, and the earlier one can still be paid.
  await send('POST /insurance/quotes/allianz', wish, farid);
  const unanswered = { searchId, additionalCover: [{ id: 1 }] };
  expect((await send('PUT /insurance/quotes', unanswered, farid)).status).toBe(422);

  const [card] = (await send('GET /payment/payment-method', undefined, farid)).body;
  const pay = (postalCode: string, id = quote.id) =>
    send(
      `POST /insurance/quotes/${id}/pay`,
      { paymentMethodId: card.id, billingAddress: { postalCode } },
      farid,
    );
  // The billing postcode has to be the one given in the look-up, 59000.
  expect((await pay('47300')).status).toBe(422);
  expect((await pay('59000', first.body.quote.id)).body.message).toBe('This quotation has expired');
  const { paymentIntentId } = (await pay('59000')).body;
  // Paying twice gives the same payment intent, so no second payment is begun.
  expect((await pay('59000')).body).toEqual({ paymentIntentId });
  const explore = async () => (await send('GET /insurance/explore', undefined, farid)).body;
  // toMatchObject also compares the length of arrays, so neither the expired quote nor the one
  // refused for its missing amount may appear here.
  expect((await explore()).quotes).toMatchObject([
    { id: quote.id, status: 'processing' },
    { id: cheaper.body.quote.id },
  ]);
  const statuses: string[] = [];
  // The checks run one after another because the answer depends on how many came before: the third
  // one reports success.
  for (let time = 0; time < 3; time++) {
    const { body } = await send(`GET /insurance/quotes/${paymentIntentId}/payment-check`, undefined, farid);
    statuses.push(body.status);
  }
  expect(statuses).toEqual(['processing', 'processing', 'success']);
  // The quote with the other coverage is gone too once the car has its policy.
  expect(await explore()).toMatchObject({ quotes: [], policies: [{ car: { regNo: 'WXY1234' } }] });

  expect((await send('POST /insurance/quotes/allianz', wish, farid)).status).toBe(409);

  const ling = await headersOf('ling');
  // Another member gets the same answer as for a quote that doesn't exist.
  expect((await send(`GET /insurance/quotes/${quote.id}`, undefined, ling)).status).toBe(404);
});

test('a policy is renewed from two months before its end, and begins after it, but on no day that is over', async () => {
  const { clock } = server().world;
  // Headers are made anew for each request, as the clock jumps by months in between.
  const asAina = () => headersOf('aina');
  const dayIn = (days: number) => clock.at('MY', days, 12).slice(0, 10);
  // Her policy ends in 304 days.
  clock.advance(243 * DAY);
  // 304 - 243 leaves 61 days, which is too early. Two days later 59 are left, and the look-up
  // succeeds.
  expect(await lookUp('VEA2418', await asAina())).toBe(409);
  clock.advance(2 * DAY);
  const { search_id: searchId, vehicleData, avVariantList } = await lookUp('VEA2418', await asAina());
  expect(vehicleData.polExpiryDate).toBe(dayIn(59));
  expect(vehicleData).toMatchObject({
    vehicleModel: 'MYVI',
    yearOfManufacture: 2021,
    vehicleEngine: '2NRVE48213',
  });
  const wish = { searchId, productId: 11, coverageId: 21, avCode: avVariantList.VariantGrp[0].AvCode };
  const { quote } = (await send('POST /insurance/quotes/allianz', wish, await asAina())).body;
  // Reads the same quote again each time, so the test sees its start date move with the clock.
  const start = async () =>
    (await send(`GET /insurance/quotes/${quote.id}`, undefined, await asAina())).body.meta.policyStartAt;
  // The old policy ends on day 59, so the new one starts the day after.
  expect((await start()).slice(0, 10)).toBe(dayIn(60));
  // Now the old policy ended 11 days ago. A start right after it would lie in the past, so the
  // quote moves to tomorrow.
  clock.advance(70 * DAY);
  expect((await start()).slice(0, 10)).toBe(dayIn(1));
});

test.each(['ms', 'id'])(
  'what the insurers write about their covers can be read in "%s"',
  async (language) => {
    const headers = await headersOf('farid');
    const sentencesIn = async (spoken: string) => {
      const { body } = await send('GET /insurance/products', undefined, {
        ...headers,
        'accept-language': spoken,
      });
      // JSON.stringify puts no spaces between its tokens, so a match is a text that itself
      // contains a space. Keys, slugs and single words drop out.
      return [...JSON.stringify(body).matchAll(/"[^"]* [^"]*"/g)].map(([sentence]) => sentence);
    };
    const english = await sentencesIn('en');
    // A sentence that is the same in both languages was not translated; only the two product names
    // may be.
    const same = (await sentencesIn(language)).filter((sentence) => english.includes(sentence));
    expect([...new Set(same)]).toEqual(['"Allianz Motor Comprehensive"', '"Axa Motor Plus"']);
  },
);
