import { button, expect, heading, press, test } from './fixtures';

const MARK = 'PUT /core/v1/listings/bookmarks';

test.beforeEach(({ signIn }) => signIn('aina@korvi.test'));

test('marks a car of a collection, takes back what was not saved, and opens the car', async ({
  page,
  world,
}) => {
  await page.goto('/');
  await press(page, 'Family trips');
  await expect(heading(page, 'Recommended')).toBeVisible();
  const save = button(page, /^Save Proton X70/);
  await expect(save).toHaveAttribute('aria-pressed', 'false');

  world.next(MARK).fail(500);
  await press(page, /^Save Proton X70/);
  await expect(page.getByText("We couldn't change your favorites. Please try again.")).toBeVisible();
  await expect(save).toHaveAttribute('aria-pressed', 'false');

  await press(page, /^Save Proton X70/);
  await expect(save).toHaveAttribute('aria-pressed', 'true');
  expect(world.sent(MARK).map(({ body }) => body.bookmark)).toEqual([true, true]);

  await press(page, /^Proton X70/);
  await expect(heading(page, 'Recommended')).toBeHidden();
});
