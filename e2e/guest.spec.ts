import type { Locator, Page } from '@playwright/test';
import { encipher } from '../backend/cipher';
import type { World } from '../backend/server/world';
import { expect, test } from './fixtures';

const CATALOGUE = 'GET /core/v1/guest/explore';
const LOCATION = 'GET /core/v1/place/user-location';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** Rows further down are not there yet. */
async function scrollTo(page: Page, place: Locator) {
  await button(page, 'Perodua Myvi 2022').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(place).toBeInViewport({ timeout: 300 });
  }).toPass();
}

const countriesAsked = (world: World) =>
  world.sent(CATALOGUE).map(({ headers }) => headers['x-country-code']);

test('a guest looks at a car and its photos, and is led to sign up', async ({ page, world }) => {
  await page.goto('/');
  await button(page, 'Perodua Myvi 2022').click();
  await expect(page.getByText('Hosted by Farid Ismail')).toBeVisible();
  await button(page, 'All 9 photos').click();
  await button(page, 'Interior 2').click();
  const viewer = page.getByRole('dialog');
  await expect(viewer.getByRole('img', { name: '8 / 9' })).toBeInViewport();
  await button(page, 'Next').click();
  await expect(viewer.getByRole('img', { name: '9 / 9' })).toBeInViewport();
  await button(page, 'Close').click();
  await button(page, 'Back').last().click();
  await button(page, 'LOGIN / SIGN UP').last().click();
  await expect(tab(page, 'Account')).toHaveAttribute('aria-selected', 'true');

  const [asked] = world.sent(CATALOGUE);
  expect(asked?.query.deviceId).toBeTruthy();
  expect(asked?.headers.authorization).toBeUndefined();
});

test('a car that is gone says so and leads back to the others', async ({ page, world }) => {
  await page.goto(`/?page=listing&id=${encodeURIComponent('../../user')}`);
  await expect(page.getByText('This car is no longer here')).toBeVisible();
  await expect(button(page, 'Perodua Myvi 2022')).toBeVisible();
  expect(world.sent('GET /core/v1/user')).toEqual([]);
});

test('a guest whose country is only a guess chooses it', async ({ page, world }) => {
  world.next(LOCATION).fail(500);
  await page.goto('/');
  const chooser = page.getByRole('dialog');
  await expect(chooser.getByText('Where are you exploring from?')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByRole('radio', { name: 'Malaysia' }).click();
  await page.getByRole('radio', { name: 'Indonesia' }).click();
  await button(page, 'Next').click();
  await expect(button(page, 'Toyota Avanza 2022')).toBeVisible();
  await expect(chooser).toHaveCount(0);
  expect(countriesAsked(world)).toEqual(['MY', 'ID']);
});

test('an unreadable or empty catalogue can be asked for again', async ({ page, world }) => {
  const unreadable = { data: encipher('[]', 'another passphrase') };
  world.next(CATALOGUE).answer(unreadable);
  world.next(CATALOGUE).drop();
  world.cars.length = 0;
  await page.goto('/');
  const title = page.getByText("Snap! something's not right.");
  for (const attempt of [1, 2, 3]) {
    await expect.poll(() => world.sent(CATALOGUE).length).toBe(attempt);
    await expect(title).toBeVisible();
    if (attempt === 3) world.reset();
    await button(page, 'Try again').click();
  }
  await expect(button(page, 'Perodua Myvi 2022')).toBeVisible();
});

test('a film stands above the seventh car, and ends when its tab is left', async ({ page, world }) => {
  const cars = world.cars.filter(({ country }) => country === 'MY').slice(0, 7);
  world.cars = cars;
  await page.goto('/');
  const film = button(page, /^Play: /);
  await scrollTo(page, film);
  await film.click();
  await expect(page.locator('video')).toBeVisible();
  await tab(page, 'Host').click();
  await tab(page, 'Explore').click();
  await expect(film).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);

  world.cars = cars.slice(0, 6);
  await page.reload();
  await scrollTo(page, page.getByText('Login or sign up to view more'));
  await expect(film).toHaveCount(0);
});
