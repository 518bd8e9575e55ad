/*
 * Follows a host from the list of cars to the page of a single booking, once to answer a request
 * and once to report a problem with a trip under way. Each test acts through the page and then
 * checks the backend's own state or the bodies it received, so a message on the screen alone does
 * not pass.
 */
import { bookingsNow } from 'backend/booking/bookings';
import { expect, field, heading, openTab, press, startWithLink, test, waitingTrip } from './fixtures';

const FARID = 'farid@korvi.test';
const ANSWER = 'PATCH /core/v1/reservation';

test('a host answers a request on its page, and hears when the answer did not arrive', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(FARID);
  const request = bookingsNow(world).find(
    ({ car, status }) => car.host === world.member(FARID) && status === 'requested',
  );
  await startWithLink(page, { page: 'cars' });
  await openTab(page, /^New/);
  await press(page, /^Requested/);
  await expect(heading(page, 'Booking Details')).toBeVisible();

  // Only the first answer fails. The button has to stay usable, because the second press is made
  // on the same page without a reload.
  world.next(ANSWER).fail(500);
  await press(page, 'ACCEPT');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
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
  // The guest's step is sent straight to the backend in the guest's name, so that one browser page
  // is enough for the host.
  await world.as(trip.guest)(`POST /core/v1/booking/${trip.id}/inspection-with-vosk/skip-inspection`, {
    type: 'start',
  });
  // The host is taken from the trip, so the test keeps working if the trip belongs to another
  // host.
  await signIn(trip.car.host.user.email);
  await startWithLink(page, { page: 'cars' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Active Ling/);
  await press(page, 'REPORT AN ISSUE');
  await page.getByRole('radio', { name: "It's something else" }).click();
  await field(page, 'State your reason').fill('The left door is dented');
  await press(page, 'REPORT');
  await expect(page.getByText('Reported successfully!')).toBeVisible();
  const reports = world.sent(`POST /core/v1/reservation/${trip.id}/report`).map(({ body }) => body);
  expect(reports).toMatchObject([{ comment: 'The left door is dented' }]);
  await press(page, 'REPORT AN ISSUE');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});
