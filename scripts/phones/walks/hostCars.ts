import type { Walk } from '../main';

/** A host goes on with a listing, and changes the days of a car that is listed. */
export const walk: Walk = async ({ logIn, press, wait, goBack }) => {
  await logIn('farid@korvi.test');
  await press(/^Host/);
  await press('My cars');
  await press('CONTINUE LISTING');
  await press('NEXT');
  await wait('Set daily rate');
  await goBack();
  await goBack();
  await press(/^Honda City/);
  await press('Preferences');
  await press(/^Edit Availability/);
  await press('SAVE');
  await wait('Updated Successfully');
  await goBack();
  await press('Preview listing');
  await wait('Description');
};
