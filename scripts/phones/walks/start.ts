import type { Walk } from '../main';

/** The pages that everybody opens first. */
export const walk: Walk = async ({ logIn, press, wait, goBack }) => {
  await logIn('aina@korvi.test');
  await press(/^Toyota Yaris 2021/);
  await press('SELECT DATES');
  await wait('PROCEED');
  await press('Close');
  await goBack();
  await press(/Bookings/);
  await wait('START DRIVING');
};
