/*
 * Runs the real API client against a local test server, which records the requests in `seen` and
 * replies with whatever `answers` gives. One half checks what goes out: headers, escaped ids, and
 * bodies brought into the form for saving. The other checks what callers get back when an answer
 * is incomplete, odd or a refusal. The client, the server and the token live through the whole
 * run, and only `seen`, `answers` and the warnings are reset before each test.
 */
import { startServer, type TestServer } from 'App/base/testing/server';
import { type Api, create } from './api';
import type { ListingPayload } from './records';
import type { QuoteRequest } from './records/insuranceVehicles';
import { refusalOf } from './refusal';
import { signInOf } from './testing/signIn';
import { TokenService } from './token';

let server: TestServer;
let api: Api;

beforeAll(async () => {
  server = await startServer();
  api = create();
});
afterAll(() => server.stop());
/**
 * Silenced, but counted: a repaired answer must give no warning, while a row left out or an answer
 * that does not fit gives exactly one.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation();
beforeEach(() => {
  warn.mockClear();
  server.seen.length = 0;
  server.answers = () => ({});
});

/** Sends a request to each service, and tells which country, app and token came with it. */
async function headersOfAll() {
  await api.getUser();
  await api.getPromos();
  await api.addWMPromo({ code: 'KL' });
  await api.insuranceExplore();
  await api.getWMBooking(1, 10, 'accepted');
  await api.getWMCar();
  await api.getGeofence(3.1, 101.7);
  await api.getLocationStreamHistory(7);
  await api.getUploadMediaURL('a.jpg', 'image/jpeg');
  await api.getPayments();
  await api.getWalletBalance();
  // Taking the requests out leaves the list empty, so a second call of this function reports only
  // its own.
  return server.seen.splice(0).map(({ url, headers }) => {
    // "/core/v1/..." splits into an empty text, "core" and the rest, so the second piece is the
    // service.
    const [, service] = url.split(/[/?]/);
    // Without a token the last piece is empty, and `trim` removes the space before it. The line
    // then equals the expected one without "Bearer".
    return [service, headers['x-country-code'], headers['x-app'], headers.authorization].join(' ').trim();
  });
}

test('all services get the token after a log-in and none after a sign-out, and some the country', async () => {
  server.answers = () => ({ body: signInOf('one') });
  await api.login({ email: 'aisyah@example.com', password: 'secret' });
  api.setCountryCode('ID');
  // The log-in itself went to the server too, and would otherwise be the first line of the result.
  server.seen.length = 0;

  // In the order of the calls in `headersOfAll`. Only core, promo, payment and wallet follow
  // `setCountryCode`; the others stay with MY. The two promo lines differ in the app that they
  // name.
  const expected = [
    'core ID korvi',
    'promo ID korvi',
    'promo ID wheelmate',
    'insurance MY korvi',
    'vosk MY korvi',
    'car MY korvi',
    'geofence MY korvi',
    'location-stream MY korvi',
    'media MY korvi',
    'payment ID korvi',
    'wallet ID korvi',
  ];
  expect(await headersOfAll()).toEqual(expected.map((line) => `${line} Bearer one`));
  // Takes away the token alone: the country remains ID, so the same lines are expected without
  // their last part.
  await TokenService.clearToken();
  expect(await headersOfAll()).toEqual(expected);
});

test('a refused log-in signs nobody in', async () => {
  // The body holds a complete sign-in, so it must be the status that keeps the token from being
  // stored.
  server.answers = () => ({ status: 401, body: signInOf('refused') });
  const answer = await api.login({ email: 'aisyah@example.com', password: 'wrong' });
  expect(answer).toMatchObject({ ok: false, problem: 'CLIENT_ERROR' });
  // Needs the token of the test above to be cleared, as it is at that test's end.
  expect(await TokenService.getValidToken()).toBeNull();
});

test("a form can't replace the app's own credentials", async () => {
  // Typed input may carry fields of the same names, so the app's own have to be put in after the
  // form's.
  const form = { email: 'a@example.com', clientId: 'other', clientSecret: '' };
  await api.validateEmail(form);
  expect(JSON.parse(server.seen[0]?.body ?? '')).toEqual({
    email: 'a@example.com',
    clientId: 'korvi-local',
    clientSecret: 'local-secret',
  });
});

// Unescaped, the first id would climb to another path and the second would start a query. The
// third is escaped already, and its percent signs are escaped once more, so that the server reads
// back the same text and not two dots.
test.each([
  ['../user', '/core/v1/listings/..%2Fuser'],
  ['x?y=1#z', '/core/v1/listings/x%3Fy%3D1%23z'],
  ['%2e%2e', '/core/v1/listings/%252e%252e'],
])('the id %j stays one piece of the path', async (id, url) => {
  await api.getCarDetails(id);
  expect(server.seen[0]?.url).toBe(url);
});

// Escaping does not help with these. Nothing would be left of an empty id, "." and ".." are steps
// in a path even when escaped, and half of a surrogate pair makes `encodeURIComponent` throw.
test.each(['', '.', '..', '\ud83d'])(
  'a request with the id %j is not sent, and answered as if there were no such thing',
  async (id) => {
    // Callers need no case of their own for this: they see a refusal, as if the server had given
    // it.
    expect(refusalOf(await api.deleteUserAddress(id))).not.toBeNull();
    expect(server.seen).toEqual([]);
  },
);

const insurance = { type: '3party', insuredAmount: '50000' };
const brand = { id: 3, name: 'Perodua', slug: 'perodua' };

// What is read and what is saved differ: the list of insurances becomes its single entry, and the
// brand becomes its slug. An empty list is left out. Null means "delete" and is kept in a PATCH,
// but a new listing has nothing to delete, so a POST drops it. A brand without a slug goes out as
// it is.
test.each<[string, 'POST' | 'PATCH', ListingPayload, object]>([
  [
    'as the back end reads it out',
    'PATCH',
    { listingInsurance: [insurance], model: { name: 'Myvi', brand }, description: 'Clean' },
    { listingInsurance: insurance, model: { name: 'Myvi', brand: 'perodua' }, description: 'Clean' },
  ],
  ['without an insurance', 'PATCH', { listingInsurance: [] }, {}],
  ['whose insurance is to be deleted', 'PATCH', { listingInsurance: null }, { listingInsurance: null }],
  ['that never had an insurance', 'POST', { listingInsurance: null }, {}],
  [
    'whose brand has no slug',
    'POST',
    { model: { name: 'X', brand: { name: 'Y' } } },
    { model: { name: 'X', brand: { name: 'Y' } } },
  ],
])('a listing %s is saved in the form of a new one', async (_, method, listing, sent) => {
  await (method === 'POST' ? api.createCarListing(listing) : api.updateCarListing('myvi', listing));
  expect(server.seen[0]?.method).toBe(method);
  expect(JSON.parse(server.seen[0]?.body ?? '')).toEqual(sent);
});

test('a file goes to the storage service without the member’s token', async () => {
  // There has to be a token, or its absence from the upload below would prove nothing.
  await TokenService.setToken(signInOf('three'));
  const form = new FormData();
  form.append('key', 'photo');
  expect(await api.uploadMediaCommon(`${server.address}/bucket`, form)).toMatchObject({ kind: 'ok' });
  expect(server.seen[0]).toMatchObject({ method: 'POST', url: '/bucket' });
  expect(server.seen[0]?.headers.authorization).toBeUndefined();
  // An upload answers with a `kind` and not with `ok`, so its refusals are told apart by name.
  server.answers = () => ({ status: 403 });
  expect(await api.uploadMediaCommon(`${server.address}/bucket`, form)).toEqual({ kind: 'forbidden' });
});

const car = { uuid: 'myvi', model: { brand: { name: 'Perodua' } } };
/**
 * The amount is a text on purpose: the row that uses it expects the same text back, not the number
 * 56.5.
 */
const addon = { id: 4, amount: '56.50', meta: { selectable: [{ key: 'days', values: [{ value: 2 }] }] } };
const booking = { id: 1, status: 'requested', requestStartAt: '2026-03-01', requestEndAt: '2026-03-02' };

// The columns are what the server sends, the request, and what the caller must find.
// `toMatchObject` compares only the fields named here, so other defaults may be there too. Missing
// lists become empty ones, and a sum such as "1250.50" becomes 1250.5, while the amount of an
// invoice line stays a text.
test.each<[string, unknown, () => Promise<unknown>, unknown]>([
  ['settings without cities', { cities: null }, () => api.getSettings(), { cities: [], brands: [] }],
  [
    'a home without banners',
    { popularCars: [{ uuid: 'myvi' }] },
    () => api.home(),
    { marketingBanners: [], popularCars: [{ model: { brand: { name: '' } } }] },
  ],
  [
    'part of a booking',
    { id: 1, reason: null, bookingInspection: null },
    () => api.patchReservation({ id: 1, status: 'accepted' }),
    { id: 1, reason: undefined, bookingInspection: [] },
  ],
  [
    'a sum written as a text',
    { id: 1, invoice: { netAmount: '1250.50', lines: [{ slug: 'sst', amount: '120.50' }] } },
    () => api.getInsurancePolicy(1),
    { invoice: { netAmount: 1250.5, lines: [{ amount: '120.50' }] } },
  ],
  [
    'a list in place of a text for the member',
    { data: [] },
    () => api.notifyPlaces({ lat: 3.1, lng: 101.7 }),
    { data: undefined },
  ],
  [
    'the way of a driver in a form of its own',
    { data: [{ point: [101.7, 3.1] }] },
    () => api.getLocationStreamHistory(7),
    { data: [{}] },
  ],
  [
    'no more of a new quote than what it is changed by',
    { quote: { searchId: 'S1' } },
    () => api.requestQuoteAllianz({} as QuoteRequest),
    { quote: { searchId: 'S1' } },
  ],
  [
    'an add-on, which the insurer gets back as it came',
    { data: [{ id: 1, underwriter: { addons: [addon] } }] },
    () => api.getInsuranceProducts(),
    { data: [{ underwriter: { addons: [addon] } }] },
  ],
  ['a body that nobody reads', 'ok', () => api.userTag({ tags: ['renter'] }), 'ok'],
  ['nothing where there is no account yet', {}, () => api.getPayout(), undefined],
])('an answer with %s is repaired', async (_, body, ask, data) => {
  server.answers = () => ({ body });
  expect(await ask()).toMatchObject({ ok: true, data });
  // Gaps that have a default are filled silently. A warning here would mean that something was
  // lost.
  expect(warn).not.toHaveBeenCalled();
});

/**
 * The same car without its id, for bookings that a host may see but a guest may not.
 */
const { uuid, ...unnamedCar } = car;

// JSON has no `undefined`, so a key with it never arrives, whereas null does. Each case therefore
// covers both the missing field and the empty one.
describe.each([undefined, null])('with %p for what the back end does not tell', (none) => {
  // A missing field that can be replaced gets a value, as a place gets "Point" and a photo takes
  // its url for an id, so "/1.jpg" serves as both. The others are simply absent, and the record
  // around them is still accepted.
  test.each<[string, unknown, () => Promise<unknown>, unknown]>([
    [
      'a place keeps its position without a type',
      { data: { geo: { type: none, coordinates: [101.7, 3.1] } } },
      () => api.getPlaceDetail({ placeid: 'klcc' }),
      { data: { geo: { type: 'Point', coordinates: [101.7, 3.1] } } },
    ],
    [
      'a car keeps its photos without ids of their files, and each can be told from the others',
      { uuid, listingMedia: [{ type: 'exterior', media: { id: none, url: '/1.jpg' } }] },
      () => api.getCarDetails('myvi'),
      { listingMedia: [{ media: { id: '/1.jpg', url: '/1.jpg' } }] },
    ],
    [
      'a host sees a booking without the id of their car',
      [{ ...booking, listing: { ...unnamedCar, uuid: none } }],
      () => api.getReservation(),
      [{ id: 1, listing: unnamedCar }],
    ],
    [
      'a car without a status can get a tracker',
      [{ uuid, id: 7, status: none }],
      () => api.getListingWithoutTracker(),
      [{ uuid, id: 7 }],
    ],
    [
      'a mark on a member counts without a value, and with any',
      {
        uuid: 'aina',
        attributions: [
          { key: 'no-password', value: none },
          { key: 'switch-country', value: true },
        ],
      },
      () => api.getUser(),
      { attributions: [{ key: 'no-password' }, { key: 'switch-country' }] },
    ],
    [
      'a deal is shown without its id',
      { uuid: none, name: 'RM50 off' },
      () => api.guestDealDetail('first-trip'),
      { name: 'RM50 off' },
    ],
  ])('%s', async (_, body, ask, data) => {
    server.answers = () => ({ body });
    expect(await ask()).toMatchObject({ ok: true, data });
    expect(warn).not.toHaveBeenCalled();
  });
});

test('a booking without a car is left out of the list, with a warning', async () => {
  // The first booking has no `listing` and the second has one, so a single row that does not fit
  // must not cost the whole list.
  server.answers = () => ({ body: [booking, { ...booking, listing: car }] });
  expect(await api.getReservation()).toMatchObject({
    ok: true,
    data: [{ id: 1, listing: { uuid: 'myvi' } }],
  });
  // Names the request and the field at which the row failed, so that the log leads to the record's
  // shape.
  expect(warn.mock.calls).toEqual([[expect.stringMatching(/"reservation".* at \.listing$/)]]);
});

// Here the fault reaches the whole answer: a needed field is missing, or no row of the list is
// left. "." stands for the answer itself, as when null comes in place of a list. The unnamed car
// that a host's list accepts fails in a guest's.
test.each<[string, unknown, () => Promise<unknown>, string]>([
  ['an empty member', {}, () => api.getUser(), '.uuid'],
  ['nothing in place of a list', null, () => api.getMyCars(), '.'],
  ['bookings that all lack their car', [booking, booking], () => api.getRent(), '.listing'],
  [
    "a guest's booking of an unknown car",
    [{ ...booking, listing: unnamedCar }],
    () => api.getRent(),
    '.listing.uuid',
  ],
  ['a page of cars without ids', { data: [{}], total: 1 }, () => api.getListing({}), '.data.uuid'],
  ['one document in place of a list', { type: 'ic-passport' }, () => api.getKyc(), '.'],
  ['a log-in without a token', { user: { uuid: 'aisyah' } }, () => api.magicLinkLogin({}), '.token'],
  [
    'a price without a total',
    { netAmount: 90 },
    () => api.checkAvailability({ ...booking, listingUUID: 'myvi' }),
    '.totalAmount',
  ],
])(
  'an answer with %s is no success, and the warning names what does not fit',
  async (_, body, ask, where) => {
    server.answers = () => ({ body });
    // The status stays 200, as the server gave it, so callers have to go by `ok` or `problem`.
    expect(await ask()).toEqual({ ok: false, status: 200, data: null, problem: 'ODD_ANSWER' });
    // The backslash makes the first dot of the path literal, and the `$` sees to it that
    // ".listing" does not pass for ".listing.uuid".
    expect(warn.mock.calls).toEqual([[expect.stringMatching(new RegExp(`at \\${where}$`))]]);
  },
);

// Fields of the wrong type are dropped and the refusal stays one. A text in place of a record
// leaves null. An empty body counts as a refusal without details, {}, except with a 404, which may
// come from a gateway and so stays null.
test.each([
  [
    { message: ['Taken'], errors: 'email' },
    { message: undefined, errors: undefined },
  ],
  ['<html>', null],
  [null, {}],
  [null, null, 404],
])('of the refusal %j only what fits is handed on', async (body, data, status = 422) => {
  // Rows that give no status of their own use 422.
  server.answers = () => ({ status, body });
  expect(await api.validateEmail({ email: 'a@example.com' })).toMatchObject({ ok: false, data });
});
