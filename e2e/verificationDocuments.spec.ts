/*
 * Tests the page where members view, remove and replace their documents, and the wallet, which
 * stays shut until they are verified. The long first test follows one photo through a dropped
 * upload, a restart of the app and a 503 until it is accepted, and then compares the first upload
 * with the last. The second covers files and browsers that yield no usable picture. Loads and
 * uploads share a path and differ only in their method.
 */
import type { Page } from '@playwright/test';
import { button, expect, heading, openTab, press, takePhoto, test } from './fixtures';

const DOCUMENTS = 'GET /core/v1/kyc';
const UPLOAD = 'PUT /core/v1/kyc';

/**
 * The actions appear only after the document's edit button was pressed, so the order matters.
 */
const chooseFor = async (page: Page, document: string, action: string) => {
  await press(page, `Edit: ${document}`);
  await press(page, action);
};

test('a member replaces a rejected document', async ({ page, world, signIn }) => {
  const document = 'Selfie Time with IC/Passport';
  // Nobody approves the new photo meanwhile.
  const { checks } = world.member('mei@korvi.test');
  // One entry for each of the three sends below: dropped, refused with 503, and accepted.
  for (let upload = 0; upload < 3; upload += 1) checks.push({ answers: [], afterMs: 0 });
  await signIn('mei@korvi.test');
  await page.goto('/?page=kyc');
  await expect(page.getByText('The card in your hand is not readable')).toBeVisible();
  await chooseFor(page, document, 'View');
  await expect(page.getByRole('dialog').getByRole('img')).toBeVisible();
  await press(page, 'CLOSE');

  // Counted before the removal, to show that removing a document does not load the list again.
  const loads = world.sent(DOCUMENTS).length;
  await chooseFor(page, document, 'Remove');
  await expect(button(page, "I'M DONE")).toBeDisabled();
  expect(world.sent(DOCUMENTS)).toHaveLength(loads);

  await press(page, 'ADD A PHOTO');
  // With null no photo is handed over, and the page for taking one has to stay open.
  await takePhoto(page, null);
  await expect(heading(page, 'Selfie time with IC/passport')).toBeVisible();
  world.next(UPLOAD).drop();
  await takePhoto(page);
  await expect(heading(page, 'Selfie time with IC/passport')).toBeHidden();
  await expect(page.getByText('Upload error, please try again')).toHaveCount(1);
  // Removing a document only hides it on this page: the back end still has the rejected one.
  await expect(page.getByText('The card in your hand is not readable')).toBeVisible();
  await expect(page.getByText('New photo, not sent yet')).toBeVisible();

  // The photo outlives the page and the app, and a file that is no picture does not replace it.
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Your new photo has not been sent yet.')).toBeVisible();
  await page.goto('/?page=kyc');
  await expect(page.getByText('New photo, not sent yet')).toBeVisible();
  world.next(UPLOAD).fail(503);
  await press(page, "I'M DONE");
  await expect(page.getByText('Upload error, please try again')).toBeVisible();
  await chooseFor(page, document, 'Remove');
  await press(page, 'ADD A PHOTO');
  // These bytes are only the start of a PDF. They are refused, and 'SEND AGAIN' still stands for
  // the photo taken before.
  await takePhoto(page, Buffer.from('%PDF-1.7'));
  await expect(page.getByText("This file can't be read as a picture.")).toBeVisible();
  await press(page, 'SEND AGAIN');
  await expect(page.getByText('Pending Approval')).toBeVisible();
  await expect(button(page, 'SEND AGAIN')).toHaveCount(0);
  const [first, ...others] = world.sent(UPLOAD).map(({ parts }) => parts);
  expect(first).toMatchObject([
    { name: 'kycType', text: 'selfie-ic-passport' },
    { name: 'data', file: { type: 'image/png' } },
    { name: 'source', text: 'profile' },
  ]);
  // The last upload equals the first in all its parts: the photo that outlived the restart is the
  // one taken at the beginning, and the PDF has not replaced it.
  expect(others.at(-1)).toEqual(first);
  await press(page, "I'M DONE");
  await expect(heading(page, 'Upload documents')).toBeHidden();
  // The event may arrive some time after the press, so the list is read until it is there.
  await expect
    .poll(() => world.stream.map(({ data }) => data))
    .toContainEqual(expect.objectContaining({ type: 'kyc_submit' }));
});

test('an unreadable photo is refused, and so is one that the browser hides; documents that did not load can be asked for again', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('nurul@korvi.test');
  // Only the first load fails; 'Try again' gets the documents.
  world.next(DOCUMENTS).fail(503);
  await page.goto('/?page=kyc');
  await press(page, 'Try again');
  await expect(button(page, 'Try again')).toHaveCount(0);

  await press(page, 'ADD A PHOTO');
  // Large enough to go the way of photos that are made smaller, unlike the few bytes of the PDF
  // above.
  await takePhoto(page, Buffer.alloc(1_600_000, 'no picture'));
  await expect(page.getByText("This file can't be read as a picture.")).toBeVisible();

  // As Tor's browser does: pages get noise in place of what they have drawn.
  await page.evaluate(() => {
    // Each pixel reads the same whatever was drawn, so the app can notice that it doesn't get its
    // own picture back. The change lasts until the page is loaded again, so it has to come after
    // `goto`.
    CanvasRenderingContext2D.prototype.getImageData = (_x, _y, width, height) =>
      new ImageData(new Uint8ClampedArray(width * height * 4).fill(200), width, height);
  });
  await press(page, 'ADD A PHOTO');
  await takePhoto(page);
  await expect(page.getByText('This browser hides photos from Korvi.')).toBeVisible();
  // Neither the unreadable file nor the photo turned to noise may have been sent.
  expect(world.sent(UPLOAD)).toHaveLength(0);
});

test('the wallet waits for verification', async ({ page, signIn }) => {
  // Signs in and loads the app anew, so the second call starts afresh as another member.
  const openWallet = async (email: string) => {
    await signIn(email);
    await page.goto('/');
    await openTab(page, 'ACCOUNT');
    await press(page, 'wallet');
  };
  await openWallet('mei@korvi.test');
  await expect(heading(page, 'Complete your profile')).toBeVisible();
  await press(page, 'VERIFY PROFILE');
  await expect(button(page, 'CONTINUE')).toBeVisible();

  await openWallet('arjun@korvi.test');
  await expect(heading(page, 'Documents submitted')).toBeVisible();
  // Leaving by 'Back' does not settle the notice: it is there again on the next visit.
  await press(page, 'Back');
  await press(page, 'wallet');
  await press(page, 'START EXPLORING');
  await expect(page.getByText("I'm here to...")).toBeVisible();
});
