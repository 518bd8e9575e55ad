import type { Walk } from '../main';

/** The pages that everybody opens first. Whoever opens the app again is still signed in. */
export const walk: Walk = async ({ logIn, press, wait, goBack, reopenApp }) => {
  await logIn('aina@korvi.test');
  await press(/^Toyota Yaris 2021/);
  await press('SELECT DATES');
  await wait('PROCEED');
  await press('Close');
  await goBack();
  await press(/Bookings/);
  await wait('START DRIVING');
  reopenApp();
  await wait('Popular cars');
};
