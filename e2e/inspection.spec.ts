/*
 * Takes a guest, and in some tests the host as well, through the inspection of a car at pick-up
 * and at return. The guest's steps are always photos, damage, mileage and confirmation, and the
 * small helpers each cover one stretch of them, so they have to be called in that order. Uploads
 * and answers are cut off in the browser with `page.route` and `loseAnswers`, while `world.next`
 * makes the backend itself refuse. The checks then compare what the guest is told with what the
 * backend has stored.
 */
import type { Page } from '@playwright/test';
import { bookings } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import {
  button,
  expect,
  field,
  heading,
  isOnTab,
  loseAnswers,
  openTab,
  photo,
  press,
  showToCamera,
  startWithLink,
  test,
  waitingTrip,
} from './fixtures';

// Location is granted beforehand for all tests here, so no permission prompt can get in the way.
test.use({ permissions: ['geolocation'], geolocation: { latitude: 3.139, longitude: 101.6869 } });

const AINA = 'aina@korvi.test';
const MEDIA = '**/core/v1/media';

/** Aina's car of today. */
function tripOf(world: TestWorld) {
  // A booking without `bookingEndAt` has not been completed yet. The error below names the cause
  // if the seed has no such booking, instead of letting a later line fail on undefined.
  const trip = bookings(world).find(({ guest, bookingEndAt }) => guest.user.email === AINA && !bookingEndAt);
  if (!trip) throw new Error('The scenario has no trip for today');
  return trip;
}

/** Chooses several photos at once from the gallery. */
async function addPhotos(page: Page, ...names: string[]) {
  await press(page, 'Add photo');
  // The wait starts before the press and is awaited after it. Started later, it could miss the
  // event and hang.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose from Gallery');
  const files = names.map((name) => ({ name: `${name}.png`, mimeType: 'image/png', buffer: photo() }));
  await (await chooser).setFiles(files);
}

async function photographOdometer(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'ADD PHOTO');
  await (await chooser).setFiles({ name: 'km.png', mimeType: 'image/png', buffer: photo() });
}

/**
 * The checkbox has to be ticked before the start. The locator names none, so it works only while
 * the page shows a single checkbox.
 */
async function begin(page: Page, action: string) {
  await press(page, action);
  await page.getByRole('checkbox').click();
  await press(page, 'START INSPECTION');
}

/**
 * Expects the mileage step to be open and returns right after "YES", without waiting for an
 * outcome, so that callers can check for success or failure.
 */
async function submit(page: Page, mileage: string) {
  await photographOdometer(page);
  await field(page, /^Ending mileage/).fill(mileage);
  await press(page, 'SUBMIT');
  await press(page, 'YES');
}

/**
 * The pattern is anchored at both ends, so 'sent' matches "Photo 1, sent" but not "Photo 1, not
 * sent yet". A single `\d` covers photos 1 to 9.
 */
const shots = (page: Page, state: string) =>
  page.getByRole('button', { name: new RegExp(`^Photo \\d, ${state}$`) });

test('a car photographed without reception is handed over later, with all that was taken', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(AINA);
  await page.goto('/?page=rent');
  await begin(page, 'START DRIVING');
  // Only uploads are cut off; the rest of the app still reaches the backend.
  await page.route(MEDIA, (request) => request.abort());
  await addPhotos(page, 'a', 'b', 'c', 'd');
  await expect(shots(page, 'not sent yet')).toHaveCount(4);

  await page.unroute(MEDIA);
  // Loading the page again drops all that the app had in memory, so the four photos must come from
  // storage on the device and be sent from there.
  await page.goto('/?page=rent');
  await begin(page, 'START DRIVING');
  await expect(shots(page, 'sent')).toHaveCount(4);
  await press(page, 'NEXT');
  await press(page, 'Front');
  await page.getByRole('checkbox', { name: 'Bonnet' }).click();
  // A damaged part needs a photo of its own, so this press brings up a demand for one instead of
  // the next step.
  await press(page, 'NEXT');
  await expect(page.getByText(/photos of the damaged parts \*Front/)).toBeVisible();
  await press(page, 'Cancel');
  await addPhotos(page, 'scratch');
  await press(page, 'NEXT');

  await expect(heading(page, 'Inspect mileage')).toBeVisible();
  // Each Escape goes back one step: from the mileage to the damage, and from there to the photos
  // of the whole car.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await shots(page, 'sent').first().click();
  await press(page, 'REMOVE');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await press(page, 'Remove');
  // With three of the four photos left the guest cannot go on. Photo 'e' makes it four again.
  await expect(button(page, 'NEXT')).toBeDisabled();
  await addPhotos(page, 'e');
  await press(page, 'NEXT');
  // Going back and exchanging a photo must not undo the damage that was marked.
  await expect(page.getByRole('checkbox', { name: 'Bonnet' })).toBeChecked();
  await press(page, 'NEXT');

  const road = `POST /core/v1/booking/${tripOf(world).id}/inspection-with-vosk`;
  const handIn = `${road}/start-inspection`;
  world.next(handIn).fail(500);
  // The leading zero shows that the mileage is sent as typed: the body below holds '012345', not a
  // number.
  await submit(page, '012345');
  await expect(page.getByText('Server error, please contact help center')).toBeVisible();
  // The question is still open after the failure, so "YES" alone repeats the attempt with the
  // photos and mileage already given.
  await press(page, 'YES');
  await expect(heading(page, "Thank you! Please wait for host's approval")).toBeVisible();
  const { body } = world.sent(handIn).at(-1) ?? {};
  expect(body).toMatchObject({ mileage: '012345', damages: [{ slug: 'bonnet' }] });
  // Four photos were taken, one removed and one added, which leaves 4 covers; the scratch is the
  // one under `front`, and the odometer has its own.
  const { covers, front, odometer } = (body as { media: Record<string, unknown[]> }).media;
  expect([covers, front, odometer].map((photos) => photos?.length)).toEqual([4, 1, 1]);

  world.next(`${road}/skip-inspection`).fail(500);
  await press(page, 'SKIP');
  await expect(page.getByText('Server error, please contact help center')).toBeVisible();
  await press(page, 'SKIP');
  await expect(button(page, 'RETURN CAR')).toBeVisible();
});

test('whoever listens to an inspection hears of each new step', async ({ page, signIn }) => {
  await signIn(AINA);
  await page.goto('/?page=rent');
  await begin(page, 'START DRIVING');
  await addPhotos(page, 'a', 'b', 'c', 'd');
  for (const step of ['Car inspection (2/2)', 'Inspect mileage']) {
    await press(page, 'NEXT');
    // Screen readers announce the element that receives focus, so each step has to move it to the
    // new heading.
    await expect(heading(page, step)).toBeFocused();
    await expect(page).toHaveTitle(`${step} · Korvi`);
  }
});

test('a guest without reception, on a full device, is asked to keep the app open', async ({
  page,
  signIn,
}) => {
  await signIn(AINA);
  await page.goto('/?page=rent');
  // A DevTools session exists in Chromium only. The quota belongs to an origin, which is why the
  // page is opened first.
  const browser = await page.context().newCDPSession(page);
  await browser.send('Storage.overrideQuotaForOrigin', { origin: new URL(page.url()).origin, quotaSize: 1 });
  await begin(page, 'START DRIVING');
  // With storage full and uploads failing, the photo exists only in the open page, hence the
  // request to keep it open.
  await page.route(MEDIA, (request) => request.abort());
  await addPhotos(page, 'a');
  await expect(page.getByText('Not all photos are sent yet. Keep Korvi open until they are.')).toBeVisible();
});

/** Goes through the steps up to the mileage. */
async function inspect(page: Page, action: string) {
  // Four photos are enough to go on, and the second "NEXT" passes the damage step with nothing
  // marked.
  await begin(page, action);
  await addPhotos(page, 'a', 'b', 'c', 'd');
  await press(page, 'NEXT');
  await press(page, 'NEXT');
}

test('a guest whose inspection gets no answer goes on, as the booking tells that it has arrived', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(AINA);
  await page.goto('/?page=rent');
  await inspect(page, 'START DRIVING');
  await loseAnswers(page, '**/start-inspection');
  await submit(page, '45210');
  await isWaiting(page);
  // The one pending entry proves that the inspection arrived, and arrived once, although its
  // answer was lost. The typed '45210' is stored as a number.
  expect(tripOf(world).bookingInspection).toMatchObject([{ mileage: 45_210, status: 'pending' }]);
});

test('a guest who changes an inspection that had arrived unheard is told that this is not part of it', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(AINA);
  await page.goto('/?page=rent');
  await inspect(page, 'START DRIVING');
  // The `$` limits the pattern to the booking itself. Longer addresses such as the one that takes
  // the inspection do not match, so the inspection still arrives while the page cannot find that
  // out.
  const booking = new RegExp(`/booking/${tripOf(world).id}$`);
  await page.route(booking, (request) => request.abort());
  await loseAnswers(page, '**/start-inspection');
  await submit(page, '45210');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  await page.unroute(booking);
  // "NO" closes the question, so that the mileage can be changed from 45210 to 45310. The backend
  // must keep 45210, the value that arrived first.
  await press(page, 'NO');
  await field(page, /^Ending mileage/).fill('45310');
  await press(page, 'SUBMIT');
  await press(page, 'YES');
  await expect(page.getByText(/Anything you have changed since is not part of it/)).toBeVisible();
  await press(page, 'OK');
  await isWaiting(page);
  expect(tripOf(world).bookingInspection).toMatchObject([{ mileage: 45_210, status: 'pending' }]);
});

test('a photo that the service refuses is shown where it was taken, and removed there', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(AINA);
  await page.goto('/?page=rent');
  await begin(page, 'START DRIVING');
  await addPhotos(page, 'a', 'b', 'c', 'd');
  await expect(shots(page, 'sent')).toHaveCount(4);
  await press(page, 'NEXT');
  await press(page, 'Front');
  const bonnet = page.getByRole('checkbox', { name: 'Bonnet' });
  await bonnet.click();
  // The first four photos are already marked as sent, so the refusal falls on 'scratch'.
  world.next('POST /core/v1/media').fail(422, {});
  await addPhotos(page, 'scratch');
  await expect(page.getByText('no reason was given', { exact: false }).first()).toBeVisible();
  // Unticking the part lets the guest go on, but the refused photo remains. Handing in therefore
  // leads back to the damage step, where it was taken.
  await bonnet.click();
  await press(page, 'NEXT');
  await submit(page, '45210');
  await expect(heading(page, 'Car inspection (2/2)')).toBeVisible();
  await press(page, 'REMOVE');
  await press(page, 'Remove');
  // After the removal nothing is typed or photographed again: the odometer photo and the mileage
  // are still there.
  for (const step of ['NEXT', 'SUBMIT', 'YES']) await press(page, step);
  await isWaiting(page);
});

/**
 * Tests further up use this constant too. That works because their bodies run only after the whole
 * module has been evaluated.
 */
const isWaiting = (guest: Page) =>
  expect(heading(guest, "Thank you! Please wait for host's approval")).toBeVisible();

/** The host's page of the booking finds out by itself that the guest waits, and offers to read the code. */
async function scan(host: Page, guest: Page) {
  // The code must be on the guest's screen before the screenshot is taken, since that picture is
  // what the host's camera gets to see.
  await isWaiting(guest);
  await showToCamera(host, await guest.screenshot());
  await press(host, 'CONFIRM INSPECTION');
  await expect(heading(host, 'Car inspection')).toBeVisible();
}

// Pick-up and return run through the same steps and differ in what the guest sees once the host
// accepts. `next` is a function because the page exists only inside a running test.
for (const { type, action, next } of [
  { type: 'start', action: 'START DRIVING', next: (page: Page) => button(page, 'RETURN CAR') },
  { type: 'end', action: 'RETURN CAR', next: (page: Page) => heading(page, 'How was your experience?') },
]) {
  test(`guest and host agree on the second inspection: ${action}`, async ({
    browser,
    page,
    baseURL,
    world,
    signIn,
  }) => {
    // Triples the time limit, as the test goes through two rounds and may wait up to 20 seconds in
    // each for the guest's page to notice the host's answer.
    test.slow();
    const trip = tripOf(world);
    // A car can only be returned on a trip that has begun.
    if (type === 'end') trip.bookingStartAt = world.clock.now().toISOString();
    // A context of its own keeps the host's session apart from the guest's, so both can be signed
    // in at once.
    const context = await browser.newContext({ baseURL });
    await signIn(trip.car.host.user.email, context);
    const host = await context.newPage();
    await signIn(AINA);
    await page.goto('/?page=rent');
    await inspect(page, action);
    await submit(page, '45210');

    await isWaiting(page);
    await startWithLink(host, { page: 'cars' });
    await openTab(host, /^Upcoming/);
    await press(host, /^Confirming inspection Aina/);
    await scan(host, page);
    await press(host, 'REJECT');
    await host.getByRole('checkbox', { name: 'Car damage' }).click();
    await press(host, 'OKAY');
    await press(host, 'CONFIRM');
    await expect(heading(host, 'Booking Details')).toBeVisible();
    await expect(page.getByText(/"Car damage"/)).toBeVisible({ timeout: 20_000 });

    // After the rejection the guest starts again with the photos and the mileage kept, so pressing
    // through the steps is enough.
    await begin(page, 'INSPECT THE CAR');
    await expect(shots(page, 'sent')).toHaveCount(4);
    for (const step of ['NEXT', 'NEXT', 'SUBMIT', 'YES']) await press(page, step);
    await scan(host, page);
    await press(host, 'ACCEPT');
    await press(host, 'CONFIRM');
    await expect(next(page)).toBeVisible({ timeout: 20_000 });
    await context.close();
  });
}

test('a guest who has left the code finds it again, and goes on from there as from the first time', async ({
  page,
  world,
  signIn,
}) => {
  const trip = waitingTrip(world);
  await signIn(trip.guest.user.email);
  await page.goto('/?page=rent');
  await press(page, 'Show QRCODE');
  await isWaiting(page);
  await press(page, 'back');
  const host = world.as(trip.car.host);
  // Sends the host's answer straight to the backend; no second browser page is needed.
  const accept = (type: 'start' | 'end') =>
    host(`POST /core/v1/booking/${trip.id}/inspection-with-vosk/response-inspection`, {
      type,
      status: 'accepted',
    });
  // The code is open again when the host accepts, so the page has to notice the acceptance by
  // itself before "RETURN CAR" can be pressed.
  await press(page, 'Show QRCODE');
  await accept('start');
  await inspect(page, 'RETURN CAR');
  await submit(page, '45999');
  await isWaiting(page);
  await press(page, 'back');
  await press(page, 'Show QRCODE');
  await accept('end');
  await expect(heading(page, 'How was your experience?')).toBeVisible({ timeout: 15_000 });
  await press(page, 'NOT NOW');
  await isOnTab(page, /bookings/i);
  await expect(page.getByText('No upcoming bookings')).toBeVisible();
  // This check would also pass on a page that is still loading, so it comes after the one for the
  // empty list.
  await expect(page.getByText(/^The host has confirmed the return/)).toBeHidden();
});

const pickUp = { type: 'start', status: 'accepted', inspectionMedia: [], damages: [], mileage: 45_210 };

test('a return that fails keeps the trip, and a review that fails keeps its words', async ({
  page,
  world,
  signIn,
}) => {
  const trip = tripOf(world);
  // Makes the trip one that has begun, with an accepted pick-up at 45210 km. Its add-on is
  // 'with-driver', and its return is handed in at `/inspection` rather than under
  // `inspection-with-vosk`.
  Object.assign(trip, {
    bookingStartAt: world.clock.now().toISOString(),
    meta: { bookingAddon: { slug: 'with-driver' } },
    bookingInspection: [{ id: 1, ...pickUp }],
  });
  await signIn(AINA);
  await page.goto('/?page=rent');
  await inspect(page, 'RETURN CAR');

  // Runs in the browser and searches the recorded calls as one text. It is a function because the
  // answer must be false after the failed return and true after the successful one.
  const completed = () =>
    page.evaluate(() =>
      JSON.stringify((globalThis as { __calls?: object[] }).__calls).includes('booking_completed'),
    );
  const handIn = `POST /core/v1/booking/${trip.id}/inspection`;
  world.next(handIn).fail(500);
  // 12400 is less than the 45210 of the pick-up. The guest is told so, but may still confirm.
  await submit(page, '12400');
  await expect(page.getByText('Something went wrong, please contact our help center')).toBeVisible();
  expect(await completed()).toBe(false);
  await expect(page.getByText(/^At pick-up it was 45210 km/)).toBeVisible();
  await press(page, 'YES');

  await expect(button(page, 'NOT NOW')).toBeVisible();
  await page.getByRole('radio', { name: '4 / 5' }).click();
  await field(page, 'Write about your experience').fill('A good trip');
  expect(await completed()).toBe(true);
  const [first, second] = world.sent(handIn).map(({ body }) => body);
  // The repeated return must carry exactly what the failed one did.
  expect(second).toEqual(first);
  const review = `POST /core/v1/booking/${trip.id}/review`;
  world.next(review).fail(500);
  await press(page, 'SUBMIT');
  await expect(button(page, 'NOT NOW')).toBeVisible();
  await expect(field(page, 'Write about your experience')).toHaveValue('A good trip');
  await press(page, 'SUBMIT');
  await press(page, 'NO, THANKS');
  await isOnTab(page, /bookings/i);
  expect(world.sent(review).at(-1)?.body).toMatchObject({ rating: 4, review: 'A good trip' });
});
