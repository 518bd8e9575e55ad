import { button, expect, openTab, press, test } from './fixtures';

test('a car whose mark was removed stays in the list until that is opened again', async ({
  page,
  signIn,
  world,
}) => {
  const aina = world.member('aina@korvi.test');
  aina.bookmarks.splice(1);
  await signIn('aina@korvi.test');
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  world.next('GET /core/v1/listings/bookmarks').fail(500);
  await press(page, 'BOOKMARKS');
  await press(page, 'Try again');

  const mark = button(page, /^Save /);
  await expect(mark).toHaveAttribute('aria-pressed', 'true');
  await mark.click();
  await expect.poll(() => aina.bookmarks).toHaveLength(0);
  await expect(mark).toHaveAttribute('aria-pressed', 'false');
  await press(page, 'back');
  await press(page, 'BOOKMARKS');
  await expect(page.getByText('You have no bookmarks yet')).toBeVisible();
});
