/*
 * Tops up the wallet and waits for the new balance, then opens a top-up from the history with From
 * set to today.
 */
import type { Walk } from '../main';

/** Money comes in, and the history is filtered for it. */
export const walk: Walk = async ({ logIn, press, type, wait, goBack }) => {
  await logIn('izzat@korvi.test');
  await press(/Account/);
  await press('Wallet');
  await press('TOP UP');
  await wait('Current balance: RM 40.00');
  await type('Enter your preferred amount', '60');
  await press('Continue');
  await press('Confirm');
  // The 40.00 from before plus the 60 just typed.
  await wait('RM 100.00');
  await press('Show All');
  await press('Filter');
  await press(/^From/);
  await press('Today');
  await press('Done');
  await press('Show');
  await press(/^Top up/);
  await wait('Transaction Successful');
  await goBack();
};
