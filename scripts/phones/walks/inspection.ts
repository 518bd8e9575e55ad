import type { Walk } from '../main';

/** A guest photographs the car with the camera and from the gallery, before the trip begins. */
export const walk: Walk = async ({ logIn, press, type, wait }) => {
  await logIn('aina@korvi.test');
  await press(/Bookings/);
  await press('START DRIVING');
  await press(/^I fully understand/);
  await press('START INSPECTION');
  await press('Add photo');
  await press('Use Camera');
  await wait('Photo 1');
  await press('Add photo');
  await press('Choose from Gallery');
  await wait('Photo 4');
  await press('NEXT');
  await press('NEXT');
  await press('ADD PHOTO');
  await type(/^Ending mileage/, '012345');
  await press('SUBMIT');
  await press('YES');
  await wait("Thank you! Please wait for host's approval");
};
