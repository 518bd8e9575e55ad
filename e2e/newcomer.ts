/*
 * Fills in the sign-up form piece by piece, so that a test can stop or differ at any step. The
 * order is `openSignUp`, `giveAccount`, `givePerson`, then `giveCode` with what `nextCode` reads
 * from the backend's messages.
 */
import type { Page } from '@playwright/test';
import type { TestWorld } from 'backend/server/world';
import { expect, field, openTab, press } from './fixtures';

/** Who signs up by hand, where a test names nobody else. */
export const ANA = { email: ' Ana@Example.COM ', firstName: 'Ana', lastName: 'Lim', phone: '0123456789' };

export async function openSignUp(page: Page) {
  await page.goto('/');
  await openTab(page, 'Account');
  await press(page, 'Sign up');
}

export async function giveAccount(page: Page, email = ANA.email, password = 'Abcdef1!') {
  await field(page, 'Email').fill(email);
  await field(page, 'Password').fill(password);
  await page.getByRole('checkbox').check();
  await field(page, 'Password').press('Enter');
}

export async function givePerson(page: Page, person = ANA) {
  await page.getByPlaceholder('First name').fill(person.firstName);
  await page.getByPlaceholder('Last name').fill(person.lastName);
  await press(page, /^Date of birth/);
  const year = page.getByRole('slider', { name: 'Year' });
  await year.focus();
  // Turns the wheel until it reads 1990. The limit of 99 presses ends the loop if that year does
  // not come up.
  for (let turned = 0; (await year.getAttribute('aria-valuetext')) !== '1990' && turned < 99; turned++) {
    await page.keyboard.press('ArrowUp');
  }
  await press(page, 'Confirm');
  await page.getByPlaceholder('12345678').fill(person.phone);
  await press(page, 'Submit');
}

/** The code that the phone gets after the one it had. */
export async function nextCode(world: TestWorld, phone: string, last?: string): Promise<string> {
  // Without `last` this waits for a first code; with it, until the code differs, so an old one is
  // not returned.
  await expect.poll(() => world.lastMessage(phone)?.code).not.toBe(last);
  return world.lastMessage(phone)?.code ?? '';
}

export const giveCode = (page: Page, code: string) => field(page, 'OTP').pressSequentially(code);
