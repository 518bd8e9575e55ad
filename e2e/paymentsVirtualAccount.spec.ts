/*
 * Tests payment by bank transfer in Indonesia, from the choice of a bank to the end of the
 * payment, with answers that fail, get lost or come late. `bookByTransfer` makes the payment in
 * the backend and `startWith` hands it to the app through localStorage. The returned payment is
 * the backend's live one, so `settle` changes what the next status check answers. What is stored
 * in the browser tells whether the app still considers the payment open.
 */
import type { BookingRequest, RequestedBooking } from 'App/services/records';
import type { Page } from '@playwright/test';
import { cars } from 'backend/car/cars';
import { type Payment, payments, settle } from 'backend/payments/payments';
import { bookings } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import {
  button,
  chooseMandiri,
  expect,
  heading,
  isOnTab,
  loseAnswers,
  press,
  startWithLink,
  test,
} from './fixtures';

const PUTRI = 'putri@korvi.test';
const KEY = '@activePaymentIntent';
const CHECK = 'POST /core/v1/payment/intent/:uuid/check-status';
const CANCEL = 'POST /core/v1/booking/:id/cancel';
/**
 * `world.next` takes the path with its placeholder, while `world.sent` is asked for the path as it
 * was requested, with the payment's own uuid filled in.
 */
const CHECK_OF = ({ intent }: Payment) => CHECK.replace(':uuid', intent.uuid);

/**
 * Putri's own cars are left out, since she is the guest here. Without a match the result is an
 * empty string.
 */
const indonesianCar = (world: TestWorld) =>
  cars(world).find(({ country, host }) => country === 'ID' && host.user.email !== PUTRI)?.uuid ?? '';

/** Books a car, to be paid by a bank transfer. */
async function bookByTransfer(world: TestWorld) {
  const request: BookingRequest = {
    listingUUID: indonesianCar(world),
    requestStartAt: world.clock.in(60 * 24 * 3600_000),
    requestEndAt: world.clock.in(62 * 24 * 3600_000),
    insurancePackage: 'basic-protection',
    userPromoUUID: null,
    paymentType: 'virtual-account',
    virtualBankCode: 'BRI',
  };
  const booking = await world.as(world.member(PUTRI))('POST /core/v1/booking/request', request);
  const { paymentIntentUUID = '' } = booking as RequestedBooking;
  const payment = payments(world).get(paymentIntentUUID);
  // Ends the test here if the booking came without a payment, instead of at a later step that
  // would hide the cause.
  if (!payment) throw new Error('Nothing to pay');
  return payment;
}

/** The app starts with a payment that was begun earlier. */
async function startWith(page: Page, { intent }: Payment) {
  await page.addInitScript(
    ([key, record]) => {
      // The script runs again at each load of the page. The mark in sessionStorage outlives a
      // reload, so the payment is written once and does not return after the app has removed it.
      if (!sessionStorage.getItem(key)) localStorage.setItem(key, record);
      sessionStorage.setItem(key, 'begun');
    },
    [KEY, JSON.stringify(intent)] as const,
  );
  await page.goto('/');
}

const stored = (page: Page) => page.evaluate((key) => localStorage.getItem(key), KEY);

test.beforeEach(async ({ context, signIn, world }) => {
  await signIn(PUTRI);
  // Else the home page would come once more when the position has told the country.
  world.next('GET /core/v1/place/user-location').answer({ countryCode: 'ID' }).always();
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -6.2, longitude: 106.82 });
});

test('a guest without an account for refunds adds one, chooses a bank, and books once although the answer is lost', async ({
  page,
  world,
}) => {
  const putri = world.member(PUTRI);
  const booked = () => bookings(world).filter(({ guest }) => guest === putri);
  const before = booked().length;
  // The period is the same for the page as days 60 to 62 in the car's country, both at 11.
  const period = { startDate: world.clock.at('ID', 60, 11), endDate: world.clock.at('ID', 62, 11) };
  await startWithLink(page, { page: 'listing', id: indonesianCar(world), ...period });
  await press(page, 'NEXT');
  await expect(page.getByText('Step 1/2')).toBeVisible();
  await press(page, 'NEXT');
  await expect(page.getByText('Step 2/2')).toBeVisible();
  await press(page, 'NEXT');

  await chooseMandiri(page);

  await loseAnswers(page, '**/booking/request');
  // With the booking's answer lost, the app looks for the booking in this list. Its failure leaves
  // the app unable to tell whether it has booked, which is the message expected below.
  world.next('GET /core/v1/booking/my-requests').fail(500);
  await press(page, 'PAY', 2);
  await expect(page.getByText(/^We do not know yet/).last()).toBeVisible();
  // The app would take a tap so soon after the double tap for a part of it.
  await page.waitForTimeout(500);
  // This press must find the booking that was already made and not send a second request. Hence
  // one more booking and one recorded request, in spite of three taps.
  await press(page, 'PAY');
  await expect(button(page, 'Cancel booking')).toBeVisible();
  await expect(page.getByText('Mandiri').last()).toBeVisible();
  expect(booked().length).toBe(before + 1);
  expect(world.sent('POST /core/v1/booking/request')).toHaveLength(1);
});

test('an open transfer is found again, survives what fails, and ends once when the money arrives', async ({
  page,
  world,
}) => {
  const payment = await bookByTransfer(world);
  await startWith(page, payment);
  await expect(button(page, 'Complete payment')).toBeVisible();
  // The failure lasts until `answerAsUsual`, so no repeated inquiry can succeed before Try again
  // is pressed.
  world.next(CHECK).fail(500).always();
  await press(page, 'Complete payment');
  await expect(button(page, 'Try again')).toBeVisible();
  world.answerAsUsual();
  await press(page, 'Try again');
  await expect(page.getByText(payment.intent.paymentMethod?.metadata?.accountNumber ?? '')).toBeVisible();
  // Shortly after booking the timer stands just under three hours.
  await expect(page.getByRole('timer')).toHaveText(/^02:59:/);

  // A cancellation that fails must leave the payment stored, because the guest can still pay it.
  world.next(CANCEL).fail(500);
  await press(page, 'Cancel booking');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  expect(await stored(page)).toContain(payment.intent.uuid);

  const notYet = heading(page, 'We haven’t received your payment');
  await press(page, 'Check payment status');
  await expect(notYet).toBeVisible();
  // The message goes away by itself. Waiting for that keeps it out of the way of the steps that
  // follow.
  await expect(notYet).toBeHidden();

  await press(page, 'Back');
  await press(page, 'Complete payment');
  await expect(button(page, 'Check payment status')).toBeVisible();
  // The money arrives while the page is open; the app learns of it with the next status check,
  // then drops the stored payment and reports it once.
  settle(payment);
  await press(page, 'Check payment status');
  await expect(heading(page, 'Payment successful')).toBeVisible();
  expect(await stored(page)).toBeNull();
  await isOnTab(page, 'Bookings');
  const reports = () => world.stream.filter(({ topic }) => topic === 'add_payment_info');
  await expect.poll(() => reports().length).toBe(1);
});

test('whoever opens a transfer that has ended is told not to pay, and gets back to the car', async ({
  page,
  world,
}) => {
  const payment = await bookByTransfer(world);
  await startWith(page, payment);
  await press(page, 'Complete payment');
  await expect(button(page, 'Check payment status')).toBeVisible();
  // Given a reason, `settle` ends the payment as failed instead of paid.
  settle(payment, 'The payment was not made in time');
  await press(page, 'Check payment status');
  await expect(heading(page, 'This payment has ended')).toBeVisible();
  await expect(button(page, 'Cancel booking')).toBeHidden();
  expect(await stored(page)).toBeNull();
  await press(page, 'Book again');
  await expect(button(page, 'Next')).toBeVisible();
});

test('an answer that comes after the cancellation does not bring the payment back', async ({
  page,
  world,
}) => {
  const payment = await bookByTransfer(world);
  await startWith(page, payment);
  await press(page, 'Complete payment');
  await expect(button(page, 'Cancel booking')).toBeVisible();

  // The cancellation changes the live intent. The copy keeps the unpaid state, to be given later
  // as an outdated answer.
  const unpaid = structuredClone(payment.intent);
  // Compared by identity, so this needs the live intent and would find nothing with the copy.
  const booking = bookings(world).find(({ paymentIntent }) => paymentIntent === payment.intent);
  // Just the answer is held back: the backend cancels at once, as the poll below sees, while the
  // page is still waiting.
  const answerCancel = world.next(CANCEL).hold();
  await press(page, 'Cancel booking');
  await expect.poll(() => booking?.status).toBe('cancelled');
  const asked = world.sent(CHECK_OF(payment)).length;
  const answerCheck = world.next(CHECK).answer(unpaid).hold();
  // The event makes the app check the payment again, as when a guest returns to the page. Waiting
  // for one more recorded request makes sure that the check is under way before the cancellation
  // is answered.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(() => world.sent(CHECK_OF(payment)).length).toBe(asked + 1);
  answerCancel();
  await isOnTab(page, 'Explore');
  // Released after the page has left the payment, so the unpaid state arrives last and could store
  // it again.
  answerCheck();
  // Nothing visible is expected to happen, so there is no event to wait for. The pause gives the
  // late answer time to have an effect before the storage is read.
  await page.waitForTimeout(500);
  expect(await stored(page)).toBeNull();
});
