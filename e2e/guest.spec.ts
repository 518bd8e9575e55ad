/*
 * Follows visitors who have not logged in through the catalogue, a car's page and the login, often
 * with answers that are late, failed, unreadable or empty. Such answers are made in two places:
 * `world.next` queues them at the test server, while `page.route` catches requests in the browser
 * before they get there. Either has to be set up before the step that sends the request. What the
 * app asked for is read back with `world.sent`.
 */
import { shipped } from 'App/base/translations/shipped';
import type { Locator, Page } from '@playwright/test';
import { encipher } from 'backend/base/cipher';
import { cars } from 'backend/car/cars';
import { carNamed } from 'backend/car/seed';
import type { TestWorld } from 'backend/server/world';
import { button, expect, heading, isOnTab, logIn, openTab, press, test } from './fixtures';

const CATALOGUE = 'GET /core/v1/guest/explore';
const MYVI = /^Perodua Myvi 2022, /;

/** The list draws only the rows near the view, so this scrolls until the place is there. */
async function scrollTo(page: Page, place: Locator) {
  // The wheel acts on what lies under the pointer, so the pointer is first put over a car. Each
  // round then scrolls 400 pixels down and looks for up to 300 ms. It never scrolls up, so the
  // place must lie further down the list.
  await button(page, MYVI).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(place).toBeInViewport({ timeout: 300 });
  }).toPass();
}

/**
 * Holds one entry for each catalogue request, in order, so a needless repeat shows up as well as a
 * wrong country.
 */
const countriesAsked = (world: TestWorld) =>
  world.sent(CATALOGUE).map(({ headers }) => headers['x-country-code']);

test('a guest looks at a car and its photos, and is back at the car once they have logged in', async ({
  page,
  world,
}) => {
  await page.goto('/');
  await press(page, MYVI);
  await expect(page.getByText('Hosted by Farid Ismail')).toBeVisible();
  await press(page, 'All 9 photos');
  await press(page, 'Interior 2');
  const viewer = page.getByRole('dialog');
  // The viewer opens at the eighth of nine photos, so one press on Next reaches the last.
  await expect(viewer.getByRole('img', { name: '8 / 9' })).toBeInViewport();
  await press(page, 'Next');
  await expect(viewer.getByRole('img', { name: '9 / 9' })).toBeInViewport();
  await press(page, 'Close');
  await press(page, 'Back');
  await press(page, 'LOGIN / SIGN UP');
  await isOnTab(page, 'Account');

  const [asked] = world.sent(CATALOGUE);
  // This check also supports the next one: if no request had come, a missing authorization header
  // would prove nothing, but a missing device ID fails here.
  expect(asked?.query.deviceId).toBeTruthy();
  expect(asked?.headers.authorization).toBeUndefined();

  await press(page, 'login');
  await logIn(page, 'aina@korvi.test');
  await expect(button(page, 'SELECT DATES')).toBeVisible();
  await expect(heading(page, 'Perodua Myvi 2022')).toBeVisible();
});

test('a car shows at once what its card knew, while the rest loads', async ({ page, world }) => {
  // `hold` returns the function that releases the answer. Until it is called, the page has only
  // what the card gave it.
  const answer = world.next(`GET /core/v1/guest/listings/${carNamed(world, 'Myvi').uuid}`).hold();
  await page.goto('/');
  await press(page, MYVI);
  await expect(heading(page, 'Perodua Myvi 2022')).toBeVisible();
  await expect(page.getByText('Hosted by Farid Ismail')).toHaveCount(0);
  answer();
  await expect(page.getByText('Hosted by Farid Ismail')).toBeVisible();
});

test('the first page says all that it has to before the texts of the other pages have come', async ({
  page,
}) => {
  const english: Readonly<Record<string, string>> = shipped.translatable.en;
  // Texts that exist only in these files can now never arrive, so a gap on the first page stays
  // visible instead of closing after a moment.
  await page.route(/\/more[.-]/, (route) => route.abort());
  await page.goto('/');
  const findKeys = async () => {
    const said = await page
      .locator('[aria-label], [dir=auto]')
      .evaluateAll((all) => all.flatMap((one) => [one.getAttribute('aria-label'), one.textContent]));
    // A text that has not come is shown as its key. With { save: 'Save it' } a drawn "save" is
    // reported; with { Save: 'Save' } a drawn "Save" is not, as key and text are the same.
    return said.filter((text) => text && Object.hasOwn(english, text) && english[text] !== text);
  };
  const hint = 'Put these texts into one of the files that App/base/translations/en/first.ts names';
  await expect(button(page, /^Perodua Myvi 2022/)).toBeVisible();
  expect(await findKeys(), hint).toEqual([]);
  // More rows are drawn on the way down, so the texts are gathered a second time at the end.
  await scrollTo(page, page.getByText('Login or sign up to view more'));
  expect(await findKeys(), hint).toEqual([]);
});

test('the first page is drawn when one of its files comes late', async ({ page }) => {
  await page.route('**/shared-*.js', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1500));
    await route.continue();
  });
  await page.goto('/');
  await expect(button(page, /^Perodua Myvi 2022/)).toBeVisible();
});

test('a car that is gone says so and leads back to the others', async ({ page, world }) => {
  await page.goto(`/?page=listing&id=${encodeURIComponent('../../user')}`);
  await expect(page.getByText('This car is no longer here')).toBeVisible();
  await expect(button(page, MYVI)).toBeVisible();
  // Put unescaped behind /core/v1/guest/listings/, the id '../../user' would climb two steps and
  // ask for /core/v1/user.
  expect(world.sent('GET /core/v1/user')).toEqual([]);
});

test('a guest whose country is only a guess chooses it, and not over another tab', async ({
  page,
  world,
}) => {
  let fail = () => {};
  const isHeld = new Promise<void>((done) => {
    fail = done;
  });
  await page.route('**/place/user-location*', (route) => isHeld.then(() => route.fulfill({ status: 500 })));
  await page.goto('/');
  await openTab(page, 'Account');
  const chooser = page.getByRole('dialog');
  // The wait begins before the answer is released, or the answer could pass unnoticed.
  const guessed = page.waitForResponse('**/place/user-location*');
  fail();
  await guessed;
  await expect(button(page, 'login')).toBeVisible();
  await expect(chooser).toHaveCount(0);
  await openTab(page, 'Explore');
  await expect(chooser.getByText('Where are you exploring from?')).toBeVisible();
  // The choice cannot be skipped: Escape leaves the dialog open, and Next stays disabled until a
  // country is picked.
  await page.keyboard.press('Escape');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByRole('radio', { name: 'Malaysia' }).click();
  await page.getByRole('radio', { name: 'Indonesia' }).click();
  await press(page, 'Next');
  await expect(button(page, /^Toyota Avanza 2022, /)).toBeVisible();
  await expect(chooser).toHaveCount(0);
  // MY was the guess and ID is the final choice. Passing over Malaysia on the way asks for
  // nothing.
  expect(countriesAsked(world)).toEqual(['MY', 'ID']);
});

test('an unreadable or empty catalogue can be asked for again', async ({ page, world }) => {
  const unreadable = { data: encipher('[]', 'another passphrase') };
  world.next(CATALOGUE).answer(unreadable);
  world.next(CATALOGUE).drop();
  // Serves the third attempt. The first two use up the queued answers in order: one enciphered
  // with another passphrase, then one that is dropped.
  cars(world).length = 0;
  await page.goto('/');
  const title = page.getByText("Snap! something's not right.");
  for (const attempt of [1, 2, 3]) {
    await expect.poll(() => world.sent(CATALOGUE).length).toBe(attempt);
    await expect(title).toBeVisible();
    // The cars have to be back before the last press, so that the fourth request finds them.
    if (attempt === 3) world.reset();
    await press(page, 'Try again');
  }
  await expect(button(page, MYVI)).toBeVisible();
});

test('a film stands above the seventh car, and ends when its tab is left', async ({ page, world }) => {
  const all = cars(world);
  const seven = all.filter(({ country }) => country === 'MY').slice(0, 7);
  // The list is refilled in place, since a new array would be known to this test alone.
  all.splice(0, all.length, ...seven);
  await page.goto('/');
  const film = button(page, /^Play: /);
  await scrollTo(page, film);
  await film.click();
  await expect(page.locator('video')).toBeVisible();
  await openTab(page, 'Host');
  await openTab(page, 'Explore');
  await expect(film).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);

  // Six cars leave no seventh for the film to stand above. Scrolling to the end of the list shows
  // that it is gone and not merely still undrawn.
  all.pop();
  await page.reload();
  await scrollTo(page, page.getByText('Login or sign up to view more'));
  await expect(film).toHaveCount(0);
});
