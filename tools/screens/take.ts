/*
 * Signs in to the app in each test, brings up one page and saves a picture of it. The world and
 * the browser's clock start from the same `NOW`, so both agree on the day. The tests differ in how
 * they reach their page; `take` then waits for a locator that shows the page is ready.
 */
import path from 'node:path';
import type { Locator, Page } from '@playwright/test';
import { searches } from 'backend/insurance/vehicles';
import { button, expect, press, test } from '../../e2e/fixtures';

/** Always the same morning: the pictures change with the app, not with the day on which they are taken. */
const NOW = '2027-01-13T10:10:00+08:00';
const AINA = 'aina@korvi.test';
const FARID = 'farid@korvi.test';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 3.139, longitude: 101.6869 } });

test.beforeEach(async ({ page, world }) => {
  world.reset('default', NOW);
  // Set before the test opens a page, so that the app's scripts read this time from their first
  // line.
  await page.clock.install({ time: NOW });
});

/** White pages would have no edges in the README, which is white itself. */
const FRAME = `
  body { background: transparent; }
  #root { border-radius: 32px; }
  #root::after { content: ''; position: absolute; inset: 0; border: 2px solid #d0d0d8; border-radius: 32px; }
`;

/** Takes the picture once `sight` is there, all photos have come, and nothing has moved for half a second. */
async function take(page: Page, name: string, sight: Locator) {
  const file = path.join(__dirname, '../../docs/screens', `${name}.webp`);
  // An empty buffer equals no screenshot, so at least two rounds are needed.
  let last: Buffer = Buffer.alloc(0);
  await expect(sight.last()).toBeInViewport();
  // Each round overwrites the same file, so the one that stays is the picture that matched the
  // round before.
  await expect(async () => {
    const before = last;
    last = await page.screenshot({ path: file, quality: 80, omitBackground: true, style: FRAME });
    // Checked after `last` is set: a round that fails here still leaves its picture for the next
    // to compare with. A page without images passes.
    expect(await page.evaluate(() => [...document.images].every(({ complete }) => complete))).toBe(true);
    expect(last.equals(before)).toBe(true);
  }).toPass({ intervals: [500] });
}

/** Looks for cars from Saturday to Monday. */
async function searchWeekend(page: Page) {
  await page.goto('/?page=home');
  await press(page, '+ add dates');
  // These are the Saturday and Monday after `NOW`, a Wednesday. The labels are fixed, so they have
  // to move along with it.
  await press(page, '16 January 2027');
  await press(page, '18 January 2027');
  await press(page, 'show cars');
}

test('home', async ({ page, signIn }) => {
  await signIn(AINA);
  await page.goto('/');
  await take(page, 'home', button(page, 'VIEW DETAILS'));
});

test('cars for a weekend', async ({ page, signIn }) => {
  await signIn(AINA);
  await searchWeekend(page);
  await take(page, 'results', page.getByText(/search results/));
});

test('a car with its total', async ({ page, signIn }) => {
  await signIn(AINA);
  await searchWeekend(page);
  await press(page, /^Perodua Bezza/);
  await take(page, 'car', page.getByText('Price Breakdown'));
});

test('a booking on the day of the trip', async ({ page, signIn }) => {
  await signIn(AINA);
  await page.goto('/?page=rent');
  await take(page, 'booking', button(page, 'START DRIVING'));
});

test("a host's earnings", async ({ page, signIn }) => {
  await signIn(FARID);
  await page.goto('/?page=payments');
  await press(page, 'Your Earnings');
  await take(page, 'earnings', page.getByText('Total earnings'));
});

test('an insurance quotation', async ({ page, signIn, world }) => {
  const ask = world.as(world.member(FARID));
  // The quotation is prepared by requests alone, before the page opens. The order matters: this
  // one makes the search whose id the next two send.
  await ask('POST /insurance/explore/getVehicleInfo', {
    vehicleLicenseId: 'VHK1001',
    identityNumber: '900101145678',
    postalCode: '59000',
  });
  // Takes the first search there is. If there were none, the ids below would be undefined and not
  // throw here.
  const [search] = searches(world).values();
  const searchId = search?.search_id;
  const avCode = search?.avVariantList.VariantGrp[0]?.AvCode;
  await ask('POST /insurance/quotes/allianz', { searchId, productId: 11, coverageId: 21, avCode });
  await ask('PUT /insurance/quotes', { searchId });
  await signIn(FARID);
  await page.goto('/?page=insurance');
  await take(page, 'insurance', page.getByText(/^Price after/));
});
