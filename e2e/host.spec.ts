/*
 * Plays a host in the browser against a test backend, `world`, which the tests seed, make fail on
 * purpose and question at the end. Answers to booking requests all go through one endpoint, so
 * `world.next` can spoil the next call to it and `world.sent` lists the bodies that reached it. A
 * failure has to be queued before the press or page load that is meant to meet it. Two tests
 * replace the bookings with a known pair first, as they check the counts on the tabs, while the
 * others work on bookings that the world already holds.
 */
import { listedCars } from 'backend/car/cars';
import { addBooking, bookings, bookingsNow } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import {
  button,
  expect,
  field,
  heading,
  isOnTab,
  openTab,
  press,
  startWithLink,
  tab,
  test,
  waitingTrip,
} from './fixtures';

const FARID = 'farid@korvi.test';
const ANSWER = 'PATCH /core/v1/reservation';

/** Farid's only bookings: one that waits for his answer, and one that he has accepted. */
function seedBookings(world: TestWorld): void {
  // Hosts are compared by identity, so this relies on `world.member` handing out the same object
  // that the car refers to. Only the first match is used.
  const [car] = listedCars(world).filter(({ host }) => host === world.member(FARID));
  const guest = world.member('kavitha@korvi.test');
  if (!car) throw new Error('Farid has no listed car');
  // Setting the length empties the very array that the world holds. Bookings left in it could
  // change the counts that the tests expect on the tabs.
  bookings(world).length = 0;
  for (const [status, days] of [
    ['requested', 3],
    ['accepted', 8],
  ] as const) {
    // The request runs from day 3 to day 4 and the accepted booking from day 8 to day 9, so the
    // two never overlap.
    const requestStartAt = world.clock.at('MY', days, 9);
    addBooking(world, {
      guest,
      car,
      status,
      requestStartAt,
      requestEndAt: world.clock.at('MY', days + 1, 9),
    });
  }
}

test('a host accepts a request, and both tabs count it', async ({ page, signIn, world }) => {
  seedBookings(world);
  await signIn(FARID);
  // Queued before the page loads, so that the host tab meets the failure and "Try again" has
  // something to recover from.
  world.next('GET /core/v1/listings').fail(503);
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'Try again');
  await expect(tab(page, 'New (1)')).toBeVisible();
  await expect(tab(page, 'Upcoming (1)')).toBeVisible();

  // Spoils one call only: the first confirmation fails, and the same two presses then succeed.
  world.next(ANSWER).fail(500);
  await press(page, 'ACCEPT');
  await press(page, 'CONFIRM');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'ACCEPT');
  await press(page, 'CONFIRM');
  await expect(page.getByText('No new booking request')).toBeVisible();
  // One booking was accepted from the start and one has just been added, which makes 2.
  await openTab(page, 'Upcoming (2)');
  await expect(button(page, /^Accepted Kavitha Nair/)).toBeVisible();
  // Both attempts are on record, the failed one first, so the second entry is the one that went
  // through.
  const [, accepted] = world.sent(ANSWER);
  expect(accepted?.body).toEqual({ id: expect.any(Number), status: 'accepted', reason: null });
});

test('a host declines with a reason only', async ({ page, signIn, world }) => {
  seedBookings(world);
  await signIn(FARID);
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'DECLINE');
  await press(page, 'reject');
  await press(page, 'OKAY');
  // A page that is enlarged to 400 %.
  await page.setViewportSize({ width: 320, height: 256 });
  // "Others" is not a reason by itself: the next press must ask for the words instead of sending.
  await page.getByRole('radio', { name: 'Others' }).click();
  await press(page, 'reject');
  await expect(page.getByText('Please state your reason')).toBeVisible();
  await field(page, 'State your reason').fill('My brother needs it');
  await press(page, 'reject');
  await expect(tab(page, 'New (0)')).toBeVisible();
  // A single body in the list proves that the earlier presses on "reject" sent nothing.
  expect(world.sent(ANSWER).map(({ body }) => body)).toEqual([
    { id: expect.any(Number), status: 'rejected', reason: 'My brother needs it' },
  ]);
});

test('a member without a car comes back to the host tab from verification', async ({ page, signIn }) => {
  await signIn('nurul@korvi.test');
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'COMPLETE PROFILE TO ADD CAR');
  await press(page, 'SKIP');
  await expect(page.getByText('Did you know?')).toBeVisible();
  await isOnTab(page, 'HOST');
});

test('a host answers a request on its page, and hears when the answer did not arrive', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(FARID);
  // Looked up while it is still a request, since the status in this search changes later. The last
  // check reads the new status from this same object.
  const request = bookingsNow(world).find(
    ({ car, status }) => car.host === world.member(FARID) && status === 'requested',
  );
  await startWithLink(page, { page: 'cars' });
  await openTab(page, /^New/);
  await press(page, /^Requested/);
  await expect(heading(page, 'Booking Details')).toBeVisible();

  world.next(ANSWER).fail(500);
  await press(page, 'ACCEPT');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'ACCEPT');
  await expect(page.getByText('You accepted this booking request')).toBeVisible();
  expect(request?.status).toBe('accepted');
});

test('a host finds the trip of a guest who went on without them, and can report what is wrong', async ({
  page,
  world,
  signIn,
}) => {
  const trip = waitingTrip(world);
  await world.as(trip.guest)(`POST /core/v1/booking/${trip.id}/inspection-with-vosk/skip-inspection`, {
    type: 'start',
  });
  await signIn(trip.car.host.user.email);
  await startWithLink(page, { page: 'cars' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Active Ling/);
  await press(page, 'REPORT AN ISSUE');
  await page.getByRole('radio', { name: "It's something else" }).click();
  await field(page, 'State your reason').fill('The left door is dented');
  await press(page, 'REPORT');
  await expect(page.getByText('Reported successfully!')).toBeVisible();
  // `toMatchObject` also compares the length of arrays, so this holds only if exactly one report
  // was sent.
  const reports = world.sent(`POST /core/v1/reservation/${trip.id}/report`).map(({ body }) => body);
  expect(reports).toMatchObject([{ comment: 'The left door is dented' }]);
  // Opened a second time, the form must not remember the reason chosen before.
  await press(page, 'REPORT AN ISSUE');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});
