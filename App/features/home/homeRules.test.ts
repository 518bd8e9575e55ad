/*
 * Checks the rules behind the home page without drawing it: the greeting by hour, the tiles of the
 * menu, the choice of cities, the update card and the card for each kind of pending action. The
 * functions are called directly with small hand-made records.
 */
import { setZoneOf } from 'App/base/time';
import type { City, Listing, PendingAction } from 'App/services/records';
import { timeBasedGreeting } from './HomeHeader';
import { fillLastRow, homeMenu } from './homeMenuItems';
import { type HomeAction, homeActions, pendingCard } from './pendingCards';
import { topCities } from './TopCities';

// The hours lie on both sides of a change: 5 and 6, 12 and 13, 20 and 21. Noon still counts as
// morning.
test.each([
  [5, 'hi'],
  [6, 'good_morning'],
  [12, 'good_morning'],
  [13, 'good_afternoon'],
  [17, 'good_evening'],
  [20, 'good_evening'],
  [21, 'hi'],
])('at %i o’clock home greets with %s', (hour, greeting) => {
  expect(timeBasedGreeting(hour)).toBe(greeting);
});

test('the menu of each country has no gap in its last row', () => {
  expect(homeMenu('MY').map(({ key }) => key)).toEqual(['book', 'host', 'insurance', 'wheel_mate']);
  expect(homeMenu('ID').map(({ key }) => key)).toEqual(['book', 'host', 'promos']);
  // Only the length matters here, so it does no harm that fill puts the same object in each place.
  const sizes = [1, 2, 3, 4, 5, 6].map((count) => fillLastRow(Array(count).fill({ key: 'book' })).length);
  expect(sizes).toEqual([1, 3, 3, 4, 6, 6]);
});

test('home shows the six cities of the country that have the most cars', () => {
  const city = (id: number, cars: number, country: City['country'] = 'Malaysia'): City => ({
    id,
    country,
    name: '',
    slug: '',
    available_listings: cars,
  });
  // City 4 has the most cars but is in the other country. Of the eight that remain, cities 1 and
  // 9, with 5 and 4 cars, fall outside the six.
  const cities = [city(1, 5), city(2, 80), city(3, 7), city(4, 99, 'Indonesia'), city(5, 9), city(6, 40)];
  const all = [...cities, city(7, 8), city(8, 6), city(9, 4)];
  expect(topCities(all, 'MY').map(({ id }) => id)).toEqual([2, 6, 5, 7, 3, 8]);
  expect(topCities(undefined, 'MY')).toEqual([]);
});

// An equal version is not newer, and a missing or unreadable one must not bring up the card.
test.each([
  ['1.0.0', 0],
  ['1.0.1', 1],
  [undefined, 0],
  ['soon', 0],
])('when %s is the newest version, home shows %i cards about an update', (latestAppVersion, count) => {
  expect(homeActions({ latestAppVersion, pendingActions: [] }, '1.0.0')).toHaveLength(count);
});

/**
 * The cast allows a listing with nothing but the parts of the car's name: brand, model and year.
 */
const listing = { model: { brand: { name: 'Perodua' }, name: 'Myvi', year: 2022 } } as Listing;
type Data = PendingAction['data'];
/**
 * This is UTC. In Malaysia, eight hours ahead, it is 09:00 am, as the expected period says.
 */
const requestStartAt = '2026-03-01T01:00:00.000Z';
const guest = (type: string, data?: Data): PendingAction => ({ userType: 'guest', type, data });
const host = (type: string, data?: Data): PendingAction => ({ userType: 'host', type, data });

// Each row names only the fields that matter to it, since toMatchObject ignores the others. The
// type "constructor" stands for a name that every plain object inherits: a lookup that didn't
// check for own keys would find a function there instead of nothing.
test.each<[string, HomeAction, object | null]>([
  [
    'a booking to come',
    guest('upcomingBooking', { listing, requestStartAt, requestEndAt: '2026-03-02T10:30:00.000Z' }),
    {
      status: 'guest_upcoming_booking',
      car: 'Perodua Myvi 2022',
      period: '1 Mar, 09:00 am - 2 Mar, 06:30 pm',
      opens: { route: 'RentScreen', params: { tab: 'upcoming' } },
    },
  ],
  [
    'a booking without an end',
    guest('activeBooking', { listing, requestStartAt }),
    {
      car: 'Perodua Myvi 2022',
      period: undefined,
      opens: { route: 'RentScreen', params: { tab: 'active' } },
    },
  ],
  ['an empty booking', guest('upcomingBooking', {}), null],
  ['one request', host('bookingRequests', [{}]), { text: 'one_booking_request_host' }],
  [
    'a car that is on a trip',
    host('activeBookings', [{}]),
    { opens: { route: 'OverviewScreen', params: { tab: 'accepted' } } },
  ],
  ['three requests', host('bookingRequests', [{}, {}, {}]), { text: 'multiple_booking_requests_host' }],
  ['no requests', host('bookingRequests', []), null],
  ['a type from the future', host('constructor', [{}]), null],
  ['a guest’s type for a host', host('upcomingBooking', { listing }), null],
  ['an old app', { type: 'version' }, { status: 'app_update', opens: 'store' }],
])('home shows the right card for %s', (_, action, expected) => {
  // The zone has to be set before the card is made, because the period is formatted at that
  // moment.
  setZoneOf('MY');
  const card = pendingCard(action);
  if (expected) expect(card).toMatchObject(expected);
  else expect(card).toBeNull();
});
