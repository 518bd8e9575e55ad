/*
 * Buys insurance for a car in one long run, from the number plate through the quote to the
 * payment. Each step opens only when the one before it is complete, so the order of the presses is
 * the order of the form. On the way it looks up a plate that is not found, goes back and forth
 * between steps, and loses the answer to a payment. At the end it checks that one policy exists
 * and that the identity number was not left behind in the browser.
 */
import type { Page } from '@playwright/test';
import { policiesOf } from 'backend/insurance/policies';
import { button, expect, field, heading, loseAnswers, press, startWithLink, test } from './fixtures';

const FARID = 'farid@korvi.test';
const IDENTITY = '900101145678';

/**
 * Exact names matter: "Comprehensive" would otherwise match "Allianz Motor Comprehensive" as well.
 * If several elements still match, the last one in the document is taken.
 */
const choose = (page: Page, role: 'radio' | 'checkbox', name: string) =>
  page.getByRole(role, { name, exact: true }).last().click();

async function select(page: Page, label: string, option: string) {
  // Only the beginning of the button's name has to match, so text after the label does no harm.
  // The label becomes a pattern, in which the dot of "No. of claims" matches any character.
  await press(page, new RegExp(`^${label}`));
  await press(page, option);
}

async function lookUp(page: Page, plate: string) {
  await field(page, 'Your car registration number').fill(plate);
  await field(page, 'Your NRIC / passport number').fill(IDENTITY);
  await field(page, 'Postcode').fill('59000');
  await press(page, 'Request for quote');
}

test('a car is insured from its number plate on, and charged once although an answer gets lost', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(FARID);
  await startWithLink(page, { page: 'insurance' });
  // This plate is not found. "Resubmit" leads back to the form, where `lookUp` fills in all three
  // fields again.
  await lookUp(page, 'HELLO');
  await expect(page.getByText('Car not found')).toBeVisible();
  await press(page, 'Resubmit');
  await lookUp(page, 'JQK88');

  await expect(heading(page, 'Car details')).toBeVisible();
  await choose(page, 'checkbox', 'I confirm that the vehicle details above are true and accurate');
  await press(page, 'NEXT');
  await field(page, 'Name (as per NRIC/Passport)').fill('FARID BIN ISMAIL');
  await field(page, 'Date of birth Day').fill('01');
  await field(page, 'Date of birth Month').fill('01');
  await field(page, 'Date of birth Year').fill('1990');
  await press(page, 'NEXT');
  await choose(page, 'radio', 'Allianz Motor Comprehensive');
  await press(page, 'NEXT');
  await choose(page, 'radio', 'Comprehensive');
  await press(page, 'NEXT');
  await expect(heading(page, 'Additional coverage')).toBeVisible();
  await press(page, 'NEXT');
  await select(page, 'Occupation', 'Students');
  await select(page, 'Marital Status', 'Single');
  await select(page, 'Gender', 'Male');
  await select(page, 'Variant/Series', '1.5 AV (AT)');
  await select(page, 'NVIC', '1.5 AV (AT)');
  await select(page, 'No. of claims', '0 Claims');
  await press(page, 'NEXT');

  await expect(button(page, 'Renew Now')).toBeVisible();
  // Two steps back lead from the quote past the questions to the add-ons. The array only sets the
  // number of presses and names the page that each one reaches.
  for (const _page of ['questions', 'add-ons']) await press(page, 'Back');
  await expect(heading(page, 'Additional coverage')).toBeVisible();
  // The questions are answered already.
  for (const _page of ['add-ons', 'questions']) await press(page, 'NEXT');
  await press(page, 'Renew Now');
  await press(page, /^Select billing address/);
  await page.getByRole('radio', { name: /^Home/ }).last().click();
  await press(page, 'PROCEED');
  await page.getByRole('checkbox', { name: /^I have read/ }).click();
  // Loses the answer to the first payment only. The second "Pay" must then lead to the same single
  // policy, not to another one.
  await loseAnswers(page, /\/pay$/, 1);
  await press(page, 'Pay');
  await expect(page.getByText(/^Your payment is not confirmed yet/)).toBeVisible();
  await press(page, 'Pay');
  await expect(heading(page, 'Thank you!')).toBeVisible({ timeout: 20_000 });
  expect(policiesOf(world, world.member(FARID)).map(({ car }) => car?.regNo)).toEqual(['JQK88']);

  // The address, the history state and local storage outlive the form on the screen. They are
  // joined into one text, so the number is found wherever in them it might be.
  const kept = await page.evaluate(() => JSON.stringify([location.href, history.state, { ...localStorage }]));
  expect(kept).not.toContain(IDENTITY);
  await press(page, 'OKAY');
  await expect(button(page, /^Renew insurance/i).or(page.getByText('Renew insurance'))).toBeVisible();
});
