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

  world.next(ANSWER).fail(500);
  await press(page, 'ACCEPT');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  await press(page, 'ACCEPT');
  await expect(page.getByText('You accepted this booking request')).toBeVisible();
  expect(request?.status).toBe('accepted');
});

test('a host finds the trip of a guest who went on without them, and their own words in its report', async ({
  page,
  world,
  signIn,
}) => {
  const trip = waitingTrip(world);
  const draft = { [`refusal/${trip.bookingInspection[0]?.id}`]: { words: 'The left door is dented' } };
  await world.as(trip.guest)(`POST /core/v1/booking/${trip.id}/inspection-with-vosk/skip-inspection`, {
    type: 'start',
  });
  await signIn(trip.car.host.user.email);
  await startWithLink(page, { page: 'cars' });
  await page.evaluate((text) => localStorage.setItem('@openDrafts', text), JSON.stringify(draft));
  await startWithLink(page, { page: 'cars' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Active Ling/);
  const words = field(page, 'State your reason');
  await press(page, 'REPORT AN ISSUE');
  await expect(words).toHaveValue('The left door is dented');
  await words.fill('The left door is dented and wet');
  // Something else first: what they wanted to say is still to be said.
  await page.getByRole('radio', { name: /^Guest is late/ }).click();
  await press(page, 'REPORT');
  await expect(page.getByText('Reported successfully!')).toBeVisible();
  await press(page, 'REPORT AN ISSUE');
  await expect(words).toHaveValue('The left door is dented and wet');
  await press(page, 'REPORT');
  const reports = () => world.sent(`POST /core/v1/reservation/${trip.id}/report`).map(({ body }) => body);
  await expect
    .poll(reports)
    .toMatchObject([
      { comment: expect.stringMatching(/^Guest is late/) },
      { comment: 'The left door is dented and wet' },
    ]);
  await press(page, 'REPORT AN ISSUE');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});
