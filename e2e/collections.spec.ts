/*
 * Drives the bookmark button of one car in a collection: a failed save must leave it unpressed, a
 * good one must reach the member's record on the test server, and a press on the car itself must
 * lead out of the collection.
 */
import { button, expect, heading, press, test } from './fixtures';

const AINA = 'aina@korvi.test';
const MARK = 'PUT /core/v1/listings/bookmarks';
const CAR = /^Proton X70/;
const SAVE = /^Save Proton X70/;

test('marks a car of a collection, takes back what was not saved, and opens the car', async ({
  page,
  signIn,
  world,
}) => {
  const aina = world.member(AINA);
  aina.bookmarks = [];
  await signIn(AINA);
  await page.goto('/');
  await press(page, 'Family trips');
  const isMarked = (marked: boolean) =>
    expect(button(page, SAVE)).toHaveAttribute('aria-pressed', String(marked));
  await isMarked(false);

  // The failure is used up by one request, so the second press goes through.
  world.next(MARK).fail(500);
  await press(page, SAVE);
  await expect(page.getByText("We couldn't change your favorites. Please try again.")).toBeVisible();
  await isMarked(false);

  await press(page, SAVE);
  await expect.poll(() => aina.bookmarks).toHaveLength(1);
  await isMarked(true);

  await press(page, CAR);
  await expect(heading(page, 'Recommended')).toBeHidden();
});
