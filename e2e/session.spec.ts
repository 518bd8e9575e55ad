/*
 * Drives the app in one or two tabs and checks who counts as logged in after tokens run out,
 * vanish or are renewed, after a sign-out, and after late answers to a log-in. The member tests
 * share a start in which somebody is signed in and home is shown; the last two begin as visitors.
 * Tabs of one browser context share localStorage, so a change to the session in one reaches the
 * other. The world holds answers back and records the requests that the tests count.
 */
import type { Page } from '@playwright/test';
import { signIns } from 'backend/person/signIns';
import { expect, field, heading, logIn, openTab, press, test } from './fixtures';

const AINA = 'aina@korvi.test';
const LOGIN = 'POST /core/v1/auth/login';
const RENEWAL = 'POST /core/v1/auth/refresh-token';

const isVisitor = (page: Page) => expect(page.getByText('guest mode')).toBeVisible();
const isMember = (page: Page) => expect(heading(page, /Search for a car/)).toBeVisible();
const askedAgain = (page: Page) => page.getByText('Please log in again');

test.describe('a member', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await signIn(AINA);
    await page.goto('/');
    await isMember(page);
  });

  test('whose token has run out goes on without logging in again', async ({ page, world }) => {
    // A day has 86,400,000 ms, so this is 61 days.
    world.clock.advance(61 * 86_400_000);
    await openTab(page, 'HOST');
    await expect(page.getByText('Did you know?')).toBeVisible();
    expect(world.sent(RENEWAL)).toHaveLength(1);
  });

  test('whom the service knows no more is asked to log in, in all tabs, once', async ({
    context,
    page,
    world,
  }) => {
    const other = await context.newPage();
    await other.goto('/');
    await isMember(other);
    // Emptying the array in place leaves no token that the service still knows, while both tabs
    // keep theirs.
    signIns(world).tokens.length = 0;
    // Both tabs say it at the same time, for a few seconds.
    const asked = [page, other].map((tab) => askedAgain(tab).waitFor());
    // The waits above must already be running, because the message soon goes away: looking at one
    // tab after the other could miss it. The event goes to this tab alone; the other has to learn
    // of the loss from it.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await Promise.all(asked);
    for (const tab of [page, other]) await isVisitor(tab);
    await page.reload();
    await isVisitor(page);
    await expect(askedAgain(page)).toBeHidden();
  });

  test('who signs out is signed out in all tabs, and leaves nothing on the device', async ({
    context,
    page,
  }) => {
    const other = await context.newPage();
    // This tab hears late of the sign-out, and stores home's feeds once more in between.
    await other.addInitScript(() => {
      // Keeps the last copy, because the key may be gone from storage by the time the sign-out is
      // heard of here.
      let feeds: string | undefined;
      setInterval(() => {
        feeds = localStorage['@homeFeeds'] ?? feeds;
      }, 50);
      addEventListener('storage', ({ key }) => {
        if (key !== 'userObj' || !feeds) return;
        const end = Date.now() + 200;
        // Blocks this tab's thread for 200 ms, so none of its code can react to the sign-out
        // before the feeds are written back.
        while (Date.now() < end);
        localStorage['@homeFeeds'] = feeds;
      });
    });
    await other.goto('/');
    await isMember(other);
    await openTab(page, 'ACCOUNT');
    await press(page, 'SIGNOUT');
    await press(page, 'YES');
    await isVisitor(other);
    await other.bringToFront();
    await expect
      .poll(() => other.evaluate(() => JSON.stringify({ ...localStorage })))
      .not.toMatch(/aina|rahman|homeFeeds/i);
  });

  // With 5 the stored date is still ahead; with -1 it passed a day ago. Both must lead to a single
  // renewal.
  for (const days of [5, -1]) {
    test(`whose token has ${days} days left gets one new one for both tabs`, async ({
      context,
      page,
      world,
    }) => {
      await page.evaluate((left) => {
        const token = JSON.parse(localStorage.tokenObj);
        const expiresIn = new Date(Date.now() + left * 86_400_000).toISOString();
        localStorage.tokenObj = JSON.stringify({ ...token, expiresIn });
      }, days);
      const other = await context.newPage();
      // Both tabs start at once with the same stored token, so each has a reason to renew it.
      await Promise.all([page.reload(), other.goto('/')]);
      for (const tab of [page, other]) await isMember(tab);
      await expect.poll(() => world.sent(RENEWAL)).toHaveLength(1);
      for (const tab of [page, other]) await openTab(tab, 'HOST');
      for (const tab of [page, other]) await expect(tab.getByText('Did you know?')).toBeVisible();
    });
  }
});

test('a late answer to a log-in that was given up does not replace who has logged in since', async ({
  page,
  world,
}) => {
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, 'login');
  const answer = world.next(LOGIN).hold();
  await logIn(page, AINA);
  // The first request must have taken the hold before the page is left, or the second log-in could
  // be the one held.
  await expect.poll(() => world.sent(LOGIN)).toHaveLength(1);
  await page.goBack();
  await press(page, 'login');
  await logIn(page, 'farid@korvi.test');
  await isMember(page);
  answer();
  // That nothing happens cannot be waited for, so the late answer gets half a second to do its
  // work.
  await page.waitForTimeout(500);
  expect(await page.evaluate(() => localStorage.userObj)).toContain('farid@korvi.test');
  await page.reload();
  await openTab(page, 'ACCOUNT');
  await expect(page.getByText('Farid Ismail')).toBeVisible();
});

test('a log-in whose page was left signs in, unless somebody has begun to type in another form', async ({
  page,
  world,
}) => {
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  const leaveLogIn = async () => {
    await press(page, 'login');
    // Listening starts before the form is sent, so the request cannot slip by. Once it is out, the
    // page is left, and the caller decides when the answer comes.
    const asked = page.waitForRequest(/auth\/login$/);
    const answer = world.next(LOGIN).hold();
    await logIn(page, AINA);
    await asked;
    await page.goBack();
    return answer;
  };
  const answerFirst = await leaveLogIn();
  await press(page, 'Sign up');
  await field(page, 'Email').fill('siti');
  answerFirst();
  await page.waitForTimeout(500);
  await expect(field(page, 'Email')).toHaveValue('siti');
  await page.goBack();
  // This time no other form has been touched, so the same late answer may lead to home.
  const answerSecond = await leaveLogIn();
  answerSecond();
  await isMember(page);
});
