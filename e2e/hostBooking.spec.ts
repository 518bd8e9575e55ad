import { bookingsNow } from '../backend/booking';
import { expect, heading, openTab, press, startWithLink, test } from './fixtures';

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
