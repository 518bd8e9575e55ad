/*
 * Checks that the second tap of a quick double tap, 60 ms long, neither closes a window that has
 * just opened nor reaches a button beneath one that has just closed.
 */
import { expect, isOnTab, openTab, press, test } from './fixtures';

test('a hasty double tap closes a window and presses nothing below it', async ({ page }) => {
  await page.goto('/');
  await openTab(page, 'Account');
  await page.getByRole('button', { name: /^Language/ }).dblclick({ delay: 60 });
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // Below the last language lies the button that opens the support chat.
  await sheet.getByRole('radio').last().dblclick({ delay: 60 });
  await expect(sheet).toBeHidden();
  await isOnTab(page, 'Akaun');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await press(page, /^Bahasa/);
  await expect(sheet).toBeVisible();
});
