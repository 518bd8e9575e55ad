import type { Walk } from '../main';

/**
 * A host goes on with a listing, one page back and forth, adds photos on a slow line, and changes the days and the photos of
 * a car that is listed. Some photos fail while another app is in front: the host is asked about each failure later.
 */
export const walk: Walk = async ({ logIn, press, type, wait, goBack, leaveApp, world }) => {
  await logIn('farid@korvi.test');
  await press(/^Host/);
  await press('My cars');
  await press('CONTINUE LISTING');
  // The steps take no press before the listing has been read, and then this button comes.
  await wait('NEXT');
  await press(/^Details about your car/);
  // All these pages have a NEXT. On a busy machine the one before would still be there.
  await wait('Address Line 1');
  await press('NEXT');
  await type('Model', 'Saga VVT');
  await goBack();
  await wait('Address Line 1');
  await press('NEXT');
  await wait('Saga VVT');
  await goBack();
  await wait('Address Line 1');
  await goBack();
  await wait('Upload photos of your car');
  await press('NEXT');
  await wait('Set daily rate');
  await press('NEXT');
  await press('SAVE');
  await press('ENABLE');
  await press('NEXT');
  const arrive = world.next('POST /core/v1/media').hold();
  await press('Add photo');
  await press('Choose from Gallery');
  await wait(/Still uploading/);
  arrive();
  await wait('Photo 3');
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
  await goBack();
  await press('Customise car');
  await press('Photos');
  const lose = world.next('POST /core/v1/media').fail(500).hold();
  world.next('PATCH /core/v1/listings/:uuid').fail(500);
  await press('Add photo');
  await press('Choose from Gallery');
  await leaveApp(async () => {
    lose();
    await wait(/Interior.*Photo 5/s);
  });
  await wait(/Error uploading image/);
  await press('Try again');
  await wait('Your change has not been saved');
  await press('Try again');
  await wait('Updated Successfully');
  await wait(/Interior.*Photo 6/s);
  await press('Photo 1');
  await press('REMOVE');
  await press('Remove');
  await wait('Upload photos');
};
