/*
 * Loses the app three times: at the selfie, at a car photo and at a new odometer photo. Each time
 * the walk finds its own way back to the page it was on. The end compares the back end's data in
 * `world`, not the screen.
 */
import { bookings } from 'backend/rentals/bookings';
import { files } from 'backend/uploads/files';
import type { Walk } from '../main';

/** A phone short of memory closes the app each time its camera opens. The photos are there when the member comes back. */
export const walk: Walk = async ({ logIn, openLink, press, type, wait, loseAppToCamera, world }) => {
  await logIn('aina@korvi.test');
  openLink({ page: 'kyc' });
  await press(/^Edit: Selfie/);
  await press('Remove');
  await press('ADD A PHOTO');
  await loseAppToCamera('LAUNCH CAMERA');
  await wait('Popular cars');
  openLink({ page: 'kyc' });
  await press('SEND AGAIN');
  await wait('Pending Approval');
  await press("I'M DONE");

  const inspect = async () => {
    await press(/Bookings/);
    await press('START DRIVING');
    await press(/^I fully understand/);
    await press('START INSPECTION');
  };
  await inspect();
  await press('Add photo');
  await press('Choose from Gallery');
  await wait('Photo 3');
  await press('Add photo');
  await loseAppToCamera('Use Camera');
  await inspect();
  // Three came from the gallery, so the fourth is the one taken as the app closed.
  await wait('Photo 4');
  await press('NEXT');
  await press('NEXT');
  await press('ADD PHOTO');
  await loseAppToCamera('CHANGE PHOTO');
  await inspect();
  await press('NEXT');
  await press('NEXT');
  await type(/^Ending mileage/, '012345');
  await press('SUBMIT');
  await press('YES');
  await wait("Thank you! Please wait for host's approval");
  const inspections = bookings(world).flatMap(({ bookingInspection }) => bookingInspection);
  // The typed 012345 is stored as a number, without its zero.
  const photos = inspections.find(({ mileage }) => mileage === 12_345)?.inspectionMedia ?? [];
  const odometer = photos.flatMap(({ type: kind, media }) => (kind === 'odometer' ? (media?.url ?? []) : []));
  // Joined, no odometer photo gives an empty text and two give "a,b", so both fail like an old
  // one.
  if (odometer.join() !== [...files(world).keys()].at(-1))
    throw new Error('The host sees an earlier photo of the odometer.');
};
