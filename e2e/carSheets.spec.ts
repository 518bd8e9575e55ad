/*
 * Checks, from the opened page of the Myvi, that going back retraces the visited cars and hosts,
 * and that a failed report can be sent again unchanged.
 */
import { carNamed } from 'backend/car/seed';
import { button, expect, field, heading, press, test } from './fixtures';

// Signing in comes before the first page load, and both tests rely on the Myvi being open when
// they begin.
test.beforeEach(async ({ page, signIn }) => {
  await signIn('aina@korvi.test');
  await page.goto('/');
  await press(page, /^Perodua Myvi/);
});

test('leads from host to host through their cars, and back the same way', async ({ page }) => {
  await press(page, /^Hosted by Farid/);
  await expect(heading(page, 'More cars from Farid Ismail')).toBeVisible();
  await press(page, /^Honda City/);
  await press(page, /^Hosted by Farid/);
  await press(page, /^BMW 420i/);
  await expect(page.getByText('For weddings, anniversaries')).toBeVisible();
  // Farid was opened from two cars, so this way back passes a repeated host.
  await press(page, 'Back');
  await expect(page.getByText('Honda City 2023').last()).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('I wash her before every trip')).toBeVisible();
});

test('keeps a report that did not arrive, and sends it again', async ({ page, world }) => {
  const request = `POST /core/v1/listings/${carNamed(world, 'Myvi').uuid}/report`;
  await press(page, 'Report an issue');
  await page.getByRole('radio', { name: "It's something else" }).click();
  await field(page, 'State your reason').fill('No number plate');
  // Spoils a single answer, so the second press of REPORT succeeds without retyping.
  world.next(request).fail(500);
  await press(page, 'REPORT');
  await expect(page.getByText(/^Error submitting the report/)).toBeVisible();
  await press(page, 'REPORT');
  await expect(button(page, 'REPORT')).toBeHidden();
  expect(world.sent(request).map(({ body }) => body.comment)).toEqual(['No number plate', 'No number plate']);
});
