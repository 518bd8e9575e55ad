/*
 * Runs payQuote against a mocked service and a mocked clock, through payments that succeed, fail,
 * are declined or get lost. Answers queued for a call are used up in order, so each test lays down
 * the course of a payment beforehand.
 */
import { api } from 'App/services/api';
import type { Address, Id } from 'App/services/records';
import { payQuote } from './payQuote';

jest.mock('App/services/api', () => ({
  api: { insuranceMakePayment: jest.fn(), insuranceCheckPayment: jest.fn() },
}));
jest.mock('App/services/analytics', () => ({ logEvent: jest.fn() }));
jest.useFakeTimers();

const pay = jest.mocked(api.insuranceMakePayment);
const check = jest.mocked(api.insuranceCheckPayment);
const ok = <T>(data: T) => ({ ok: true, status: 200, data, problem: null }) as const;
const LOST = { ok: false, status: null, data: null, problem: 'NETWORK_ERROR' } as const;
const statusIs = (status: string) => ok({ status });
const request = {
  paymentMethodId: 1,
  uuid: 'me',
  billingAddress: {} as Address,
  paymentSource: 'app',
} as const;

beforeEach(() => {
  // The reset also drops queued answers that an earlier test left unused. It clears what pay
  // returns as well, so that has to be set after it.
  jest.resetAllMocks();
  pay.mockResolvedValue(ok({ paymentIntentId: 'p1' }));
});

async function attempt(open: { current?: Id }) {
  // Not awaited yet: the payment waits for timers that only move on the next line, so awaiting
  // here would hang.
  const ended = payQuote(5, request, open);
  await jest.runAllTimersAsync();
  return (await ended).kind;
}

test('a payment is looked at every three seconds until it has ended, also after a lost answer', async () => {
  for (const answer of [statusIs('processing'), LOST, statusIs('processing'), statusIs('success')]) {
    check.mockResolvedValueOnce(answer);
  }
  const ended = payQuote(5, request, {});
  await jest.advanceTimersByTimeAsync(11_999);
  // Checks fall at 3, 6 and 9 seconds. The fourth, which brings the success, is due at 12, one
  // millisecond later.
  expect(check).toHaveBeenCalledTimes(3);
  await jest.advanceTimersByTimeAsync(1);
  expect((await ended).kind).toBe('done');
});

test('a payment whose end could not be read is looked for, not made again; after a failed one a new one is made', async () => {
  // Shared by the three attempts, as payQuote keeps the unsettled payment in it. The lost answers
  // end the first attempt and leave the payment there. The second reads "failed" without paying
  // again and clears it, so the third makes a second payment.
  const open = {};
  for (const answer of [LOST, LOST, LOST, LOST, statusIs('failed'), statusIs('success')]) {
    check.mockResolvedValueOnce(answer);
  }
  expect([await attempt(open), pay.mock.calls.length]).toEqual(['failed', 1]);
  expect([await attempt(open), pay.mock.calls.length]).toEqual(['refused', 1]);
  expect([await attempt(open), pay.mock.calls.length]).toEqual(['done', 2]);
});

test('a payment that the service declines is told with its reason; one that broke down may have been made', async () => {
  const answer = (status: number, message: string) =>
    ({ ok: false, status, data: { message }, problem: 'CLIENT_ERROR' }) as const;
  pay.mockResolvedValueOnce(answer(402, 'Your card was declined'));
  expect(await payQuote(5, request, {})).toEqual({ kind: 'failed', message: 'Your card was declined' });
  pay.mockResolvedValueOnce(answer(500, 'Internal error'));
  // The text of a 500 is not passed on as a reason, so the payment counts as unconfirmed.
  expect(await payQuote(5, request, {})).toMatchObject({ kind: 'failed', isLost: true });
});
