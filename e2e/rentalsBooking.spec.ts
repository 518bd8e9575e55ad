/*
 * Pays, gives up, reviews and reports bookings, with the first sending of a cancellation, a review
 * and a report made to fail. One test checks that a booking is handled by its own payment, even
 * when the browser's storage holds the record of another. The other checks that a failed review or
 * report can be sent again without typing.
 */
import type { BookingStatus } from 'App/services/records';
import { bookings } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import { button, expect, field, isOnTab, openTab, press, startWithLink, test } from './fixtures';

const KEY = '@activePaymentIntent';
const request = (id: string | number, deed: string) => `POST /core/v1/booking/${id}/${deed}`;

function bookingOf(world: TestWorld, email: string, status: BookingStatus) {
  // Throws when nothing fits, so that a test stops here and not at a button that never comes.
  const booking = bookings(world).find((one) => one.guest === world.member(email) && one.status === status);
  if (!booking) throw new Error(`${email} has no booking that is ${status}`);
  return booking;
}

test('a booking is paid and given up by itself, whatever other payment is open', async ({
  context,
  page,
  world,
  signIn,
}) => {
  await signIn('putri@korvi.test');
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -6.2, longitude: 106.82 });
  const { id, paymentIntent } = bookingOf(world, 'putri@korvi.test', 'processing');
  // A payment that belongs to another booking; if the app took this record for the one to pay, the
  // account number below would not appear.
  const other = JSON.stringify({ uuid: 'other', status: 'pending', entityId: 9, meta: { bank_code: 'BRI' } });
  const keepOther = () =>
    page.evaluate(([key, record]) => localStorage.setItem(key, record), [KEY, other] as const);

  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Pending payment/);
  await keepOther();
  await press(page, 'PAY');
  await expect(page.getByText(paymentIntent?.paymentMethod?.metadata?.accountNumber ?? '')).toBeVisible();
  await press(page, 'Back');

  // Written again, so that the check at the end starts from a known record, whatever the payment
  // page did with it.
  await keepOther();
  await press(page, 'CANCEL');
  world.next(request(id, 'cancel')).fail(500);
  await press(page, 'CONFIRM');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'CONFIRM');
  await isOnTab(page, /bookings/i);
  // The last request is the repeated one. Its body names the booking, and the stored record of the
  // other payment must come out unchanged.
  expect(world.sent(request(id, 'cancel')).at(-1)?.body).toEqual({ id, reason: 'cancel-from-pi' });
  expect(await page.evaluate((key) => localStorage.getItem(key), KEY)).toBe(other);
});

test('a review and a report that do not get through keep their words', async ({ page, world, signIn }) => {
  await signIn('aina@korvi.test');
  const { id } = bookingOf(world, 'aina@korvi.test', 'completed');
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^History/);
  await press(page, /^Completed Perodua Alza/);
  await press(page, 'Booking Details');

  await press(page, 'Review your experience');
  await page.getByRole('radio', { name: '4 / 5' }).click();
  await page.getByPlaceholder('Write about your experience').fill('A smooth drive');
  world.next(request(id, 'review')).fail(500);
  await press(page, 'SUBMIT');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Pressed again without touching the window: the body below proves that rating and words
  // outlived the failure.
  await press(page, 'SUBMIT');
  await expect(page.getByText('Thank you for your review!')).toBeVisible();
  expect(world.sent(request(id, 'review')).at(-1)?.body).toEqual({
    bookingId: id,
    rating: 4,
    review: 'A smooth drive',
  });
  await expect(page.getByText('A smooth drive')).toBeVisible();
  await expect(button(page, 'Review your experience')).toBeHidden();

  await press(page, 'REPORT AN ISSUE');
  await page.getByRole('radio', { name: "It's something else" }).click();
  await field(page, 'State your reason').fill('The seat belt is torn');
  world.next(request(id, 'report')).fail(500);
  await press(page, 'REPORT');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'REPORT');
  await expect(page.getByText('Reported successfully!')).toBeVisible();
  // Compared loosely, as the report may carry more fields than these two.
  expect(world.sent(request(id, 'report')).at(-1)?.body).toMatchObject({
    id,
    comment: 'The seat belt is torn',
  });
});
