/*
 * Feeds chosen sequences of actions to the slices' reducers, without a store, tasks or network,
 * and compares the state that comes out. `after` gives each case a state of its own, and the small
 * builders below make records with just the fields that a case looks at. Two tests leave the
 * reducers aside and check the hash of a search and the settings' selectors.
 */
import type {
  Booking,
  ChangedListing,
  Listing,
  ListingMedia,
  LoginResult,
  PaymentMethod,
  Reservation,
} from 'App/services/records';
import AuthActions, { reducer as auth } from './auth';
import BadgeActions, { reducer as badge } from './badge';
import CarActions, { reducer as car } from './car';
import type { AnyAction } from './kit';
import ListingActions, { reducer as listing, queryHash } from './listing';
import PaymentActions, { reducer as payment } from './payment';
import RegistrationActions, { reducer as registration } from './registration';
import RentActions, { reducer as rent } from './rent';
import ReservationActions, { reducer as reservation } from './reservation';
import { SettingSelectors, type SettingSliceState, INITIAL_STATE as unloaded } from './setting';

/**
 * Calling the reducer with `undefined` yields its initial state; the actions are then applied to
 * it from left to right. Without actions, the initial state itself comes back.
 */
function after<S>(reducer: (state: S | undefined, action: AnyAction) => S, ...actions: AnyAction[]): S {
  return actions.reduce<S>(reducer, reducer(undefined, { type: '' }));
}

/**
 * Empty, as the case that uses it looks at `socialLogin` and nothing else.
 */
const signIn = {} as LoginResult;
const { listingSuccess, listingReset } = ListingActions;
/**
 * Each page holds one listing named after its number, so the joined data shows which pages are in
 * it and in what order.
 */
const page = (currentPage: number) => ({ currentPage, data: [{ uuid: `car ${currentPage}` } as Listing] });
/**
 * Ids follow the position and start at 1, so an expected order can be written as ids. The records
 * serve as bookings and as reservations alike.
 */
const bookings = (...statuses: Booking['status'][]) =>
  statuses.map((status, index) => ({ id: index + 1, status }) as Reservation);
/**
 * The ids are numbers here, while the case that uses them asks for '7' as text.
 */
const methods = [
  { id: 3, isPrimary: true },
  { id: 7, isPrimary: false },
] as PaymentMethod[];

// The second argument of `listingSuccess` is the hash of the search: 'a' and 'b' are two searches.
// In the second row page 1 comes after page 2 under the same hash, so the list starts again from
// it; the early page 2 is dropped and the last one is joined, which gives 1, 2 and not 2, 1, 2.
test.each([
  [
    'the pages of one search are joined',
    [listingSuccess(page(1), 'a'), listingSuccess(page(2), 'a')],
    [1, 2],
  ],
  [
    'the list starts anew when the same search is sent again',
    [listingSuccess(page(2), 'a'), listingSuccess(page(1), 'a'), listingSuccess(page(2), 'a')],
    [1, 2],
  ],
  [
    'the list starts anew with another search',
    [listingSuccess(page(1), 'a'), listingSuccess(page(2), 'b')],
    [2],
  ],
  [
    'the list starts anew after a reset',
    [listingSuccess(page(1), 'a'), listingReset(), listingSuccess(page(2), 'a')],
    [2],
  ],
])('%s', (_, actions, pages) => {
  // The last action of each row brings page 2, hence the fixed `currentPage`; the rows differ in
  // which pages' data is left.
  const { list } = after(listing, ...actions);
  expect(list).toEqual({ currentPage: 2, data: pages.flatMap((number) => page(number).data) });
});

test('all pages of a search have the same hash, which the server knows', async () => {
  // Written out as a fixed value because the server has to arrive at the same one: a change in how
  // the query is turned into text would break that match. City and radius are equal in both
  // queries, but their keys stand in another order, and that order counts.
  const hash = '9cb31e27161b6aed69ec11a2a3589fd0';
  expect(await queryHash({ page: 2, city: 'klang-valley', radius: 20 })).toBe(hash);
  expect(await queryHash({ radius: 20, city: 'klang-valley' })).not.toBe(hash);
});

// The rows give the fields and the expected step. An empty `listingMedia` counts as no photos, so
// the second row stays at step 1. The last row has photos and no price, and still leads to step 2:
// photos decide ahead of the price.
test.each([
  ['neither price nor photos', {}, 0],
  ['a price', { pricing: { basePrice: 80, currency: 'myr' }, listingMedia: [] }, 1],
  ['photos', { listingMedia: [{ type: 'exterior', media: { id: '1', url: '/1' } }] }, 2],
])('a host who goes on with a listing that has %s is led to the right step', (_, fields, step) => {
  const unfinished: ChangedListing = { uuid: 'a', status: 'incomplete', ...fields };
  const state = after(car, CarActions.carIncompleteSuccess(unfinished));
  expect(state).toMatchObject({ step, type: 'patch', uuid: 'a' });
});

test('a price that was chosen while the listing was being read outlives the answer, and a saved one gives way', () => {
  const answer = { uuid: 'a', description: 'From the server' };
  const set = CarActions.carSet({ registrationNo: 'A 1' });
  const save = CarActions.carListingRequest({ type: 'post', content: { registrationNo: 'A 1' } });
  const state = after(
    car,
    ...[set, save, CarActions.carListingSuccess(answer), CarActions.carIncompleteRequest()],
    ...[CarActions.carSet({ description: 'Typed since' }), CarActions.carIncompleteSuccess(answer)],
  );
  // The registration number was saved and the later answer lacks it, so it goes. The description
  // was set after the reading had begun, so it wins over 'From the server'.
  expect(state.activeData).toEqual({ uuid: 'a', description: 'Typed since' });
});

test('photos that were added and removed on another device stay so when this one goes on with its own', () => {
  const photo = (id: string) => ({ type: 'exterior', media: { id, url: `/${id}` } });
  const read = (...ids: string[]) =>
    CarActions.carIncompleteSuccess({ uuid: 'a', listingMedia: ids.map(photo) });
  // The first reading brought 1, 2 and 3. Keeping only 2 and adding 'new' means that 1 and 3 were
  // removed here. The second reading has 1, 3 and 4, so 2 was removed elsewhere and 4 was added
  // there. What remains is 'new' and 4; taking either side whole would bring back a removed photo
  // or lose an added one.
  const own = { exteriorMedia: [photo('2'), { id: 'new', url: '/new' }] };
  const state = after(car, read('1', '2', '3'), CarActions.carEnter('photos', own), read('1', '3', '4'));
  expect(state.entered.photos).toEqual({ exteriorMedia: [{ id: 'new', url: '/new' }, photo('4')] });
});

/** A photo from a service that sends no id for the file, and another address with each answer. */
const signed = (id: string, time: number) => {
  // `time` changes both the address and the file's id, so the photo's outer `id` is all that links
  // one answer to the next.
  const url = `/${id}?signed=${time}`;
  return { id, type: 'exterior', media: { id: url, url } };
};
const readPhotos = (...listingMedia: ListingMedia[]) =>
  CarActions.carIncompleteSuccess({ uuid: 'a', listingMedia });
const saved = { id: '1', type: 'exterior', media: { id: 5, url: '/5' } };
/**
 * As sent, the photo has no outer id and its file id is the number 7. The later reading lists the
 * same file as '7', under the photo id '2' and with another address, so it can be recognised by
 * the file id alone, compared as text.
 */
const sent = { id: 7, url: '/7' };

test.each([
  [
    'the addresses of photos are signed anew',
    [readPhotos(signed('1', 1), signed('2', 1))],
    [signed('1', 1)],
    readPhotos(signed('1', 2), signed('2', 2)),
  ],
  [
    'the answer to the save that brought the photo got lost',
    [
      readPhotos(saved),
      CarActions.carListingRequest({ type: 'patch', uuid: 'a', content: { exteriorMedia: [saved, sent] } }),
      CarActions.carListingFailure(),
    ],
    [saved],
    readPhotos(saved, { id: '2', type: 'exterior', media: { id: '7', url: '/7?signed' } }),
  ],
])('a photo that the host has removed stays so though %s', (_, before, exteriorMedia, read) => {
  const state = after(car, ...before, CarActions.carEnter('photos', { exteriorMedia }), read);
  // In the first row photo 2 was left out by the host, in the second the one with file 7. The
  // reading still has them, and must not put them back.
  expect(state.entered.photos).toEqual({ exteriorMedia });
});

/**
 * One visit to the photo page, shared by the upload actions and by the photo that arrives.
 */
const visit = { page: 'photos' } as const;
/**
 * The third argument ties the photo to the visit on which its upload began. After a reset that
 * visit is over, so the photo is dropped.
 */
const arrived = CarActions.carEnter('photos', { interiorMedia: [{ id: '1', url: '/1' }] }, visit);

// Each row holds a name, the actual value and the expected one. The states are computed while the
// table is built, so a reducer that throws here stops the whole file and not just its row. In the
// row with two uploads, `true, true, false` begins two and ends one, which leaves `visit` in
// `uploads` once.
test.each<[string, unknown, unknown]>([
  [
    'NEXT makes only its own page a part of the listing',
    after(
      car,
      CarActions.carEnter('pricing', { pricing: { basePrice: 180 } }),
      CarActions.carEnter('car', { features: ['trans-auto'], roadTax: [] }),
      CarActions.carSet({ features: ['trans-manual'] }, 'car'),
    ),
    expect.objectContaining({
      activeData: { features: ['trans-manual'], roadTax: [] },
      entered: { pricing: { pricing: { basePrice: 180 } } },
    }),
  ],
  [
    'a photo that arrives after its car was handed in does not join the next one',
    after(car, CarActions.carUpload(visit, true), CarActions.carReset(), arrived).entered,
    {},
  ],
  [
    'of two uploads that began on one visit, the second is still under way when the first has ended',
    after(car, ...[true, true, false].map((isUnderWay) => CarActions.carUpload(visit, isUnderWay)), arrived),
    expect.objectContaining({ uploads: [visit], entered: { photos: arrived.data } }),
  ],
  [
    'what was entered of one listing does not join another one that was begun on another phone',
    after(
      car,
      ...[CarActions.carListingSuccess({ uuid: 'a' }), CarActions.carSet({ description: 'Of a' })],
      CarActions.carIncompleteSuccess({ uuid: 'b' }),
    ).activeData,
    { uuid: 'b' },
  ],
  [
    'what is being saved while the overview reads the listing again counts as saved',
    after(
      car,
      CarActions.carSet({ description: 'Clean' }),
      CarActions.carListingRequest({ type: 'patch', uuid: 'a', content: { description: 'Clean' } }),
      ...[CarActions.carIncompleteRequest(), CarActions.carListingSuccess({ uuid: 'a' })],
    ).unsaved,
    {},
  ],
  [
    'past bookings that await a refund come first',
    after(
      rent,
      RentActions.rentHistorySuccess(bookings('completed', 'pending_refund', 'cancelled', 'pending_refund')),
    ).history.map(({ id }) => id),
    [2, 4, 1, 3],
  ],
  [
    'a request that is answered is no longer pending',
    after(
      reservation,
      ReservationActions.reservationSuccess(bookings('requested', 'completed')),
      ReservationActions.reservationPatchSuccess({ id: 1, status: 'accepted' }),
    ),
    expect.objectContaining({ pending: false, list: bookings('accepted', 'completed') }),
  ],
  [
    'an answer to one request does not look like the list of all',
    after(reservation, ReservationActions.reservationPatchSuccess({ id: 1, status: 'accepted' })).list,
    null,
  ],
  [
    'a payment method becomes the primary one, though its id comes as a number here and as a text there',
    after(
      payment,
      PaymentActions.paymentListSuccess(methods),
      PaymentActions.paymentDefaultSuccess('7'),
    ).list.map(({ isPrimary }) => isPrimary),
    [false, true],
  ],
  [
    'the second step of a sign-up leaves what the first one has gathered',
    after(
      registration,
      RegistrationActions.registrationSet({ email: 'ana@example.com' }),
      RegistrationActions.registrationSet({ firstName: 'Ana' }),
    ).data,
    { email: 'ana@example.com', firstName: 'Ana' },
  ],
  [
    'a member who came by Facebook the last time, and now with a password, can change it',
    after(auth, AuthActions.authSocialSuccess(signIn), AuthActions.authSuccess(signIn)).socialLogin,
    null,
  ],
  [
    'taking one badge away leaves the others',
    after(
      badge,
      BadgeActions.badgeSuccess({ pendingRefundCount: 1, others: 2 }),
      BadgeActions.badgeReset('pendingRefundCount'),
    ).data,
    { others: 2 },
  ],
])('%s', (_, actual, expected) => expect(actual).toEqual(expected));

test('before the settings have come, lists are empty and times have their defaults', () => {
  expect(SettingSelectors.getFeaturedBrands(unloaded)).toEqual([]);
  expect(SettingSelectors.getBanks(unloaded)).toEqual([]);
  expect(SettingSelectors.getBufferMinutes(unloaded)).toBe(180);
  // A buffer of 0 minutes counts as not set and gives 180, since that selector falls back with
  // `||`. The time picker is missing altogether, so `??` gives its default.
  const loaded = { list: { bookingBufferMinutes: 0 } } as SettingSliceState;
  expect(SettingSelectors.getBufferMinutes(loaded)).toBe(180);
  expect(SettingSelectors.getBookingTimePicker(loaded)).toEqual({ start: '6:00am', end: '11:30pm' });
});
