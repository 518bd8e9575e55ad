/*
 * Checks how a member changes their picture, phone number and password, mostly with something
 * going wrong on the way. The tests sign in through the fixture, reach the profile by openProfile
 * and compare the page with the member in the backend's world. A failure or a lost answer is
 * arranged before the step that it shall hit, so the order of these lines matters.
 */
import type { Page } from '@playwright/test';
import { button, expect, field, heading, logIn, loseAnswers, openTab, photo, press, test } from './fixtures';

const AINA = 'aina@korvi.test';

/**
 * Expects a member to be signed in already, so signIn comes first in each test.
 */
async function openProfile(page: Page) {
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, /View and edit profile/);
}

test('a member changes their picture and their phone number, though an answer gets lost', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(AINA);
  await openProfile(page);
  const { user } = world.member(AINA);
  // Keeps the old address as a string, while user stays the live object in which the new one will
  // appear.
  const { picture } = user;
  await press(page, 'Change your picture');
  // Starts listening before the press and is awaited only later, because the event could otherwise
  // pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  // Hits just the next request, so that the second try gets through.
  world.next('PATCH /core/v1/user').fail(500);
  await press(page, 'Choose from Gallery');
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: photo() });
  await press(page, 'Try again');
  await expect.poll(() => user.picture).not.toBe(picture);
  // Matches the end of the address, as the page may put an origin before the stored path.
  await expect(page.locator(`img[src$="${user.picture}"]`).last()).toBeVisible();

  await press(page, /^Mobile Number/);
  // Farid's number belongs to another member, so the first attempt must be refused.
  const taken = world.member('farid@korvi.test').user.phoneNumber ?? '';
  await field(page, 'Mobile Number').fill(taken);
  await press(page, 'CONFIRM');
  await expect(page.getByText('This phone number already exists')).toBeVisible();
  // Typed in the local form: the leading 0 gives way to +60, and the code goes to +60198765432.
  await field(page, 'Mobile Number').fill('0198765432');
  await press(page, 'CONFIRM');

  const digits = field(page, '4-digit verification code');
  // Looks up the latest message at each call, so a newer code would be picked up.
  const code = () => world.lastMessage('+60198765432')?.code ?? '';
  await expect(page.getByText('to +60198765432.')).toBeVisible();
  // Surely a wrong code: 1111, or 2222 should 1111 happen to be the right one.
  await digits.fill(code() === '1111' ? '2222' : '1111');
  await expect(page.getByText('The code is incorrect')).toBeVisible();
  // The answer to the save is lost once, and the page must still arrive at the new number.
  await loseAnswers(page, /core\/v1\/user$/, 1);
  await digits.fill(code());
  await expect(button(page, /^Mobile Number.*\+60198765432/)).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, 'SIGNOUT')).toBeVisible();
});

test('whoever has set their first password is asked for it when they change it', async ({ page, signIn }) => {
  await signIn('siti@korvi.test');
  await openProfile(page);
  await press(page, /^Password/);
  await expect(heading(page, 'Set a password')).toBeVisible();
  await field(page, 'New password').fill('Drive2Day!');
  await field(page, 'Confirm password').fill('Drive2Day!');
  await press(page, 'SAVE');
  // Opening the same row again must now ask for the current password, which the first form did
  // without.
  await press(page, /^Password/);
  await expect(field(page, 'Current password')).toBeVisible();
});

test('whoever never hears that their password was changed can still log in', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(AINA);
  await openProfile(page);
  await press(page, /^Password/);
  const change = async (current: string, next: string) => {
    await field(page, 'Current password').fill(current);
    await field(page, 'New password').fill(next);
    await field(page, 'Confirm password').fill(next);
    await press(page, 'CHANGE PASSWORD');
  };
  // A wrong current password first, to show that a plain refusal is told apart from an answer that
  // never came.
  await change('Wrong123!', 'Changed1!');
  await expect(page.getByText('Your current password is incorrect')).toBeVisible();

  await loseAnswers(page, /user\/password$/);
  await change('Korvi123!', 'Changed1!');
  // The page cannot tell whether the change has counted, and must say so. The longer timeout
  // leaves it time to give up on an answer.
  await expect(page.getByText(/We don’t know yet whether your new password counts/)).toBeVisible({
    timeout: 15_000,
  });
  // Removes the routes that swallow the answers, so the next change is heard of again.
  await page.unrouteAll();
  // The first change has arrived, so neither the typed password nor the one before counts any more.
  await change('Korvi123!', 'Another1!');
  await expect(heading(page, 'Aina Rahman')).toBeVisible();
  // Looks at the stored password itself. The login below then proves that it works for the member.
  expect(world.member(AINA).password).toBe('Another1!');

  await press(page, 'Back');
  await press(page, 'SIGNOUT');
  await press(page, 'YES');
  await openTab(page, 'ACCOUNT');
  await press(page, 'login');
  await logIn(page, AINA, 'Another1!');
  await openTab(page, 'ACCOUNT');
  await expect(page.getByText('Aina Rahman')).toBeVisible();
});
