/*
 * Removing a mark empties the member's bookmarks on the server while the car stays listed until
 * the list is opened again. The first load is made to fail, so the retry is covered too.
 */
import { button, expect, heading, openTab, press, test } from './fixtures';

test('a car whose mark was removed stays in the list until that is opened again', async ({
  page,
  signIn,
  world,
}) => {
  const aina = world.member('aina@korvi.test');
  // Leaves one bookmark at most, so the pattern for the mark matches a single button.
  aina.bookmarks.splice(1);
  await signIn('aina@korvi.test');
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  const failure = world.next('GET /core/v1/listings/bookmarks').fail(500).hold();
  await press(page, 'BOOKMARKS');
  await expect(heading(page, 'bookmarks')).toBeVisible();
  failure();
  await press(page, 'Try again');

  const mark = button(page, /^Save /);
  await expect(mark).toHaveAttribute('aria-pressed', 'true');
  await mark.click();
  await expect.poll(() => aina.bookmarks).toHaveLength(0);
  await expect(mark).toHaveAttribute('aria-pressed', 'false');
  await press(page, 'back');
  // While this answer is held, the car must come from what the app already had.
  const answer = world.next('GET /core/v1/listings/bookmarks').hold();
  await press(page, 'BOOKMARKS');
  await expect(mark).toBeVisible();
  answer();
  await expect(page.getByText('You have no bookmarks yet')).toBeVisible();
});
