import type { Walk } from '../main';

/** The camera opens out of a window, which closes as soon as the photo is there. */
export const walk: Walk = async ({ logIn, openLink, press, wait }) => {
  await logIn('mei@korvi.test');
  openLink({ page: 'kyc' });
  await press(/^Edit: Selfie/);
  await press('Remove');
  await press('ADD A PHOTO');
  await press('LAUNCH CAMERA');
  await wait('Pending Approval');
  await press("I'M DONE");
  await wait('Popular cars');
};
