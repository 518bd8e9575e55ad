/** @jest-environment node */

import { decipher } from 'backend/base/cipher';
import { setting } from 'backend/base/settings';
import { headersOf, ownServer, send } from 'backend/server/testing';

ownServer();

test('a quote is priced by the insurer, paid once however often it is asked for, and becomes a policy', async () => {
  const farid = await headersOf('farid');
  const lookup = { vehicleLicenseId: 'WXY1234', identityNumber: '900101145678', postalCode: '59000' };
  const found = await send('POST /insurance/explore/getVehicleInfo', lookup, farid);
  const search = JSON.parse(decipher(found.body.data, setting('HASH_KEY')));
  const searchId = search.search_id;
  const [variant] = search.avVariantList.VariantGrp;
  const wish = { searchId, productId: 11, coverageId: 21, avCode: variant.AvCode };
  const cheaper = await send('POST /insurance/quotes/allianz', { ...wish, coverageId: 22 }, farid);
  await send('PUT /insurance/quotes', { searchId }, farid);
  const first = await send('POST /insurance/quotes/allianz', wish, farid);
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
  expect((await pay('47300')).status).toBe(422);
  expect((await pay('59000', first.body.quote.id)).body.message).toBe('This quotation has expired');
  const { paymentIntentId } = (await pay('59000')).body;
  expect((await pay('59000')).body).toEqual({ paymentIntentId });
  const explore = async () => (await send('GET /insurance/explore', undefined, farid)).body;
  expect((await explore()).quotes).toMatchObject([
    { id: quote.id, status: 'processing' },
    { id: cheaper.body.quote.id },
  ]);
  const statuses: string[] = [];
  for (let time = 0; time < 3; time++) {
    const { body } = await send(`GET /insurance/quotes/${paymentIntentId}/payment-check`, undefined, farid);
    statuses.push(body.status);
  }
  expect(statuses).toEqual(['processing', 'processing', 'success']);
  expect(await explore()).toMatchObject({ quotes: [], policies: [{ car: { regNo: 'WXY1234' } }] });

  expect((await send('POST /insurance/quotes/allianz', wish, farid)).status).toBe(409);

  const ling = await headersOf('ling');
  expect((await send(`GET /insurance/quotes/${quote.id}`, undefined, ling)).status).toBe(404);
});
