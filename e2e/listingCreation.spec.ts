/*
 * Walks a host through listing a car in the browser, against a test backend whose records the
 * tests can reach directly. Steps are taken through the page, while `world` supplies failures,
 * held answers and changes from elsewhere. Objects found with `cars(world)` are the backend's live
 * records, so a test can keep one and read its state after the page has saved. The shared helpers
 * finish a record, open it in the app and begin an upload; the record has to be prepared before
 * the app loads it.
 */
import type { Page } from '@playwright/test';
import { type Car, cars } from 'backend/car/cars';
import { carNamed } from 'backend/car/seed';
import type { TestWorld } from 'backend/server/world';
import { addPhoto, button, expect, field, heading, isOnTab, openTab, photo, press, test } from './fixtures';

const KAVITHA = 'kavitha@korvi.test';
const FARID = 'farid@korvi.test';

test('a host lists a car, with a reload on the way and a save that fails, and hands it in', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(KAVITHA);
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'My cars');
  await press(page, 'SHARE MY CAR');
  await press(page, 'NEXT');
  const hides = page.getByRole('switch', { name: 'Disable actual location' });
  await hides.click();
  // Guests would never find a car without a place.
  await expect(button(page, 'NEXT')).toBeDisabled();
  await press(page, 'Your address');
  await field(page, 'Search').fill('Bangsar');
  await press(page, /^Bangsar/);
  // The postcode comes from the chosen place. Waiting for it lets the place fill the form before
  // the address line is emptied and typed anew, or a late fill could overwrite the typed words.
  await expect(field(page, 'Postcode')).toHaveValue('59100');
  // Choosing a place must not turn the switch back.
  await expect(hides).toBeChecked();
  // As a phone's keyboard inserts the words that it suggests.
  const line = field(page, 'Address Line 1');
  await line.fill('');
  await line.focus();
  // `insertText` fires an input event without key presses. Every word ends in a space, so a field
  // that trimmed its value on input would end up with "Lot12JalanTelawi". The last space stays in
  // the field and is gone in the stored record, which is checked at the end.
  for (const word of ['Lot ', '12 ', 'Jalan ', 'Telawi ']) await page.keyboard.insertText(word);
  await expect(line).toHaveValue('Lot 12 Jalan Telawi ');
  await press(page, 'NEXT');

  await addPhoto(page, 0);
  await addPhoto(page, 1);
  await field(page, 'Model').fill('Bezza');
  // The reload drops the page's memory before the first SAVE, so the model found again below must
  // come from what the app has kept by itself.
  await page.reload();
  await openTab(page, 'HOST');
  await press(page, 'My cars');
  await press(page, 'SHARE MY CAR');
  await press(page, 'NEXT');
  await press(page, 'NEXT');
  await expect(field(page, 'Model')).toHaveValue('Bezza');
  await press(page, 'NEXT');

  await addPhoto(page, -1);
  await page.getByRole('radio', { name: 'Comprehensive coverage' }).click();
  // Typed with a separator, the amount has to reach the record as the string '50000'.
  await field(page, 'Insured amount *').fill('50,000');
  await press(page, 'NEXT');
  await page.getByRole('radio', { name: 'Basic protection' }).click();
  await press(page, 'NEXT');
  await press(page, 'YES');
  await page.getByRole('radio', { name: 'Yes, I want to protect my car' }).click();
  await press(page, 'NEXT');
  await field(page, 'Car number plate').fill('VKA 12');
  await press(page, 'NEXT');

  await expect(heading(page, 'Description')).toBeVisible();
  await page.getByRole('textbox').last().fill('Clean and quiet');
  // The failure holds for one request: the first SAVE shows the error, and the second sends the
  // same form again and gets through. It must be set before the press, since the answer is chosen
  // when the request arrives.
  world.next('POST /core/v1/listings').fail(500);
  await press(page, 'SAVE');
  await expect(page.getByText(/^Something went wrong, make sure/)).toBeVisible();
  await press(page, 'SAVE');
  await expect(heading(page, "Here's what we need")).toBeVisible();
  await press(page, 'NEXT');
  await press(page, 'NEXT');
  await press(page, 'SAVE');
  await press(page, 'NEXT');
  // Three photos for each of two sections make the six that the record must still have after the
  // submission.
  for (const section of [0, 0, 0, 1, 1, 1]) await addPhoto(page, section);
  await press(page, 'SAVE');
  await expect(button(page, 'PREVIEW')).toBeVisible();
  await press(page, /^Upload photos of your car/);
  // This seventh photo is left behind with Back instead of SAVE, so it must neither join the six
  // nor take their place.
  await addPhoto(page, 0);
  await press(page, 'Back');

  // The host confirms another price with NEXT, and then leaves the step without SAVE.
  await press(page, /^Customise your sharing preference/);
  await page.getByRole('slider', { name: 'Set daily rate' }).press('ArrowRight');
  await press(page, 'NEXT');
  await press(page, 'Back');
  await press(page, 'Back');
  // PREVIEW is what sends the confirmed price, so the failure has to be in place before it. The
  // first press reports that the change is not saved; the second sends it again, and both the
  // preview and the record come to 55.
  world.next('PATCH /core/v1/listings/:uuid').fail(500);
  await press(page, 'PREVIEW');
  await expect(page.getByText('Your change has not been saved')).toBeVisible();
  await press(page, 'PREVIEW');
  await expect(page.getByText('RM55').last()).toBeVisible();
  await press(page, 'SUBMIT');
  await press(page, 'YES');
  await expect(page.getByText('Your listing is submitted')).toBeVisible();

  const listing = cars(world).find(({ registrationNo }) => registrationNo === 'VKA 12');
  expect(listing).toMatchObject({ status: 'processing', trackingDevice: true, korviShield: false });
  expect(listing?.location?.addressLine1).toBe('Lot 12 Jalan Telawi');
  expect(listing?.pricing?.basePrice).toBe(55);
  // One photo alone must not replace the three from outside.
  expect(listing?.listingMedia).toHaveLength(6);
  expect(listing?.listingInsurance[0]).toMatchObject({ insuredAmount: '50000' });
});

test('whoever begins on the host tab can leave a listing for My cars, and My cars for the tab', async ({
  page,
  signIn,
  world,
}) => {
  const aina = 'aina@korvi.test';
  await signIn(aina);
  await page.goto('/');
  await openTab(page, 'HOST');
  await expect(button(page, 'SHARE MY CAR')).toBeVisible();
  const model = { name: 'Bezza', type: 'sedan', year: 2021, brand: 'perodua' };
  // The listing is begun by a request in Aina's name after the tab has loaded. That lets the test
  // press through to SAVE without filling in the steps.
  await world.as(world.member(aina))('POST /core/v1/listings', { model, registrationNo: 'VKA 13' });
  await press(page, 'SHARE MY CAR');
  await press(page, 'NEXT');
  await press(page, 'NEXT');
  await press(page, 'SAVE');
  await expect(heading(page, "Here's what we need")).toBeVisible();
  // The host came straight from the tab and did not open My cars, yet the first Back leads there
  // and the second to the tab.
  await press(page, 'Back');
  await expect(heading(page, 'My cars')).toBeVisible();
  await press(page, 'Back');
  await isOnTab(page, 'HOST');
});

/** Farid's unfinished car lacks nothing any more. */
function finishListing(world: TestWorld) {
  const { listingMedia, featuredMedia } = carNamed(world, 'City');
  const pricing = { basePrice: 90, currency: 'myr' };
  const farid = world.member(FARID);
  // The cast leaves out the case that nothing is found. Without an unfinished car of Farid's,
  // `Object.assign` below throws on undefined and the test stops here.
  const begun = cars(world).find(({ host, status }) => host === farid && status === 'incomplete') as Car;
  // The backend's own record is changed and returned, not a copy, so callers see in it what the
  // page saves later.
  return Object.assign(begun, { listingMedia, featuredMedia, pricing });
}

async function continueListing(page: Page) {
  // Loading the page anew also restarts the app, which a test uses to see what outlives the page's
  // memory. The last press needs an unfinished car.
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'My cars');
  await press(page, 'CONTINUE LISTING');
}

/** Adds a photo. It arrives once the test calls the function that this answers with. */
async function beginUpload(page: Page, world: TestWorld) {
  // The hold is set before the file is chosen, because the upload starts as soon as there is a
  // file.
  const arrive = world.next('POST /core/v1/media').hold();
  // The wait begins before the presses and is awaited after them. Begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Add photo');
  await press(page, 'Choose from Gallery');
  await (await chooser).setFiles({ name: 'IMG_2.png', mimeType: 'image/png', buffer: photo() });
  return arrive;
}

test('a price that a host has only tried is kept for the host, and not handed in', async ({
  page,
  signIn,
  world,
}) => {
  const car = finishListing(world);
  await signIn(FARID);
  world.next('GET /core/v1/listings/incomplete').fail(500);
  await continueListing(page);
  await expect(page.getByText('This did not load').last()).toBeVisible();
  await press(page, 'Try again');
  await press(page, /^Details about your car/);
  await press(page, 'NEXT');
  // The emptied model is left with Back, without SAVE. The record must still say Saga when the car
  // is handed in.
  await field(page, 'Model').fill('');
  await press(page, 'Back');
  await press(page, 'Back');
  const price = page.getByRole('slider', { name: 'Set daily rate' });
  await press(page, /^Customise your sharing preference/);
  // One key press moves the price from 90 to 95. No NEXT follows, so the price counts as tried and
  // not as confirmed: the slider shows 95 again after a restart, while the preview and the
  // submitted record keep 90.
  await price.press('ArrowRight');
  await expect(price).toHaveAttribute('aria-valuetext', 'RM95');
  await continueListing(page);
  await press(page, /^Customise your sharing preference/);
  await expect(price).toHaveAttribute('aria-valuetext', 'RM95');
  await press(page, 'Back');
  await press(page, 'PREVIEW');
  await expect(page.getByText('RM90').last()).toBeVisible();
  await press(page, 'SUBMIT');
  await press(page, 'YES');
  await expect(page.getByText('Your listing is submitted')).toBeVisible();
  expect(car).toMatchObject({ status: 'processing', model: { name: 'Saga' }, pricing: { basePrice: 90 } });
});

test('photos on their way hold SAVE back, also for a host who leaves the page and comes again', async ({
  page,
  signIn,
  world,
}) => {
  const car = finishListing(world);
  // Read now, because the record grows with each SAVE: six photos and the held one make `before +
  // 7`, and the later one `before + 8`.
  const before = car.listingMedia.length;
  await signIn(FARID);
  await continueListing(page);
  await press(page, /^Upload photos of your car/);
  for (const section of [0, 0, 0, 1, 1, 1]) await addPhoto(page, section);
  const arrive = await beginUpload(page, world);
  await expect(button(page, 'SAVE')).toBeDisabled();
  // Leaving the page must not forget the upload: on return it is still named as running, and SAVE
  // stays disabled until `arrive` is called.
  await press(page, 'Back');
  await press(page, /^Upload photos of your car/);
  await expect(page.getByText(/^Still uploading/)).toBeVisible();
  await expect(button(page, 'SAVE')).toBeDisabled();
  arrive();
  await press(page, 'SAVE');
  await expect(button(page, 'PREVIEW')).toBeVisible();
  expect(car.listingMedia).toHaveLength(before + 7);

  // What was saved is there again, and a new photo joins it.
  await press(page, /^Upload photos of your car/);
  await addPhoto(page, 1);
  await press(page, 'SAVE');
  // Nothing on the page is awaited after this SAVE, so the record is polled until the request has
  // been handled.
  await expect.poll(() => car.listingMedia.length).toBe(before + 8);
});

test('SAVE leaves what the host has changed on another device, and sends nothing once the listing was submitted there', async ({
  page,
  signIn,
  world,
}) => {
  const car = finishListing(world);
  // Stands for the host's other device: the request is made in the host's name but past the page,
  // which goes on showing what it loaded before.
  const there = (change: object) => world.as(car.host)(`PATCH /core/v1/listings/${car.uuid}`, change);
  await signIn(FARID);
  await continueListing(page);
  await press(page, /^Customise your sharing preference/);
  await press(page, 'NEXT');
  await page.getByRole('switch', { name: 'Enable instant booking' }).click();
  // The page still holds the price of 90. Its SAVE may send just the instant booking that was
  // switched on, or it would put 90 back over 120 and lose the description.
  await there({ pricing: { basePrice: 120 }, description: 'New' });
  await press(page, 'SAVE');
  await press(page, 'ENABLE');
  await expect(button(page, 'PREVIEW')).toBeVisible();
  expect(car).toMatchObject({ pricing: { basePrice: 120 }, description: 'New', isInstant: true });

  await press(page, /^Upload photos of your car/);
  await addPhoto(page, 0);
  // Counted after the page has its new photo but before it is saved. One photo pushed into the
  // record and one from the page give `before + 2`; a page that sent its own list as the whole
  // would lose the pushed one.
  const before = car.listingMedia.length;
  car.listingMedia.push({ type: 'exterior', media: { id: 'there', url: '/picture/there.svg' } });
  await press(page, 'SAVE');
  await expect(button(page, 'PREVIEW')).toBeVisible();
  expect(car.listingMedia).toHaveLength(before + 2);

  await press(page, /^Upload photos of your car/);
  await addPhoto(page, 0);
  // This submits the listing while the page holds an unsaved photo. The count is taken afterwards,
  // so any photo that SAVE still sent would show.
  await there({ isProcessing: true });
  const photos = car.listingMedia.length;
  await press(page, 'SAVE');
  await expect(page.getByText(/^This listing was submitted or deleted/)).toBeVisible();
  expect(car.listingMedia).toHaveLength(photos);
});

test('a rejected car is handed in again only when its new papers have arrived', async ({
  page,
  signIn,
  world,
}) => {
  const farid = world.member(FARID);
  const car = cars(world).find(({ host, status }) => host === farid && status === 'rejected') as Car;
  const [roadTax] = car.listingApprovalFieldsStatus.filter(({ slug }) => slug === 'road-tax');
  // The road tax alone is left to be corrected, so both uploads below are meant for the same
  // paper.
  car.listingApprovalFieldsStatus = roadTax ? [roadTax] : [];
  await signIn(FARID);
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'My cars');
  await press(page, /^Honda Jazz/);
  await press(page, 'MAKE CHANGES');
  await addPhoto(page, 0);
  // The first photo has arrived and the second is held, so one finished upload is not enough to
  // enable SUBMIT.
  const arrive = await beginUpload(page, world);
  await expect(page.getByText(/^Still uploading/)).toBeVisible();
  await expect(button(page, 'SUBMIT')).toBeDisabled();
  arrive();
  await press(page, 'SUBMIT');
  await expect(page.getByText('Submitted successfully')).toBeVisible();
  // `toMatchObject` compares the length of arrays, and an empty object matches any object: exactly
  // two papers must be there, whatever they contain.
  expect(car).toMatchObject({ status: 'processing', roadTax: [{}, {}] });
});
