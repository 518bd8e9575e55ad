/*
 * Gives the app answers of the wrong shape and checks that it stays usable and recovers. The first
 * two tests replace answers in the browser with `page.route`; the generated ones set them in the
 * backend through `world.next`. In both ways the odd answer is in place before the page loads, and
 * is taken back before the app is loaded or asked again.
 */
import type { Page } from '@playwright/test';
import type { NextAnswer } from 'backend/server/nextAnswer';
import { button, expect, heading, logIn, openTab, press, tab, test } from './fixtures';

const FARID = 'farid@korvi.test';

const trip = { requestStartAt: '2026-03-01T01:00:00Z', requestEndAt: '2026-03-02T01:00:00Z' };
/**
 * The odd records are made from this one by setting its listing or its user to null, so a single
 * part is wrong at a time.
 */
const request = { ...trip, status: 'requested', tag: 'new-request', listing: { uuid: 'myvi' } };

/**
 * Each key is the end of a path below /core/v1/ and each value is the whole answer. Some lists mix
 * null with records, to see whether one bad entry spoils its neighbours.
 */
const ODD = {
  'app-settings': { cities: null, brands: 'none' },
  home: {
    marketingBanners: null,
    collections: null,
    popularCars: {},
    bookmarkCars: [null, { uuid: 'myvi', model: null, pricing: null }],
  },
  'pending-actions': { pendingActions: [null, { userType: 'guest', type: 'upcomingBooking', data: 'soon' }] },
  listings: [null, { uuid: 'myvi', status: 'approved', model: null }],
  reservation: [
    { ...request, id: 1, listing: null },
    { ...request, id: 2, user: null },
  ],
  kyc: { type: 'ic-passport' },
};

test('an answer with odd records spoils only the part of the page that shows them, and only until the next one', async ({
  page,
  signIn,
}) => {
  // Collects uncaught errors from before the first load until the end, so the check on the last
  // line covers the odd answers and the recovery alike.
  const crashes: Error[] = [];
  page.on('pageerror', (error) => crashes.push(error));
  for (const [path, json] of Object.entries(ODD)) {
    await page.route(`**/core/v1/${path}`, (route) => route.fulfill({ json }));
  }
  await signIn(FARID);
  await page.goto('/');
  await expect(heading(page, 'Your favorites')).toBeVisible();
  await openTab(page, 'HOST');
  // Two reservations were sent and one is counted: the other is left out without emptying the
  // list.
  await expect(tab(page, 'New (1)')).toBeVisible();
  await openTab(page, 'ACCOUNT');
  await expect(page.getByText('Farid Ismail')).toBeVisible();

  await page.unrouteAll();
  await page.reload();
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  expect(crashes).toEqual([]);
});

test('bookings that the app can not read are not told as none', async ({ page, signIn }) => {
  const answer = (json: object[]) => page.route('**/booking/my-requests', (route) => route.fulfill({ json }));
  await signIn('aina@korvi.test');
  // Nothing has been loaded yet, so the app has no bookings to fall back on and must report the
  // failure instead of an empty list.
  await answer([{ ...request, listing: null }]);
  await page.goto('/');
  await openTab(page, 'BOOKINGS');
  await expect(page.getByText('This did not load').first()).toBeVisible();
  await page.unrouteAll();
  await press(page, 'Try again');
  const active = button(page, 'START DRIVING');
  await expect(active).toBeVisible();

  // The same odd answer comes again, but now good bookings have been loaded before. Those must
  // stay in view.
  await answer([{ ...request, listing: null }]);
  // The wait for the app's console message starts before the reload, or the message could pass
  // unheard. Once it has come and the network is quiet, the odd answer has had its chance to
  // remove the booking.
  const answered = page.waitForEvent('console', (message) => message.text().includes('my-requests'));
  await page.reload();
  await openTab(page, 'BOOKINGS');
  await answered;
  await page.waitForLoadState('networkidle');
  await expect(active).toBeVisible();
});

/** What each tab asks for when it is first opened. */
const REQUESTS = {
  EXPLORE: ['home', 'pending-actions', 'user', 'app-settings', 'booking/count', 'user/consents'],
  HOST: ['listings', 'reservation'],
  ACCOUNT: ['kyc'],
};

/**
 * The keys become part of the test titles. The values are functions because each test has a
 * `world` of its own to prepare.
 */
const ANSWERS: Record<string, (answer: NextAnswer) => NextAnswer> = {
  null: (answer) => answer.answer(null),
  'an empty record': (answer) => answer.answer({}),
  401: (answer) => answer.fail(401, { message: 'Sign in first' }),
};

async function isUsable(page: Page) {
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  await openTab(page, 'HOST');
  await expect(tab(page, /^New/)).toBeVisible();
  await openTab(page, 'ACCOUNT');
  await expect(page.getByText('Farid Ismail')).toBeVisible();
  // Signing out comes last, so nothing that needs the member can follow this check.
  await press(page, 'SIGNOUT');
  await press(page, 'YES');
  await expect(page.getByText('guest mode')).toBeVisible();
}

// Three answers for nine paths make 27 tests.
for (const [odd, make] of Object.entries(ANSWERS)) {
  for (const [asking, paths] of Object.entries(REQUESTS)) {
    for (const path of paths) {
      test(`the tabs survive ${odd} in answer to "${path}", and all is well after a restart`, async ({
        page,
        signIn,
        world,
      }) => {
        await signIn(FARID);
        make(world.next(`GET /core/v1/${path}`)).always();
        // Begun before the page loads, so an early answer is not missed. Comparing the pathname
        // leaves out any query.
        const answered = page.waitForResponse((answer) => new URL(answer.url()).pathname.endsWith(path));
        await page.goto('/');
        await openTab(page, asking);
        await answered;
        for (const name of ['EXPLORE', 'HOST', 'ACCOUNT']) await openTab(page, name);

        world.answerAsUsual();
        await page.reload();
        const guest = page.getByText('guest mode');
        // `isVisible` below does not wait. Waiting here for either outcome makes sure that the app
        // has decided between guest and member before it is asked.
        await expect(guest.or(heading(page, 'Popular cars near you'))).toBeVisible();
        // A refused sign-in has ended: the member logs in again.
        if (await guest.isVisible()) {
          await openTab(page, 'ACCOUNT');
          await press(page, 'login');
          await logIn(page, FARID);
        }
        await isUsable(page);
      });
    }
  }
}
