import type { Walk } from '../main';

/** A member books a driver for their own car, and follows the one who is on the way. */
export const walk: Walk = async ({ logIn, openLink, press, type, wait, goBack }) => {
  await logIn('aina@korvi.test');
  await openLink({ page: 'wheel_mate' });
  await press('BOOK WHEELMATE NOW');
  await wait('1 hours (RM22.75)');
  await press('NEXT');
  await press('Enter Drop off location');
  await type(/^Enter Pick up/, 'Bangsar');
  await press(/^Bangsar/);
  await type(/^Enter Drop off/, 'Damansara');
  await press(/^Damansara/);
  await press('CONFIRM LOCATION');
  await press(/WYN 4821/);
  await press('SUBMIT');
  await press(/^I /);
  await press('PAY');
  await wait(/received your request/);
  await wait('Upcoming');
  await press(/View details$/);
  await wait(/ETA \d+ mins/);
  await goBack();
};
