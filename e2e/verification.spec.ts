/*
 * Takes members from a partner's link through the photos of their documents to the closing page.
 * Results of the automatic check are queued with `setChecks` before the photo that they belong to
 * is taken. Where people check instead, the app may send a switch request, which several tests
 * count or read. Other tests look at the uploaded files themselves, or break the connection at a
 * chosen moment to see that no photo gets lost or is asked for twice.
 */
import type { Page } from '@playwright/test';
import type { DocumentCheck } from 'backend/person/members';
import type { TestWorld } from 'backend/server/world';
import {
  expect,
  heading,
  isOnTab,
  linkFor,
  photoOf,
  press,
  startWithLink,
  takePhoto,
  test,
} from './fixtures';

const UPLOAD = 'PUT /core/v1/kyc';
const STATUS = 'GET /core/v1/kyc/status-all';
const SWITCH = 'PATCH /core/v1/kyc/switch';

/**
 * Headings of the three steps, in the order in which they come; tests tell by them which step is
 * open.
 */
const SELFIE = 'Take a selfie with your Govt. approved identity card';
const MYKAD = 'Malaysian IC (MyKad)';
const LICENCE = '• Driver license / International driving permit (IDP)';

/** The member comes through a partner's link, which leads straight to verification. */
async function openVerification(page: Page, world: TestWorld, email: string) {
  await startWithLink(page, linkFor(world, email));
  await press(page, 'OKAY');
}

/**
 * Sums up the uploads in the order in which they were sent. Parts are taken by position, and
 * `others` keeps surplus ones: a fourth part would appear in `names` and fail the comparison with
 * three.
 */
const uploads = (world: TestWorld) =>
  world.sent(UPLOAD).map(({ parts }) => {
    const [type, data, source, ...others] = parts;
    // A part need not hold a file, so this stays undefined where there is none.
    const file = data && 'file' in data ? data.file : undefined;
    return { names: [type, data, source, ...others].map((part) => part?.name), type, source, file };
  });

/** What the machine says of the next photos, one by one. */
const setChecks = (world: TestWorld, ...checks: DocumentCheck[]) =>
  world.member('dewi@korvi.test').checks.push(...checks);
const approvedAfter = (afterMs: number): DocumentCheck => ({ answers: [{ status: 'approved' }], afterMs });

test('only the rejected document is asked for again', async ({ page, world }) => {
  await openVerification(page, world, 'mei@korvi.test');
  await expect(heading(page, 'Complete your profile')).toBeVisible();
  await expect(page.getByText(/^Reason rejected: .* not readable/)).toBeVisible();
  await press(page, 'CONTINUE');
  await expect(heading(page, SELFIE)).toBeVisible();
  await takePhoto(page);
  await expect(page.getByText('Document submitted successfully')).toBeVisible();
  // One photo is enough here: the closing page follows at once, without the steps for the other
  // documents.
  await expect(heading(page, 'Thanks for your submission')).toBeVisible();
  await press(page, 'START EXPLORING');
  await press(page, 'BOTH');
  await isOnTab(page, 'Bookings');
  // The choice of both roles goes out as two tags in one request; a second request would make this
  // list longer and fail.
  expect(world.sent('POST /core/v1/user/tag').map(({ body }) => body)).toEqual([
    { tags: ['lender', 'renter'] },
  ]);
});

test("people check a foreigner's documents", async ({ page, world }) => {
  // Set before the link is opened, as the app may ask for the location as soon as it starts.
  world.next('GET /core/v1/place/user-location').answer({ countryCode: 'ID' }).always();
  await openVerification(page, world, 'hafiz@korvi.test');
  await press(page, 'VERIFY NOW');
  for (const document of [
    'Take a selfie with your passport',
    'Passport',
    'SIM / International Driving Permit',
  ]) {
    await expect(heading(page, document)).toBeVisible();
    await takePhoto(page);
  }
  await expect(page.getByText('Your documents will be approved in less than 24 hours')).toBeVisible();
  // Three photos were sent, yet there is a single switch to people.
  expect(world.sent(SWITCH).map(({ body }) => body)).toEqual([{ reason: 'non-malaysian' }]);
});

test('the photo alone reaches the server, without what else its file tells, and a large one made smaller', async ({
  page,
  world,
}) => {
  await openVerification(page, world, 'nurul@korvi.test');
  await press(page, 'VERIFY NOW');
  // The two sizes differ by one and lie on either side of the limit. With 1,567,621 the picture
  // stays a PNG of 3000 × 2000 pixels; with 1,567,622 it becomes a smaller JPEG.
  await takePhoto(page, await photoOf(page, 1_567_621));
  await expect(heading(page, MYKAD)).toBeVisible();
  await takePhoto(page, await photoOf(page, 1_567_622));
  await expect(heading(page, LICENCE)).toBeVisible();

  const [small, large] = uploads(world);
  expect(small).toMatchObject({
    names: ['kycType', 'data', 'source'],
    type: { text: 'selfie-ic-passport' },
    source: { text: 'onboarding' },
    file: { type: 'image/png' },
  });
  // So few bytes are left because only the picture is sent, not the rest of a file that was far
  // larger.
  expect(small?.file?.bytes.length).toBeLessThan(200_000);
  expect(large?.file?.type).toBe('image/jpeg');
  // The page decodes the picture, as `createImageBitmap` belongs to browsers. The bytes travel as
  // a plain list of numbers. A missing file gives an empty list, which can't be decoded, so the
  // test fails rather than passes.
  const sizeOf = (file: typeof small) =>
    page.evaluate(
      async (bytes) => {
        const { width, height } = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
        return [width, height];
      },
      [...(file?.file?.bytes ?? [])],
    );
  // Both sides shrink by the same factor: 3000 × 0.54 = 1620 and 2000 × 0.54 = 1080.
  expect([await sizeOf(small), await sizeOf(large)]).toEqual([
    [3000, 2000],
    [1620, 1080],
  ]);

  world.next(UPLOAD).drop();
  await takePhoto(page);
  await expect(page.getByRole('button', { name: 'SEND AGAIN' })).toBeVisible();
  // Goes back through every earlier step to the start. The unsent photo of the licence has to
  // survive this, and 'CONTINUE' then leads straight to it.
  for (const earlier of [MYKAD, SELFIE, 'Verify your identity']) {
    await press(page, 'Back');
    await expect(heading(page, earlier)).toBeVisible();
  }
  await expect(page.getByText('New photo, not sent yet')).toBeVisible();
  await press(page, 'CONTINUE');
  await press(page, 'SEND AGAIN');
  await expect(heading(page, 'Thanks for your submission')).toBeVisible();
});

test('nobody is asked for a document that they may have handed in', async ({ page, world }) => {
  // One failure is for the load when the page opens, the other for the one after 'VERIFY NOW'. The
  // load after 'Try again' gets a real answer.
  world.next(STATUS).fail(503);
  world.next(STATUS).fail(503);
  await openVerification(page, world, 'mei@korvi.test');
  await expect(page.getByText("We couldn't load what you have handed in so far.")).toBeVisible();
  await press(page, 'VERIFY NOW');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  await press(page, 'Try again');
  await expect(heading(page, 'Complete your profile')).toBeVisible();
  await press(page, 'CONTINUE');

  // The photo arrives, its answer doesn't.
  await page.route('**/core/v1/kyc', async (route) => {
    // The documents are loaded from the same path, so all but the upload has to pass.
    if (route.request().method() !== 'PUT') return route.continue();
    await route.fetch();
    await route.abort();
  });
  await takePhoto(page);
  // A dropped upload offers to send again, but this photo did arrive, so the member goes on to the
  // end.
  await expect(heading(page, 'Thanks for your submission')).toBeVisible();
});

test('a member reads why the machine rejects a photo, and people check the next one', async ({
  page,
  world,
}) => {
  // A single photo gets two rejections, and both reasons have to be on the page together.
  const answers = ['invalid_selfie', 'faces_mismatch'].map((error) => ({
    status: 'rejected' as const,
    error,
  }));
  // The 1.5 s leave time to see the waiting text before the result replaces it.
  setChecks(world, { answers, afterMs: 1500 });
  await openVerification(page, world, 'dewi@korvi.test');
  await press(page, 'VERIFY NOW');
  await press(page, 'YES, I AM');
  await takePhoto(page);
  await expect(page.getByText('verify your documents')).toBeVisible();
  await expect(page.getByText('No Valid selfie found')).toBeVisible();
  await expect(page.getByText('Selfie and IC doesn’t match')).toBeVisible();
  await press(page, 'RESUBMIT');
  // After the rejection three photos follow one another without a wait for results, and one switch
  // request covers them all.
  for (const next of [MYKAD, LICENCE, 'Thanks for your submission']) {
    await takePhoto(page);
    await expect(page.getByText('Document submitted successfully')).toBeVisible();
    await expect(heading(page, next)).toBeVisible();
  }
  expect(world.sent(SWITCH)).toHaveLength(1);
});

test('the machine’s result counts when it comes early, late, or after a way back', async ({
  page,
  world,
}) => {
  // Four checks for four photos: the first selfie, then, after the way back, a second selfie, the
  // MyKad and the licence.
  setChecks(world, approvedAfter(0), ...Array(3).fill(approvedAfter(1000)));
  await openVerification(page, world, 'dewi@korvi.test');
  await press(page, 'VERIFY NOW');
  await press(page, 'YES, I AM');
  // The result is due at once while the answer to the upload takes 50 ms, so the result comes
  // first and must not be lost.
  world.next(UPLOAD).delay(50);
  await takePhoto(page);
  await expect(heading(page, MYKAD)).toBeVisible();
  await expect(page.getByText('verify your documents')).toBeHidden();

  await press(page, 'Back');
  await expect(heading(page, SELFIE)).toBeVisible();
  // These results take 1 s, so the waiting text shows up each time before the next heading.
  for (const next of [MYKAD, LICENCE, 'Verification successful']) {
    await takePhoto(page);
    await expect(page.getByText('verify your documents')).toBeVisible();
    await expect(heading(page, next)).toBeVisible();
  }
  expect(world.sent(SWITCH)).toHaveLength(0);
});

test('a member can go on when the machine says nothing for 30 seconds', async ({ page, world }) => {
  // An empty list means that no result ever comes, so only the clock can end the wait.
  setChecks(world, { answers: [], afterMs: 1 });
  await page.clock.install();
  await openVerification(page, world, 'dewi@korvi.test');
  await press(page, 'VERIFY NOW');
  await press(page, 'YES, I AM');
  await takePhoto(page);
  await expect(page.getByText(/seconds left/)).toBeVisible();
  await page.clock.runFor(30_000);
  await press(page, 'SKIP');
  await expect(heading(page, MYKAD)).toBeVisible();
  expect(world.sent(SWITCH).map(({ body }) => body)).toEqual([{ reason: 'skip' }]);
});

test('people check the documents when the machine can not be heard', async ({ page, world }) => {
  // Has to be set up before the page opens its socket. Results then have no way to the app, and it
  // must go on without waiting for one.
  await page.routeWebSocket(/socket\.io/, (socket) => socket.close());
  await openVerification(page, world, 'dewi@korvi.test');
  await press(page, 'VERIFY NOW');
  await press(page, 'YES, I AM');
  await expect(page.getByLabel('Loading')).toBeVisible();
  await takePhoto(page);
  await expect(page.getByText('Document submitted successfully')).toBeVisible();
  await expect(heading(page, MYKAD)).toBeVisible();
});
