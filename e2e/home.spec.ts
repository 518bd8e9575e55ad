/*
 * Exercises the home page of a signed-in member: which requests it sends, what stays on the screen
 * when they fail, which sections appear, and how it responds to mouse, wheel and keyboard. The
 * sign-in runs before each test, as it has to come before the page is opened. Where an answer
 * matters, it is queued with `world.next` first; then the page is opened, reloaded or returned to,
 * and the requests or the screen are compared.
 */
import type { HomeFeed } from 'App/services/records';
import type { TestWorld } from 'backend/server/world';
import { button, expect, followLink, heading, leaveAndReturn, openTab, press, test } from './fixtures';

const AINA = 'aina@korvi.test';
const HOME = 'GET /core/v1/home';
const PENDING = 'GET /core/v1/pending-actions';
const CONSENTS = 'POST /core/v1/user/consents';

/**
 * The feed and the pending actions are counted side by side because they are loaded together: [2,
 * 2] means that both have been asked for twice.
 */
const counts = (world: TestWorld) => [world.sent(HOME).length, world.sent(PENDING).length];

test.beforeEach(({ signIn }) => signIn(AINA));

test('the home page needs no position, and stays when a reload fails', async ({ page, world }) => {
  await page.goto('/');
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  await expect(button(page, /Book a driver/)).toBeVisible();
  expect(world.sent(HOME).map(({ query }) => query)).toEqual([{}]);

  await openTab(page, 'ACCOUNT');
  world.next(HOME).fail(500);
  await leaveAndReturn(page);
  // Waiting for the counts lets this load take its failure before the next one is queued. So the
  // return, the change of tab and the reload each fail once.
  await expect.poll(() => counts(world)).toEqual([2, 2]);

  world.next(HOME).fail(500);
  await openTab(page, 'EXPLORE');
  await expect.poll(() => counts(world)).toEqual([3, 3]);
  await expect(heading(page, 'Popular cars near you')).toBeVisible();

  world.next(HOME).fail(500);
  // A reload empties the page's memory, and this feed fails too, so the heading can only come from
  // something kept across loads.
  await page.reload();
  await expect.poll(() => counts(world)).toEqual([4, 4]);
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
});

test('cars near the member are asked for even when the position comes late', async ({
  context,
  page,
  world,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 5.4, longitude: 100.3 });
  // An init script runs before the page's own scripts, so the app never gets hold of the quick
  // version. `bind` keeps the geolocation object as `this`, without which the browser's method
  // would throw.
  await page.addInitScript(() => {
    const { geolocation } = navigator;
    const find = geolocation.getCurrentPosition.bind(geolocation);
    geolocation.getCurrentPosition = (...wish) => setTimeout(() => find(...wish), 2000);
  });
  await page.goto('/');
  // The first request goes out without a place instead of waiting two seconds for it; the second
  // follows once the position is there.
  await expect
    .poll(() => world.sent(HOME).map(({ query }) => query))
    .toEqual([{}, { lat: '5.4', lng: '100.3' }]);
});

for (const status of [503, 404]) {
  test(`a home page that was answered with ${status} can be asked for again, and the cities come with it`, async ({
    page,
    world,
  }) => {
    world.next(HOME).fail(status);
    // The feed and the settings fail together, and a single press has to bring back what depends
    // on either of them.
    world.next('GET /core/v1/app-settings').fail(503);
    await page.goto('/');
    await press(page, 'Try again');
    await expect(heading(page, 'Your favorites')).toBeVisible();
    await expect(heading(page, 'Top cities')).toBeVisible();
  });
}

test('a section with too few cars is left out', async ({ page, world }) => {
  // Fetched before the answers below are queued, or this request could take one of them.
  const feed = (await world.as(world.member(AINA))(HOME)) as HomeFeed;
  // Both sections are cut from the popular cars, so the feed must hold at least four of them for
  // the counts to be true.
  const withCars = (popular: number, favourites: number) => ({
    ...feed,
    popularCars: feed.popularCars.slice(0, popular),
    bookmarkCars: feed.popularCars.slice(0, favourites),
  });
  // In the first load two popular cars are too few for their section, while three favorites are
  // enough for theirs. In the second, three popular cars bring their section back, and MORE
  // appears along with the fourth favorite.
  world.next(HOME).answer(withCars(2, 3));
  world.next(HOME).answer(withCars(3, 4));

  await page.goto('/');
  await expect(heading(page, 'Your favorites')).toBeVisible();
  await expect(heading(page, 'Popular cars near you')).toBeHidden();
  await expect(button(page, 'MORE')).toBeHidden();

  await leaveAndReturn(page);
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  await expect(button(page, 'MORE')).toBeVisible();
});

test('a member is asked for consent to changed terms until they have given it', async ({ page, world }) => {
  world.member(AINA).consents = [];
  await page.goto('/');
  await expect(heading(page, /^We have updated our Terms/)).toBeVisible();
  // Pressed twice, as a browser's own dialog can refuse the first Escape and still close on the
  // second.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await press(page, 'Continue');

  await expect(heading(page, 'Terms of service')).toBeVisible();
  world.next(CONSENTS).fail(500);
  await press(page, /^AGREE/);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, /^AGREE & CONTINUE/);
  await expect(heading(page, 'Privacy policy')).toBeVisible();
  await press(page, 'AGREE');
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  const sent = world.sent(CONSENTS).map(({ body }) => body.types);
  // The terms are sent again after the failure. The last request names both types, not just the
  // one that was added.
  expect(sent).toEqual([['tnc'], ['tnc'], ['tnc', 'privacy-policy']]);

  const asked = page.waitForResponse(/user\/consents$/);
  await page.reload();
  // The heading is missing at first in any case. Only after this answer does its absence show that
  // the consents were remembered.
  await asked;
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  await expect(heading(page, /^We have updated our Terms/)).toBeHidden();
});

test('a campaign that did not load is not said to have ended', async ({ page, world }) => {
  await page.goto('/');
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  await followLink(page, { page: 'banner', id: '../user' });
  await expect(page.getByText('This promotional campaign has ended.')).toBeVisible();
  await expect(heading(page, 'Popular cars near you')).toBeVisible();
  // The slash arrives as %2F, so the id stays one part of the path. Unescaped, '../user' would
  // have led to /core/v1/user.
  expect(world.sent('GET /core/v1/banners/..%2Fuser')).toHaveLength(1);

  // A 503 tells nothing about the campaign, so the app has to offer another try here, unlike for
  // the unknown id above.
  world.next('GET /core/v1/banners/:id').fail(503);
  await followLink(page, { page: 'banner', id: 'weekend-away' });
  await press(page, 'Try again');
  await expect(page.frameLocator('iframe').getByText('A weekend away, 20% off')).toBeVisible();
});

test('a mouse can pull a row of cars, and the end of the pull opens no car', async ({ page }) => {
  await page.goto('/');
  const car = button(page, /^Perodua Myvi 2022 Bangsar/);
  await car.scrollIntoViewIfNeeded();
  const before = await car.boundingBox();
  if (!before) throw new Error('The row of cars is not in view');
  // The car is gripped 180 pixels from its left edge. It moves 120 to the left together with the
  // pointer, so the button is released over the same car, where it could count as a click.
  const [x, y] = [before.x + 180, before.y + 40];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 120, y, { steps: 5 });
  await page.mouse.up();
  // A precision of -1 accepts a difference of less than 5 pixels.
  await expect.poll(async () => (await car.boundingBox())?.x).toBeCloseTo(before.x - 120, -1);
  // If the pull had opened the car, its page would lie over this row.
  await page.waitForTimeout(500);
  // An ordinary click must still work: the pull may swallow its own click, but not the next one.
  await car.click();
  await expect(heading(page, 'Booking Period')).toBeVisible();
});

test('a mouse wheel beside the column scrolls the page', async ({ page }) => {
  await page.setViewportSize({ width: 1200, height: 800 });
  await page.goto('/');
  const cities = heading(page, 'Top cities');
  await expect(cities).not.toBeInViewport();
  // In a window 1200 pixels wide, this point lies beside the column and not on it.
  await page.mouse.move(100, 400);
  await page.mouse.wheel(0, 5000);
  await expect(cities).toBeInViewport();
});

test('a promotion stays in view while the keyboard is on it', async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  const promotion = page.getByRole('button', { name: /^Promotions 1/ }).first();
  // After a key press, browsers treat a focus set by script as one that came from the keyboard.
  await page.keyboard.press('Tab');
  await promotion.focus();
  // Waits for the end of a slide that had begun before.
  await promotion.hover();
  await page.clock.runFor(6000);
  // Time to slide away.
  await page.waitForTimeout(500);
  await expect(promotion).toBeInViewport({ ratio: 0.9 });
  await promotion.blur();
  // The same six seconds without focus must move the promotion, which proves that the focus had
  // held it before.
  await page.clock.runFor(6000);
  await expect(promotion).not.toBeInViewport({ ratio: 0.9 });
});
