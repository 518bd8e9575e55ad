/*
 * Takes a new member from signing up to a paid booking and a refund, once in Malaysia with a
 * wallet and once in Indonesia with a bank transfer. `join` has to come first, as it leaves the
 * page signed in with papers handed in; `checkOut` then stops before the payment, which differs by
 * country. `beDeclined` acts as the host on the newest booking and leaves the guest at the choice
 * of a refund.
 */
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import { payments, settle } from 'backend/payments/payments';
import { bookings } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import {
  button,
  chooseMandiri,
  expect,
  field,
  heading,
  openTab,
  press,
  startWithLink,
  takePhoto,
  test,
} from './fixtures';
import { giveAccount, giveCode, givePerson, nextCode, openSignUp } from './newcomer';

/** Signs up and hands in the papers, which people approve after a while. */
async function join(page: Page, world: TestWorld, phone: string) {
  await openSignUp(page);
  await giveAccount(page);
  await givePerson(page);
  await giveCode(page, await nextCode(world, phone));
  await press(page, 'VERIFY NOW');
  // One list serves both countries: the second and third patterns each name the Malaysian paper
  // and the Indonesian one. The heading is awaited before each photo, so that a photo is not taken
  // for the paper before.
  for (const paper of [/^Take a selfie/, /^Malaysian IC|^KTP/, /license|^SIM/]) {
    await expect(heading(page, paper)).toBeVisible();
    await takePhoto(page);
  }
  await expect(heading(page, 'Thanks for your submission')).toBeVisible();
  // Moves the backend's clock by ten seconds, which spares the test a real wait for the approval.
  world.clock.advance(10_000);
  await press(page, 'START EXPLORING');
  await press(page, 'RENT A CAR');
}

/** Goes to the second step of the checkout, for a trip by night, when no car is brought or fetched. */
async function checkOut(page: Page, world: TestWorld, model: string) {
  const { uuid, country } = carNamed(world, model);
  const night = (day: number) => world.clock.at(country, day, 23);
  await startWithLink(page, { page: 'listing', id: uuid, startDate: night(10), endDate: night(12) });
  // The listing and the first step both have a NEXT. Waiting for the step's text keeps the second
  // press from landing on the page that is about to go.
  for (const step of ['Step 1/2', 'Step 2/2']) {
    await press(page, 'NEXT');
    await expect(page.getByText(step)).toBeVisible();
  }
}

/** The host declines the newest booking, and the guest opens the choice of a refund. */
async function beDeclined(page: Page, world: TestWorld) {
  const booking = bookings(world).at(-1);
  if (!booking) throw new Error('Nothing was booked');
  // The payment may still be on its way when the page reports success. The host can answer only a
  // booking that has become a request, so its status is awaited first.
  await expect.poll(() => booking.status).toBe('requested');
  const answer = { id: booking.id, status: 'rejected', reason: 'I am ill' };
  await world.as(booking.car.host)('PATCH /core/v1/reservation', answer);
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^History/);
  await press(page, /^Rejected/);
  await press(page, 'REQUEST FOR REFUND');
}

test('a new member in Malaysia pays from a wallet that they have topped up, gets the money back, and reviews a trip', async ({
  page,
  world,
}) => {
  // The form is given 0123456789; the message goes to the number with the country's code in place
  // of the leading zero.
  await join(page, world, '+60123456789');
  await openTab(page, 'ACCOUNT');
  await press(page, 'PAYMENTS');
  await press(page, 'Payment Methods');
  await press(page, /add.*card/i);
  await page.frameLocator('iframe').getByRole('button', { name: 'Add a new card' }).click();
  await expect(page.getByText(/4242/)).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Back');
  await press(page, 'WALLET');
  await press(page, /^TOP UP$/);
  await field(page, 'Enter your preferred amount').fill('500');
  await press(page, 'Continue');
  await press(page, 'Confirm');
  await expect(page.getByText('RM 500.00')).toBeVisible();

  await checkOut(page, world, 'City');
  await press(page, 'PAY');
  await expect(page.getByText('Booking Successful')).toBeVisible();
  await beDeclined(page, world);
  await press(page, 'REFUND');
  await press(page, 'OKAY');
  // A fresh start makes the wallet show what the backend holds. The balance must be the full RM
  // 500.00 again, as it was before the booking.
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, 'WALLET');
  await expect(page.getByText('RM 500.00')).toBeVisible();

  await checkOut(page, world, 'Myvi');
  await press(page, 'PAY');
  await expect(page.getByText('Booking Successful')).toBeVisible();
  const trip = bookings(world).at(-1);
  await expect.poll(() => trip?.status).toBe('accepted');
  // The trip is ended by hand in the live record, with the present as its end, because a review
  // needs a completed booking. The poll above has already failed if there is no trip, so the empty
  // object is there for the types.
  Object.assign(trip ?? {}, { status: 'completed', bookingEndAt: world.clock.in(0) });
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^History/);
  await press(page, /^Completed/);
  await press(page, 'Booking Details');
  await press(page, 'Review your experience');
  await page.getByRole('radio', { name: '4 / 5' }).click();
  await page.getByPlaceholder('Write about your experience').fill('A smooth drive');
  await press(page, 'SUBMIT');
  await startWithLink(page, { page: 'listing', id: carNamed(world, 'Myvi').uuid });
  await expect(page.getByText('A smooth drive')).toBeVisible();
});

test('a new member in Indonesia pays by transfer, and gets the money back on their account: there is no wallet', async ({
  page,
  world,
}) => {
  // Set before the first page opens, since the sign-up and its papers depend on the country, and
  // kept for all later requests because the app starts more than once.
  world.next('GET /core/v1/place/user-location').answer({ countryCode: 'ID' }).always();
  await join(page, world, '+62123456789');
  await checkOut(page, world, 'Innova Zenix');
  await press(page, 'NEXT');
  await chooseMandiri(page);
  await press(page, 'PAY');
  await expect(button(page, 'Cancel booking')).toBeVisible();
  // Plays the bank: the transfer counts as paid, and the booking can become the request that
  // `beDeclined` waits for.
  for (const payment of payments(world).values()) settle(payment);

  await beDeclined(page, world);
  await expect(page.getByRole('radio', { name: /BNI 0012345678/ })).toBeVisible();
  // The bank account is the single choice, which shows that no wallet is offered.
  await expect(page.getByRole('radio')).toHaveCount(1);
  await press(page, 'REFUND');
  await expect(page.getByText('We have refunded the amount to your payout account')).toBeVisible();
});
