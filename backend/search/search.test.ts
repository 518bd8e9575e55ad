/** @jest-environment node */

import type { Listing, Page } from 'App/services/records';
import { type ListedCar, listedCars } from 'backend/car/cars';
import { NOTED_DAYS } from 'backend/car/seed/addCar';
import { kilometresBetween } from 'backend/place/cities';
import { bearer, ownServer, send, signIn } from 'backend/server/testing';

/**
 * A function, not a value: tests call it to reach the world of the running server.
 */
const server = ownServer();

let headers: Record<string, string>;
// Signs in anew before each test; ask() reads the headers when it is called, so it uses the fresh
// token.
beforeEach(async () => {
  headers = bearer((await signIn()).accessToken);
});

/**
 * Only the first space is replaced: "GET explore" becomes "GET /core/v1/explore". Extra headers
 * come last and win over the shared ones.
 */
const ask = (request: string, body?: object, more = {}) =>
  send(request.replace(' ', ' /core/v1/'), body, { ...headers, ...more });

/**
 * The country travels in a header, not in the query.
 */
const search = async (query: string, country = 'MY'): Promise<Page<Listing>> =>
  (await ask(`GET explore?${query}`, undefined, { 'x-country-code': country })).body;

/**
 * Brand and model together, as in "Perodua Myvi", the form in which all tests name their cars.
 */
const nameOf = ({ model }: Pick<Listing, 'model'>) => `${model.brand.name} ${model.name}`;

/**
 * Throws on an unknown name, so a changed seed shows up as a missing car and not as a puzzling
 * answer.
 */
function carNamed(name: string): ListedCar {
  const car = listedCars(server().world).find((one) => nameOf(one) === name);
  if (!car) throw new Error(`No ${name}`);
  return car;
}

test('a search has pages of ten, the nearest first, each car once', async () => {
  // Seen from the middle of Kuala Lumpur, 20 of the 25 Malaysian cars are expected; the five in
  // Penang are too far away.
  const pages = await Promise.all(
    [1, 2, 3].map((page) => search(`page=${page}&lat=3.139&lng=101.6869&radius=10000000`)),
  );
  // The third page lies past the end: it has no rows, yet still reports the total of 20 and the
  // last page 2.
  expect(
    pages.map(({ data, total, currentPage, lastPage }) => [data.length, total, currentPage, lastPage]),
  ).toEqual([
    [10, 20, 1, 2],
    [10, 20, 2, 2],
    [0, 20, 3, 2],
  ]);
  const cars = pages.flatMap(({ data }) => data);
  // Twenty different ids over all pages prove that no car is repeated or lost where one page ends
  // and the next begins.
  expect(new Set(cars.map(({ uuid }) => uuid)).size).toBe(20);
  // The first and the last car stand for the order by distance.
  expect(cars[0]?.location.addressLine2).toBe('KL Sentral');
  expect(cars.at(-1)?.location.addressLine2).toBe('Klang');
  expect((await search('', 'ID')).total).toBe(8);
});

// 25 is the whole Malaysian stock, so the first row shows that empty and "false" values do not
// narrow. The plus is written %2B because a bare one would be read as a space. A named city
// outweighs a far position, and from London, with no car near, all are expected.
test.each([
  ['city=&brands=&minPrice=&isNew=false&allowDriver=false', 25],
  ['city=penang', 5],
  ['minPrice=0&maxPrice=1500%2B', 25],
  ['minPrice=400&maxPrice=600', 1],
  ['transmission=trans-manual&vehicleType=motorbike', 1],
  ['modelTypes=naked-bike&modelTypes=scooter', 2],
  ['brands=honda&modelTypes[]=suv', 1],
  ['brands[]=honda&brands[]=mazda&vehicleType=car', 4],
  ['isHybridElectric=true', 2],
  ['isFireDeal=true&isKorviShield=true&allowDelivery=true', 2],
  // In Penang, whose cars are 300 km from all others
  ['lat=5.41&lng=100.33', 5],
  ['lat=5.41&lng=100.33&vehicleType=motorbike', 0],
  ['lat=5.41&lng=100.33&city=klang-valley', 20],
  // In London
  ['lat=51.5&lng=-0.1', 25],
])('"%s" leaves %i cars', async (query, total) => {
  expect((await search(query)).total).toBe(total);
});

// The map is not paged, so all 25 cars arrive in one answer.
test('the map gets all cars, and a hidden one roughly', async () => {
  const { data } = (await ask('GET explore/map')).body;
  expect(data).toHaveLength(25);
  const hidden = data.filter(({ location }: Listing) => location.disableLocation);
  expect(hidden.map(nameOf)).toEqual(['Mazda CX-5']);
  const [{ location }] = hidden;
  const { latitude = 0, longitude = 0 } = carNamed('Mazda CX-5').location ?? {};
  // The distance between the true place and the one sent out has to lie between 300 m and 1 km:
  // far enough to hide the car, near enough to be of use.
  const aside = kilometresBetween([longitude, latitude], [location.longitude, location.latitude]);
  expect(aside).toBeGreaterThan(0.3);
  expect(aside).toBeLessThan(1);
  // Searches the whole location as text, so the exact longitude may not remain in any nested field
  // either.
  expect(JSON.stringify(location)).not.toContain(String(longitude));
});

/**
 * Days from today and hours in Malaysian time, from ten to ten unless told otherwise.
 */
const period = (from: number, to: number, hours = [10, 10]) => {
  const { clock } = server().world;
  return {
    requestStartAt: clock.at('MY', from, hours[0] ?? 0),
    requestEndAt: clock.at('MY', to, hours[1] ?? 0),
  };
};

const check = (car: string, wish: object, more = {}) =>
  ask('POST booking/check-availability', { listingUUID: carNamed(car).uuid, ...wish }, more);

// The Myvi costs 110 a day: 48 hours make 220, and one hour more begins a third day, 330. The City
// falls from 160 to 140, so two days cost 280 instead of 320. For seven days it costs 840, or 120
// a day, against 1120 in full. Nine hours with the Axia are charged by the twelve-hour price.
test.each([
  ['no discount', 'Perodua Myvi', [2, 4], { days: 2, totalAmount: 220, grossAmount: 220 }],
  ['a begun day', 'Perodua Myvi', [2, 4, 10, 11], { days: 3, totalAmount: 330 }],
  [
    'a reduced price',
    'Honda City',
    [3, 5],
    {
      totalAmount: 280,
      grossAmount: 320,
      slashedPrice: { totalAmount: 280, perDayAmount: 140, discount: 40 },
    },
  ],
  [
    'a week',
    'Honda City',
    [8, 15],
    { totalAmount: 840, netAmount: 840, grossAmount: 1120, pricingPolicy: { unit: 'days', duration: 7 } },
  ],
  [
    'half a day',
    'Perodua Axia',
    [2, 2, 9, 18],
    { days: 1, totalAmount: 49, pricingPolicy: { unit: 'hours', duration: 12 } },
  ],
] as const)('prices %s', async (_, car, [from, to, ...hours], expected) => {
  // Rows without hours leave an empty array, which would turn both hours into 0; undefined brings
  // back the default of ten.
  const wish = period(from, to, hours.length ? hours : undefined);
  const { status, body } = await check(car, wish);
  expect({ status, ...body }).toMatchObject({ status: 200, isOutOfAvailability: false, ...expected });
  // The same period is put to the car's own page, which must show exactly the price that the check
  // gave.
  const query = new URLSearchParams(wish);
  const { bookingPrice } = (await ask(`GET listings/${carNamed(car).uuid}?${query}`)).body;
  expect(bookingPrice).toEqual(body);
});

test('says no, or yes with a warning, on the days that are noted for it', async () => {
  const { ownBooking, dayOff } = NOTED_DAYS;
  const malay = { 'accept-language': 'ms' };
  // Compared in full, so the Malay text asked for by the language header is tested along with the
  // error code.
  expect(await check('Honda City', period(ownBooking - 1, ownBooking + 1), malay)).toEqual({
    status: 409,
    body: { errors: ['booking_exists'], message: 'Anda sudah ada tempahan pada tarikh ini' },
  });
  // From the day before to the day after, so the noted day lies inside the period.
  const over = period(dayOff - 1, dayOff + 1);
  expect(await check('Perodua Myvi', over)).toMatchObject({
    status: 409,
    body: { errors: ['not_available'] },
  });
  // The same days that refuse the Myvi leave the City bookable, with a warning in the answer.
  expect(await check('Honda City', over)).toMatchObject({ status: 200, body: { isOutOfAvailability: true } });
  const wish = { ...over, listingUUID: carNamed('Perodua Myvi').uuid };
  // Suggestions for the refused period have to offer another car and leave out one that does not
  // suit.
  const others = (await ask('POST listings/suggestions', wish)).body.map(nameOf);
  expect(others).toContain('Honda Jazz');
  expect(others).not.toContain('Perodua Axia');
});

test('a trip lies between those of others', async () => {
  const { clock } = server().world;
  const from = async (day: number, car = 'Honda City') => {
    const { uuid } = carNamed(car);
    // Malaysia is eight hours ahead of UTC, so 8:00 there is midnight UTC on the same date. An
    // earlier hour would cut out the day before.
    const startDate = new Date(Date.parse(clock.at('MY', day, 8))).toISOString().slice(0, 10);
    return (await ask(`GET listings/${uuid}/possible-availability?startDate=${startDate}`)).body;
  };
  // Taken from tomorrow at 9 until the next day at 18, and three hours to clean it.
  expect(await from(2)).toEqual({ startDate: clock.at('MY', 2, 21), endDate: '' });
  // On a day without bookings the car can be had from 6:00.
  expect(await from(5)).toEqual({ startDate: clock.at('MY', 5, 6), endDate: '' });
  // Taken from today until tomorrow at 10.
  expect(await from(0, 'Perodua Myvi')).toEqual({ startDate: clock.at('MY', 1, 13), endDate: '' });
  // A two-hour window around the end of the cleaning time costs the search exactly one of its 25
  // cars.
  expect((await search(`startDate=${clock.at('MY', 1, 12)}&endDate=${clock.at('MY', 1, 14)}`)).total).toBe(
    24,
  );
});

test('a bookmark is seen wherever the car is', async () => {
  const { uuid } = carNamed('Perodua Myvi');
  // Reads the mark from the car's own page and from the search, so both answers are compared at
  // once.
  const marked = async () => {
    const cars = [(await ask(`GET listings/${uuid}`)).body, ...(await search('brands=perodua')).data];
    return cars.filter((car) => car.uuid === uuid).map(({ bookmark }) => bookmark);
  };
  expect(await marked()).toEqual([false, false]);
  // Sent twice on purpose: the request sets the mark and does not toggle it, so a repeat must
  // leave it on.
  for (const bookmark of [true, true]) await ask('PUT listings/bookmarks', { listingUUID: uuid, bookmark });
  expect(await marked()).toEqual([true, true]);
  await ask('PUT listings/bookmarks', { listingUUID: uuid, bookmark: false });
  expect(await marked()).toEqual([false, false]);
  // A car that does not exist cannot be marked and answers with 404.
  expect((await ask('PUT listings/bookmarks', { listingUUID: 'none', bookmark: true })).status).toBe(404);
});
