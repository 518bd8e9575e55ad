import { local } from 'App/base/time';
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import type { TestWorld } from 'backend/server/world';
import { button, expect, followLink, heading, press, startWithLink, test } from './fixtures';

const CHECK = 'POST /core/v1/booking/check-availability';

const linkTo = (world: TestWorld, name: string) => ({ page: 'listing', id: carNamed(world, name).uuid });

const shows = (page: Page, car: string) => expect(page.getByText(car, { exact: true }).last()).toBeVisible();

/** The day after tomorrow, from noon. */
async function choosePeriod(page: Page) {
  const day = local().add(2, 'day');
  await press(page, 'select dates');
  if (day.month() !== local().month()) await press(page, 'Next >');
  for (const _ of ['first', 'last']) await press(page, day.format('D MMMM YYYY'));
  await press(page, 'proceed');
}

test.beforeEach(({ signIn }) => signIn('aina@korvi.test'));

test('a car that comes late never takes the place of the one that was opened', async ({ page, world }) => {
  const [city, myvi] = [linkTo(world, 'City'), linkTo(world, 'Myvi')];
  const cityRequest = `GET /core/v1/listings/${city.id}`;
  world.next(cityRequest).delay(3000);
  const late = page.waitForResponse((answer) => answer.url().includes(city.id));

  await startWithLink(page, city);
  await expect.poll(() => world.sent(cityRequest).length).toBe(1);
  await press(page, 'Back');
  await followLink(page, myvi);
  await shows(page, 'Perodua Myvi 2022');
  await late;
  await choosePeriod(page);
  await expect(button(page, 'next')).toBeVisible();
  await shows(page, 'Perodua Myvi 2022');
  expect(world.sent(CHECK).map(({ body }) => body.listingUUID)).toEqual([myvi.id]);
});

test('a price is asked for until it comes, and looked at once more before the checkout', async ({
  context,
  page,
  world,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 3.1, longitude: 101.6 });
  await startWithLink(page, linkTo(world, 'Myvi'));
  world.next(CHECK).fail(500);
  await choosePeriod(page);
  await expect(button(page, 'next')).toBeHidden();
  await press(page, 'Try again');

  await press(page, 'next');
  await expect(heading(page, 'Checkout')).toBeVisible();
  const checks = world.sent(CHECK).slice(0, 3);
  expect(checks.map(({ body }) => body.lat)).toEqual([3.1, 3.1, undefined]);
  const told = world.stream.map(({ data }) => (data as { type: string }).type);
  expect(told).toEqual(expect.arrayContaining(['view_listing', 'request_book']));
});

test('the page shows the beginning of what is long, and the rest on demand', async ({ page, world }) => {
  await startWithLink(page, linkTo(world, 'City'));
  await press(page, 'read more');
  await press(page, 'read less');
  await expect(button(page, 'read more')).toBeVisible();

  await followLink(page, linkTo(world, 'Myvi'));
  await press(page, 'read all 2 reviews');
  await expect(heading(page, /^\d+ Reviews$/)).toBeVisible();
  await expect(page.getByText('We met ten minutes late', { exact: false })).toBeVisible();
});
