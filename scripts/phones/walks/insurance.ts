/*
 * Walks the insurance form in one straight run, where each step counts on the page that the one
 * before has opened. The first request, with the plate HELLO, leads to Resubmit, and only the
 * plate is typed anew for the second.
 */
import type { Walk } from '../main';

/** An owner insures a car, from its number plate to the payment. */
export const walk: Walk = async ({ logIn, openLink, press, type, wait }) => {
  await logIn('farid@korvi.test');
  await openLink({ page: 'insurance' });
  await type('Your car registration number', 'HELLO');
  await type('Your NRIC / passport number', '900101145678');
  await type('Postcode', '59000');
  await press('Request for quote');
  await press('Resubmit');
  await type('Your car registration number', 'JQK88');
  await press('Request for quote');
  await press(/^I confirm/);
  await press('NEXT');
  await type(/^Name/, 'FARID BIN ISMAIL');
  await type('Date of birth Day', '01');
  await type('Date of birth Month', '01');
  await type('Date of birth Year', '1990');
  // The day is typed again once the date is complete, now as the single digit 7.
  await type('Date of birth Day', '7', 'stay');
  await press('NEXT');
  await press('Allianz Motor Comprehensive');
  await press('NEXT');
  await press('Comprehensive');
  await press('NEXT');
  await wait('Additional coverage');
  await press('NEXT');
  // Variant and NVIC take the same text, so the press on the field decides which one the choice
  // fills.
  for (const [field, choice] of [
    [/^Occupation/, 'Students'],
    [/^Marital Status/, 'Single'],
    [/^Gender/, 'Male'],
    [/^Variant/, '1.5 AV (AT)'],
    [/^NVIC/, '1.5 AV (AT)'],
    [/^No. of claims/, '0 Claims'],
  ] as const) {
    await press(field);
    await press(choice);
  }
  await press('NEXT');
  await press('Renew Now');
  await press(/^Select billing address/);
  await press(/^Home/);
  await press('PROCEED');
  await press(/^I have read/);
  await press('Pay');
  await press('OKAY');
  await wait('Popular cars');
};
