/*
 * Drives the listing page in a browser against a simulated backend, the world, which each test can
 * also read and change. A test first prepares what the server will answer, then acts on the page,
 * and finally checks both the visible text and the requests the server received. Order matters
 * throughout: a held or failing answer has to be arranged before the step that sends its request.
 */
import { local } from 'App/base/time';
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import { bookings } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import { button, expect, field, followLink, heading, press, startWithLink, test } from './fixtures';

const CHECK = 'POST /core/v1/booking/check-availability';

const linkTo = (world: TestWorld, name: string) => ({ page: 'listing', id: carNamed(world, name).uuid });

/**
 * A name can stand in several places at once, and an assertion on more than one match would throw,
 * so the last match is taken.
 */
const shows = (page: Page, car: string) => expect(page.getByText(car, { exact: true }).last()).toBeVisible();

/** The day after tomorrow, from noon. */
async function choosePeriod(page: Page) {
  // Two days ahead crosses at most one month border, so one press of Next is enough: on 30 June
  // the day is 2 July. The same day is then pressed twice, as first and as last day of the period.
  const day = local().add(2, 'day');
  await press(page, 'select dates');
  if (day.month() !== local().month()) await press(page, 'Next >');
  for (const _ of ['first', 'last']) await press(page, day.format('D MMMM YYYY'));
  await press(page, 'proceed');
}

async function openMyvi(page: Page) {
  await page.goto('/');
  await press(page, /^Perodua Myvi/);
}

test.beforeEach(({ signIn }) => signIn('aina@korvi.test'));

test('a car that loads late does not replace the one that was opened since', async ({ page, world }) => {
  const [city, myvi] = [linkTo(world, 'City'), linkTo(world, 'Myvi')];
  const cityRequest = `GET /core/v1/listings/${city.id}`;
  // Holds the City's answer until the returned function is called. This must precede the link,
  // which sends the request.
  const answer = world.next(cityRequest).hold();
  // Started now but awaited only after the release; awaiting it here would block for good, since
  // the answer is still held.
  const late = page.waitForResponse((answer) => answer.url().includes(city.id));

  await startWithLink(page, city);
  // Going back before the request is out would leave no late answer to test.
  await expect.poll(() => world.sent(cityRequest).length).toBe(1);
  await press(page, 'Back');
  await followLink(page, myvi);
  await shows(page, 'Perodua Myvi 2022');
  answer();
  // The old answer has now reached the page, so the checks below would notice if it replaced the
  // Myvi.
  await late;
  await choosePeriod(page);
  await expect(button(page, 'next')).toBeVisible();
  await shows(page, 'Perodua Myvi 2022');
  expect(world.sent(CHECK).map(({ body }) => body.listingUUID)).toEqual([myvi.id]);
});

test('a link opens a car for its own hours, whichever country the phone was in the last time', async ({
  page,
  world,
}) => {
  // Runs before the page's own scripts, so the app finds Indonesia stored at its very first start.
  await page.addInitScript(() => {
    localStorage['@countryCode'] = 'ID';
  });
  const answer = world.next('GET /core/v1/place/user-location').hold();
  const [startDate = '', endDate = ''] = [3, 5].map((days) => world.clock.at('MY', days, 12));
  await startWithLink(page, { ...linkTo(world, 'Myvi'), startDate, endDate });
  // Noon in Malaysia is 11:00am in Jakarta. While the location is held, the stored country
  // decides; after the release the same instant reads 12:00pm.
  await expect(page.getByText('11:00am').first()).toBeVisible();
  answer();
  await expect(page.getByText('12:00pm').first()).toBeVisible();
  await press(page, 'next');
  await expect.poll(() => world.sent(CHECK).at(-1)?.body).toMatchObject({ requestStartAt: startDate });
});

test('a price that did not load can be asked for again, and is checked once more before the checkout', async ({
  context,
  page,
  world,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 3.1, longitude: 101.6 });
  await startWithLink(page, linkTo(world, 'Myvi'));
  // The link carries no dates, so the check that fails is the one sent once a period is chosen.
  world.next(CHECK).fail(500);
  await choosePeriod(page);
  await expect(button(page, 'next')).toBeHidden();
  await press(page, 'Try again');

  await press(page, 'next');
  await expect(heading(page, 'Checkout')).toBeVisible();
  const checks = world.sent(CHECK).slice(0, 3);
  // The failed check and its repetition carry the position; the third, sent on the way to the
  // checkout, has no latitude.
  expect(checks.map(({ body }) => body.lat)).toEqual([3.1, 3.1, undefined]);
  const told = world.stream.map(({ data }) => (data as { type: string }).type);
  expect(told).toEqual(expect.arrayContaining(['view_listing', 'request_book']));
});

test('a car that is taken on the days of a link says so, and others are suggested', async ({
  page,
  world,
}) => {
  const trip = bookings(world).find(({ car, status }) => car.model.name === 'Myvi' && status === 'requested');
  if (!trip) throw new Error('Nobody has asked for the Myvi');
  // Changes the server's own booking, before the page asks about exactly these days.
  trip.status = 'accepted';
  const period = { startDate: trip.requestStartAt, endDate: trip.requestEndAt };
  await startWithLink(page, { ...linkTo(world, 'Myvi'), ...period });
  await shows(page, 'This car is not available on these dates');
  await expect(heading(page, 'Recommended Cars')).toBeVisible();
});

test('long texts and lists show their beginning, and the rest on demand', async ({ page, world }) => {
  await startWithLink(page, linkTo(world, 'City'));
  await press(page, 'read more');
  await press(page, 'read less');
  await expect(button(page, 'read more')).toBeVisible();

  await followLink(page, linkTo(world, 'Myvi'));
  await press(page, 'read all 2 reviews');
  await expect(heading(page, /^\d+ Reviews$/)).toBeVisible();
  await expect(page.getByText('We met ten minutes late', { exact: false })).toBeVisible();
});

test('the back button returns through the cars and hosts in the order they were opened', async ({ page }) => {
  // The path is Myvi, Farid, City, Farid, BMW, so the way back crosses a host who was opened
  // twice.
  await openMyvi(page);
  await press(page, /^Hosted by Farid/);
  await expect(heading(page, 'More cars from Farid Ismail')).toBeVisible();
  await press(page, /^Honda City/);
  await press(page, /^Hosted by Farid/);
  await press(page, /^BMW 420i/);
  await expect(page.getByText('For weddings, anniversaries')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('Honda City 2023').last()).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('I wash her before every trip')).toBeVisible();
});

test('a report that did not arrive is still there, and can be sent again', async ({ page, world }) => {
  await openMyvi(page);
  const request = `POST /core/v1/listings/${carNamed(world, 'Myvi').uuid}/report`;
  await press(page, 'Report an issue');
  await page.getByRole('radio', { name: "It's something else" }).click();
  await field(page, 'State your reason').fill('No number plate');
  // Only the next report fails; the second press is answered normally.
  world.next(request).fail(500);
  await press(page, 'REPORT');
  await expect(page.getByText(/^Error submitting the report/)).toBeVisible();
  await press(page, 'REPORT');
  await expect(button(page, 'REPORT')).toBeHidden();
  // The reason is typed once, so the equal second comment proves that the form kept it.
  expect(world.sent(request).map(({ body }) => body.comment)).toEqual(['No number plate', 'No number plate']);
});
