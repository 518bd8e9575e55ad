/*
 * Runs the real ways of calling a booking off against a mocked api. The outcome must follow from
 * the answer to the request and, when that is not ok, from what reading the booking shows
 * afterwards.
 */
import { api } from 'App/services/api';
import type { Booking, BookingStatus } from 'App/services/records';
import { abandonUnpaidBooking, callOffBooking } from './callOff';

// Jest lifts this call above the imports, so the code under test gets these mocks too.
jest.mock('App/services/api', () => ({
  api: { cancelBooking: jest.fn(), refundBooking: jest.fn(), getBooking: jest.fn() },
}));

// Waiting between tries, if there is any, then costs no real time.
jest.useFakeTimers();

/**
 * One loose type for three different requests, which lets the mocks resolve to bare objects.
 */
type Send = (asked: never) => Promise<unknown>;
const cancel = jest.mocked<Send>(api.cancelBooking);
const refund = jest.mocked<Send>(api.refundBooking);
const read = jest.mocked<Send>(api.getBooking);

/**
 * The three ways a request can go: accepted, no answer at all, and a clear no from the server.
 */
const taken = { ok: true, status: 200, problem: null, data: {} };
const lost = { ok: false, status: null, problem: 'NETWORK_ERROR', data: null };
const no = { ok: false, status: 409, problem: 'CLIENT_ERROR', data: { message: 'no' } };
const choice = { id: 7, refundToWallet: true };

// The status is what a later read finds; `undefined` means that the read fails too. A lost answer
// followed by `cancelled` is "done earlier", while a lost answer with `accepted` is "failed". In
// the last row no choice for the refund was given, so nothing is left to send and the refusal
// stands.
test.each<[string, object, BookingStatus | undefined, string]>([
  ['taken', taken, undefined, 'done now'],
  ['taken, but the answer was lost', lost, 'cancelled', 'done earlier'],
  ['refused, as an earlier one was taken', no, 'withdrawn', 'done earlier'],
  ['refused', no, 'active', 'refused'],
  ['lost on its way', lost, 'accepted', 'failed'],
  ['lost together with the line', lost, undefined, 'failed'],
  ['refused, as the host has rejected the booking', no, 'pending_refund', 'refused'],
])('a cancellation that is %s', async (_, answer, status, expected) => {
  cancel.mockResolvedValue(answer);
  read.mockResolvedValue(status ? { ...taken, data: { status } } : lost);
  // Not awaited yet: the faked timers have to be run while the call is pending, or it could hang.
  const ending = callOffBooking({ id: 7 });
  await jest.runAllTimersAsync();
  const outcome = await ending;
  expect([outcome.kind, ...(outcome.kind === 'done' ? [outcome.data] : [])].join(' ')).toBe(expected);
});

test('when the host declines first, the guest’s choice for the refund is sent all the same', async () => {
  cancel.mockResolvedValue(no);
  read.mockResolvedValue({ ...taken, data: { status: 'pending_refund' } });
  // The first refund is taken, later ones are refused. So the second `callOffBooking` ends as
  // refused: once the refund request itself has been tried, there is no further one to fall back
  // on.
  refund.mockResolvedValueOnce(taken).mockResolvedValue(no);
  expect(await callOffBooking(choice)).toEqual({ kind: 'done', data: 'now' });
  expect(refund.mock.calls).toEqual([[choice]]);
  expect((await callOffBooking(choice)).kind).toBe('refused');
});

test.each<[BookingStatus | 'out of reach', string, calls: number]>([
  ['processing', 'done ended', 1],
  ['payment_failed', 'done ended', 1],
  ['accepted', 'done paid', 0],
  ['requested', 'done paid', 0],
  ['out of reach', 'failed', 0],
])('giving up an unpaid booking that is "%s" by now', async (status, expected, calls) => {
  // Calls from earlier rows would otherwise add to the count.
  cancel.mockClear();
  cancel.mockResolvedValue(taken);
  const outcome = await abandonUnpaidBooking(async () =>
    status === 'out of reach' ? null : ({ id: 7, status } as Booking),
  );
  expect([outcome.kind, ...(outcome.kind === 'done' ? [outcome.data] : [])].join(' ')).toBe(expected);
  expect(cancel).toHaveBeenCalledTimes(calls);
});
