/*
 * Drives the search for cars: place, filters, dates, map and favourites. Many checks look at the
 * query of the last request to the explore route, so a stale filter or position is caught even if
 * the list looks right. Several tests replace or wind forward something in the browser, such as
 * its clock or its geolocation, to bring a late event to a fixed moment.
 */
import { local } from 'App/base/time';
import { cars, listedCars } from 'backend/car/cars';
import { button, expect, heading, press, startWithLink, test } from './fixtures';

const EXPLORE = 'GET /core/v1/explore';

const AINA = 'aina@korvi.test';
const CENTRE = { latitude: 3.139, longitude: 101.6869 };

test.use({ geolocation: CENTRE, permissions: ['geolocation'] });

test('the place and the filters stay while more cars load, and a page that did not load can be asked for again', async ({
  page,
  signIn,
  world,
}) => {
  const last = () => world.sent(EXPLORE).at(-1)?.query;
  await signIn(AINA);
  await page.goto('/');
  await press(page, 'Search for a location');
  const places = page.getByRole('dialog');
  await places.getByRole('textbox').fill('sunway');
  // Typing alone has to leave the search at the granted position, page 1; the place counts only
  // once it is pressed.
  await expect.poll(last).toMatchObject({ page: '1', lat: '3.139', lng: '101.6869', radius: '10000000' });
  await press(page, /^Sunway Pyramid/);
  await expect.poll(last).toMatchObject({ page: '1', lat: '3.0733' });
  await expect(heading(page, '20 search results')).toBeVisible();

  await press(page, 'Filters');
  await page.getByRole('radio', { name: 'Auto' }).click();
  await press(page, 'SHOW CARS');
  await expect(heading(page, '18 search results')).toBeVisible();
  expect(last()).toMatchObject({ page: '1', lat: '3.0733', transmission: 'trans-auto', maxPrice: '1500+' });

  world.next(EXPLORE).fail(500);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 20_000);
  await expect(page.getByText('More cars did not load.')).toBeVisible();
  await press(page, 'Try again');
  await expect(button(page, 'Try again')).toBeHidden();
  const pages = () => world.sent(EXPLORE).map(({ query }) => query.page);
  // Three searches for page 1 (position, place, filter), then page 2 twice: once failed, once
  // asked for again. The first page is not loaded anew.
  await expect.poll(pages).toEqual(['1', '1', '1', '2', '2']);
});

test('a mouse pulls the thumb of a slider that stands in a window', async ({ page, signIn }) => {
  await signIn(AINA);
  await page.goto('/');
  await press(page, 'Search for a location');
  await press(page, 'Use my current location');
  await press(page, 'Filters');
  const lowest = page.getByRole('slider').first();
  await lowest.scrollIntoViewIfNeeded();
  // The zeros serve the types, as `boundingBox()` can be null for an element that is not shown.
  const { x, y, width, height } = (await lowest.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  // Five steps give the slider moves to follow, as from a hand, and not one jump of 100 pixels.
  await page.mouse.move(x + width / 2 + 100, y + height / 2, { steps: 5 });
  await page.mouse.up();
  await expect(lowest).not.toHaveAttribute('aria-valuenow', '0');
});

test('quick clicks on a button in a window all count', async ({ page, signIn }) => {
  await signIn(AINA);
  await startWithLink(page, { page: 'home' });
  await press(page, '+ add dates');
  const next = button(page, 'Next >');
  await next.hover();
  // In the first half second after a window has opened, the app ignores a second click at the same place.
  await page.waitForTimeout(500);
  // Like a finger, the mouse stays down for a moment. If the button's text could be marked, the browser would mark it meanwhile, and
  // the click would not count.
  await next.click({ clickCount: 4, delay: 50 });
  // Four clicks lead four months on: from January to May. One click lost would leave April.
  await expect(heading(page, local().startOf('month').add(4, 'month').format('MMMM'))).toBeVisible();
});

test('a position that comes late does not replace the place chosen meanwhile', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(AINA);
  await page.goto('/');
  await press(page, 'Search for a location');
  const places = page.getByRole('dialog');
  await places.getByRole('textbox').waitFor();
  await page.evaluate(() => {
    const { geolocation } = navigator;
    // Bound to its object, because the browser refuses `getCurrentPosition` when it is called
    // without it. The replacement passes the same arguments on, three seconds late.
    const find = geolocation.getCurrentPosition.bind(geolocation);
    geolocation.getCurrentPosition = (...given) => void setTimeout(() => find(...given), 3000);
  });
  await press(page, 'Use my current location');
  await places.getByRole('textbox').fill('gurney');
  await press(page, /^Gurney Plaza/);
  await expect(heading(page, '5 search results')).toBeVisible();
  // Waits out the delay of the lookup, which began before the place was chosen. Only then does the
  // last query tell whether the late position changed anything.
  await page.waitForTimeout(3000);
  expect(world.sent(EXPLORE).at(-1)?.query).toMatchObject({ lat: '5.4373' });
});

test('a position that comes late does not close the search in which somebody is typing', async ({
  page,
  signIn,
}) => {
  await signIn(AINA);
  await page.goto('/');
  await press(page, 'Search for a location');
  const places = page.getByRole('dialog');
  await places.getByRole('textbox').waitFor();
  await page.evaluate(() => {
    // Never answers by itself: it keeps the callback, and the test calls it through `tellPosition`
    // once the typing is done.
    const find = (found: PositionCallback) =>
      Object.assign(window, {
        tellPosition: () => found({ coords: { latitude: 3.1, longitude: 101.7 } } as GeolocationPosition),
      });
    navigator.geolocation.getCurrentPosition = find;
  });
  await press(page, 'Use my current location');
  await places.getByRole('textbox').fill('gurney');
  await expect(button(page, /^Gurney Plaza/)).toBeVisible();
  await page.evaluate(() => (window as unknown as { tellPosition: () => void }).tellPosition());
  // The button comes back when the search for the position has ended.
  await expect(button(page, 'Use my current location')).toBeVisible();
  await expect(places.getByRole('textbox')).toHaveValue('gurney');
});

test('the dates of a search go once they have begun', async ({ page, signIn, world }) => {
  await signIn(AINA);
  await page.clock.install();
  await startWithLink(page, { page: 'home' });
  const dates = button(page, '+ add dates');
  await dates.click();
  const tomorrow = local().add(1, 'day');
  // The calendar opens at this month; on the month's last day, tomorrow is one page further.
  if (tomorrow.month() !== local().month()) await press(page, 'Next >');
  // The same day is pressed twice, as first and as last day of the trip.
  for (const _ of ['first', 'last']) await press(page, tomorrow.format('D MMMM YYYY'));
  await press(page, 'show cars');
  const asked = () => world.sent(EXPLORE).at(-1)?.query.startDate;
  await expect.poll(asked).toBeTruthy();
  await expect(dates).toBeHidden();

  // Two days on, the chosen day has begun in any case. The event then makes the page look at its
  // dates, and the search runs again without `startDate`.
  await page.clock.fastForward(2 * 86_400_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(dates).toBeVisible();
  await expect.poll(asked).toBeFalsy();
});

test('a car among many can be found on the map, and opened', async ({ page, signIn, world }) => {
  const shown = listedCars(world)
    .filter(({ country }) => country === 'MY')
    .slice(0, 12);
  for (const [index, car] of shown.entries()) {
    // Puts the cars in a narrow grid of three columns: index 7 gets row 2 and column 1, so 3.141
    // and 101.6879.
    car.location = {
      ...car.location,
      latitude: CENTRE.latitude + 0.001 * Math.floor(index / 3),
      longitude: CENTRE.longitude + 0.001 * (index % 3),
    };
    car.pricing = { ...car.pricing, basePrice: 180, slashedPrice: 150 };
  }
  // Empties and refills the same array, since the backend goes on using that one. An endless count
  // removes all there is.
  cars(world).splice(0, Number.POSITIVE_INFINITY, ...shown);
  const uuid = shown.find(({ model }) => model.name === 'Myvi')?.uuid;
  await signIn(AINA);
  await startWithLink(page, { page: 'home' });
  await press(page, 'Map');
  const bubble = button(page, 'Perodua Myvi 2022, RM150');
  const bubbles = page.getByRole('button', { name: /, RM150$/ });
  await press(page, '12 cars');
  await expect(bubbles).toHaveCount(12);

  await bubble.click();
  // Bubble and card begin with the same name; the lookahead rules out the bubble, whose price
  // follows at once.
  const card = button(page, /^Perodua Myvi 2022, (?!RM)/);
  await expect(card).toContainText(/RM180.*RM150/);
  await page.mouse.click(20, 300);
  await expect(card).toBeHidden();
  await bubble.click();
  await card.click();
  await expect.poll(() => world.sent(`GET /core/v1/listings/${uuid}`).length).toBe(1);
});

const MARK = 'PUT /core/v1/listings/bookmarks';
const CAR = /^Proton X70/;
const SAVE = /^Save Proton X70/;

test.describe('without a position', () => {
  // With one, the nearest cars come first, and this one is far down.
  test.use({ permissions: [] });

  test('a favourite that could not be saved is not shown as one', async ({ page, signIn, world }) => {
    const aina = world.member(AINA);
    aina.bookmarks = [];
    await signIn(AINA);
    await page.goto('/');
    await press(page, 'Family trips');
    const isMarked = (marked: boolean) =>
      expect(button(page, SAVE)).toHaveAttribute('aria-pressed', String(marked));
    await isMarked(false);

    world.next(MARK).fail(500);
    await press(page, SAVE);
    await expect(page.getByText("We couldn't change your favorites. Please try again.")).toBeVisible();
    await isMarked(false);

    await press(page, SAVE);
    // Read afresh at each poll, so it does not matter whether the backend changes the list or puts
    // a new one in its place.
    await expect.poll(() => aina.bookmarks).toHaveLength(1);
    await isMarked(true);

    await press(page, CAR);
    await expect(heading(page, 'Recommended')).toBeHidden();
  });
});
