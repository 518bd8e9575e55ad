import { expect, test } from './fixtures';

test('a hasty double tap closes a window and presses nothing below it', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: /^Language/ }).dblclick({ delay: 60 });
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // Below the last language lies the button that opens the support chat.
  await sheet.getByRole('radio').last().dblclick({ delay: 60 });
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Akaun' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('button', { name: /^Bahasa/ }).click();
  await expect(sheet).toBeVisible();
});
