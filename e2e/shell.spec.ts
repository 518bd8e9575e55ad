/*
 * Exercises what surrounds the single pages: the start of the app, its tabs, links and history,
 * and its recovery when files or answers fail to arrive. Most tests first arrange a disturbance,
 * through browser routes, a controlled clock or the world's next answer, and only then open or
 * reload the page. That order matters, since a route or a held answer does nothing for a request
 * that has already gone. The results are read from the open tab, headings, the address or the
 * requests that the world received.
 */
import { signIns } from 'backend/person/signIns';
import {
  button,
  expect,
  followLink,
  heading,
  isOnTab,
  linkFor,
  openTab,
  press,
  startWithLink,
  tab,
  test,
} from './fixtures';

const AINA = 'aina@korvi.test';

test('visitors see their first tab, and nothing goes wrong on the way', async ({ page }) => {
  const faults: string[] = [];
  page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
  page.on('pageerror', (error) => faults.push(error.message));
  await page.goto('/');
  await isOnTab(page, 'Explore');
  await expect(page).toHaveTitle('Explore · Korvi');
  await page.waitForLoadState('networkidle');
  expect(faults).toEqual([]);
});

test('the app comes although the line broke while its first file loaded', async ({ page }) => {
  // Limited to one time, so the first request for the file breaks and a second one gets through.
  await page.route(/web\/index-/, (route) => route.abort(), { times: 1 });
  const failure = page.waitForEvent('requestfailed');
  await page.goto('/');
  await failure;
  await isOnTab(page, 'Explore');
});

test('the page stays when an ad blocker stops a visitor counter that the operator has added', async ({
  page,
}) => {
  const counter = '<script defer src="https://counter.test/count.js"></script>';
  await page.route(/counter/, (route) => route.abort());
  let loads = 0;
  await page.route('/', async (route) => {
    loads += 1;
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace('</head>', `${counter}</head>`) });
  });
  // The clock is replaced before the page loads, so timers that the app sets on its start can be
  // run through below without waiting five real seconds.
  await page.clock.install();
  const failure = page.waitForEvent('requestfailed');
  await page.goto('/');
  await failure;
  await isOnTab(page, 'Explore');
  await page.clock.runFor(5000);
  // If the app were loading the page again, that request would have arrived before this one.
  await page.evaluate(() => fetch('/icon.svg'));
  expect(loads).toBe(1);
});

test('a car opens although the line broke while files loaded that several pages share', async ({ page }) => {
  await page.goto('/');
  const car = button(page, /^Perodua Myvi 2022/);
  await car.waitFor();
  // Remembers addresses, not a count: the first request for each shared file breaks, and a
  // repeated one passes. With two such files, both fail once before the car can open.
  const asked = new Set<string>();
  await page.route(/web\/shared-/, (route) => {
    const isFirst = !asked.has(route.request().url());
    asked.add(route.request().url());
    return isFirst ? route.abort() : route.continue();
  });
  await car.click();
  await press(page, 'TRY AGAIN');
  await expect(heading(page, 'Perodua Myvi 2022')).toBeVisible();
});

test('whoever listens to the app hears of each new page', async ({ page }) => {
  await page.goto('/');
  await press(page, /^Perodua Myvi 2022, Bangsar, RM/);
  // Focus on the new heading is what makes a screen reader announce the page.
  await expect(heading(page, 'Perodua Myvi 2022')).toBeFocused();
  await expect(page).toHaveTitle('Perodua Myvi 2022 · Korvi');
  await press(page, 'Back');
  await expect(page).toHaveTitle('Explore · Korvi');
});

test('a link that starts the app opens its page, once', async ({ page, signIn }) => {
  await signIn(AINA);
  await page.goto('/?page=rent&id=42');
  await isOnTab(page, 'Bookings');
  // The link's parameters must be gone from the address, or the reload below would open Bookings
  // again.
  await expect(page).toHaveURL('/');
  await page.reload();
  await isOnTab(page, 'Explore');
});

test('a link opens a tab over the first screen of a new member', async ({ page, world }) => {
  await startWithLink(page, linkFor(world, 'nurul@korvi.test'));
  await press(page, 'Okay');
  await expect(button(page, 'Verify now')).toBeVisible();
  await followLink(page, { page: 'cars' });
  await isOnTab(page, 'Host');
});

test('unknown pages lead members home and visitors nowhere', async ({ page, signIn }) => {
  await page.goto('/');
  await openTab(page, 'Account');
  await followLink(page, { page: 'home' });
  await isOnTab(page, 'Account');

  await signIn(AINA);
  await page.goto('/');
  await openTab(page, 'Account');
  // Every plain JavaScript object inherits a property of this name, so looking the page up in an
  // object without checking for own keys would seem to find one.
  await followLink(page, { page: 'constructor' });
  await isOnTab(page, 'Explore');
});

test('the Tab key passes over the tabs that are not in view', async ({ page }) => {
  await page.goto('/');
  // Waits until the first tab has a button that could take the focus; without it the test would
  // pass for want of anything to pass over.
  await expect(button(page, 'Map')).toBeVisible();
  await openTab(page, 'Account');
  await button(page, /^Language/).focus();
  await page.keyboard.press('Shift+Tab');
  await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0);
});

test('icons and the open tab can be seen in a contrast theme', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active', colorScheme: 'dark' });
  await page.goto('/');
  const explore = tab(page, 'EXPLORE');
  await expect(explore).toHaveCSS('outline-style', 'solid');
  // The icon's shape is a mask over a background colour. Forced colours would replace that
  // background, so it has to take the theme's text colour, white in this dark one.
  await expect(explore.locator('[style*="mask"]').first()).toHaveCSS(
    'background-color',
    'rgb(255, 255, 255)',
  );
});

test("the browser's buttons move through the screens", async ({ page }) => {
  await page.goto('/');
  await openTab(page, 'Account');
  await press(page, 'Sign up');
  const signUp = heading(page, 'Sign up');
  await expect(signUp).toBeVisible();
  await page.goBack();
  await isOnTab(page, 'Account');
  await page.goForward();
  await expect(signUp).toBeVisible();
  // Two steps back from Sign up pass over Account and end at Explore; two steps forward undo that.
  await page.evaluate(() => window.history.go(-2));
  await isOnTab(page, 'Explore');
  await page.evaluate(() => window.history.go(2));
  await expect(signUp).toBeVisible();
  await expect(page).toHaveURL('/');

  // The history entries outlive the reload, but the app starts on its first tab and must go on
  // from there.
  await page.reload();
  await isOnTab(page, 'Explore');
  await openTab(page, 'Host');
  await page.goBack();
  await isOnTab(page, 'Explore');
});

test('a silent translation service delays the start by five seconds at most', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(AINA);
  await page.goto('/');
  await isOnTab(page, 'Explore');
  // The answer would take 30 seconds. The 8 allowed below cover the five of the title and leave
  // three for the rest of the start.
  world.next('GET /translations/app').delay(30_000);
  await page.reload();
  await isOnTab(page, 'Explore', { timeout: 8000 });
});

test('the app starts with the country of the last time, and loads anew when it finds another one', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(AINA);
  // Gives one list per path, with the country of each request in the order of arrival. ['ID',
  // 'MY'] thus means one request with the stored country and one more with the country found.
  const countries = () =>
    ['user', 'home', 'app-settings'].map((path) =>
      world.sent(`GET /core/v1/${path}`).map(({ headers }) => headers['x-country-code']),
    );
  await page.addInitScript(() => localStorage.setItem('@countryCode', 'ID'));
  // Held back so that the first requests have to go out with the stored country.
  const answer = world.next('GET /core/v1/place/user-location').hold();
  await page.goto('/');
  await expect.poll(countries).toEqual(Array(3).fill(['ID']));
  answer();
  await expect.poll(countries).toEqual(Array(3).fill(['ID', 'MY']));
});

for (const email of [AINA, 'farid@korvi.test']) {
  test(`the server hears from ${email} only`, async ({ page, signIn, world }) => {
    await signIn(email);
    await page.goto('/');
    await isOnTab(page, 'Explore');
    await page.waitForLoadState('networkidle');
    const known = signIns(world).tokens.map(({ accessToken }) => `Bearer ${accessToken}`);
    const senders = new Set(world.received.map(({ headers }) => headers.authorization));
    // Requests without the header are left out. What remains must equal the issued tokens, so a
    // second sender or an unused token would both show.
    expect([...senders].filter(Boolean)).toEqual(known);
  });
}

test('a hasty double tap closes a window and presses nothing below it', async ({ page }) => {
  /** Says when the next taps come: on a busy machine, too much time goes by between the two of a double tap. */
  const setTapTime = (seconds: number) =>
    page.evaluate(
      (at) => Object.defineProperty(Event.prototype, 'timeStamp', { configurable: true, get: () => at }),
      seconds * 1000,
    );
  await page.goto('/');
  await openTab(page, 'Account');
  await setTapTime(1000);
  await page.getByRole('button', { name: /^Language/ }).dblclick();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // Below the last language lies the button that opens the support chat.
  await setTapTime(1001);
  await sheet.getByRole('radio').last().dblclick();
  await expect(sheet).toBeHidden();
  // The tab's name in the new language shows that the first tap counted; the missing dialog shows
  // that the second opened nothing.
  await isOnTab(page, 'Akaun');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // A further second on, a tap at the same place must work again.
  await setTapTime(1002);
  await press(page, /^Bahasa/);
  await expect(sheet).toBeVisible();
});

test('after an update of the server, a page whose code is gone leads to the new version', async ({
  page,
}) => {
  await page.goto('/');
  await openTab(page, 'Account');
  await page.route(/RegistrationScreen/, (route) => route.fulfill({ status: 403 }));
  // When the code of a screen fails to load, the app fetches its start page to see whether the
  // version has changed. Here it has not, so the advice is to check the connection.
  const looked = page.waitForResponse('/');
  await press(page, 'Sign up');
  await looked;
  await expect(page.getByText('check your connection')).toBeVisible();
  // A start page that names another script file is what tells the app of an update.
  const newPage = '<script src="/_expo/static/js/web/index-0.js" defer></script>';
  await page.route('/', (route) => route.fulfill({ contentType: 'text/html', body: newPage }));
  await press(page, 'Try again');
  await expect(page.getByText('Korvi was updated')).toBeVisible();

  // Both routes have to go, so that the next press gets the real start page and the screen's code
  // can load.
  await page.unrouteAll();
  await press(page, 'Try again');
  await isOnTab(page, 'Explore');
  await openTab(page, 'Account');
  await press(page, 'Sign up');
  await expect(heading(page, 'Sign up')).toBeVisible();
});
