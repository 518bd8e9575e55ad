/*
 * Checks how a booking run gets from a press of the button to a booking, a failure or an open
 * question. The service is replaced by a list of prepared answers, handed out one by one whatever
 * is called, and each call is logged with its time. Fake timers let a minute of waiting pass at
 * once. Since runs are kept in a map outside the tests, each start begins with a new sign-in so
 * that it gets a run of its own.
 */
import { type Order, reportBooked } from 'App/domain/payment/reportBooking';
import { api } from 'App/services/api';
import { setToken, signOut } from 'App/services/session';
import { showMessage } from 'App/ui/windows/flashMessage';
import { resume, runFor } from './bookingRun';

jest.mock('App/ui/windows/flashMessage');
jest.mock('App/domain/payment/reportBooking');
jest.useFakeTimers();

const PERIOD = { requestStartAt: '2026-01-02T02:00:00.000Z', requestEndAt: '2026-01-04T02:00:00.000Z' };
const wish = { listingUUID: 'myvi', ...PERIOD };
const order = { request: { ...wish, paymentType: 'wallet' } } as Order;

/**
 * Short names for the three calls, used in the log that the tests compare with.
 */
const NAMES = { bookingRequest: 'book', getBookingStatus: 'status', getRent: 'list' } as const;
const done = (data: unknown) => ({ ok: true, status: 200, data });
const refused = (...errors: string[]) => ({ ok: false, status: 409, data: { message: 'No', errors } });
/**
 * No status at all means the answer never came, so the booking may or may not exist. The same
 * doubt holds for the 500 below.
 */
const LOST = { ok: false, status: null, data: null };
const BROKEN = { ok: false, status: 500, data: null };

/**
 * Has the same car and period as `wish`, which is what lets a search through the member's bookings
 * recognise it.
 */
const booking = { id: 7, listing: { uuid: 'myvi' }, status: 'processing', ...PERIOD };
/**
 * `none` is not an empty list: it holds a booking of the same car that starts a day earlier, so a
 * search that looked at the car alone would wrongly find it.
 */
const answers = {
  booked: done({ id: 7, status: 'processing' }),
  processing: done({ id: 7, status: 'processing' }),
  requested: done({ id: 7, status: 'requested', refNo: 'KV1' }),
  /** Its guest has not heard of this one. */
  untold: done({ id: 7, status: 'requested', refNo: 'KV2' }),
  declined: done({ id: 7, status: 'payment_failed', errorMessage: 'Card declined' }),
  none: done([{ ...booking, requestStartAt: '2026-01-01T02:00:00.000Z' }]),
  listed: done([booking]),
  taken: refused('booking_exists'),
  refused: refused(),
  lost: LOST,
  broken: BROKEN,
};
type Answer = keyof typeof answers;

// The run keeps what showMessage returns and calls it at the next press to close the banner. A
// mock that returned undefined would make that press throw.
beforeEach(() => {
  jest
    .mocked(showMessage)
    .mockReset()
    .mockReturnValue(() => {});
  jest.mocked(reportBooked).mockReset();
});

/** Answers in their order, whatever is asked; tells what was asked, and how many seconds after the start. */
function start(...given: Answer[]) {
  const asked: string[] = [];
  const begin = Date.now();
  for (const [operation, name] of Object.entries(NAMES) as [keyof typeof NAMES, string][]) {
    jest.spyOn(api, operation).mockImplementation((async () => {
      // The number of calls so far is the index of the next answer, so it must be read before the
      // call is logged. Once the list is used up, every further call gets `broken`.
      const answer = given[asked.length];
      asked.push(`${name} ${(Date.now() - begin) / 1000}`);
      return answers[answer ?? 'broken'];
    }) as never);
  }
  // Ends the sign-in of the previous test. Its run then no longer counts as open, and runFor makes
  // a new one for the same wish.
  void signOut();
  setToken('aisyah');
  const run = runFor(wish);
  // Pays twice at once, like a double tap. The first call marks the run as running before it waits
  // for anything, so the second returns without a request.
  const press = async () => {
    const paid = Promise.all([run.pay(() => order), run.pay(() => order)]);
    await jest.advanceTimersByTimeAsync(60_000);
    await paid;
    return run.state.get();
  };
  return { asked, press, run };
}

const names = (asked: string[]) => asked.map((entry) => entry.split(' ')[0]).join(' ');

// The second press adds nothing to the log because the run already holds its booking; it is also
// reported just once.
test('one request, and a question every three seconds until the payment is settled', async () => {
  const { asked, press } = start('booked', 'processing', 'processing', 'processing', 'requested');
  expect(await press()).toMatchObject({ isRunning: false, booked: { refNo: 'KV1' } });
  expect(asked).toEqual(['book 0', 'status 3', 'status 6', 'status 9', 'status 12']);
  await press();
  expect(asked).toHaveLength(5);
  expect(reportBooked).toHaveBeenCalledTimes(1);
});

/** Each press: the answers, what was asked, and whether it ended in a booking. */
type Press = [given: Answer[], asked: string, isBooked: boolean];

// The presses of a case share one run, so what the first leaves unknown shapes the second. After a
// lost request the next press searches the list before it books. In the last case no request of
// its own is open, so `booking_exists` is taken as a plain refusal and no search follows.
test.each<[string, ...Press[]]>([
  ['the answer is lost, the booking is there', [['lost', 'listed', 'requested'], 'book list status', true]],
  ['the service breaks after it has booked', [['broken', 'listed', 'requested'], 'book list status', true]],
  [
    'the request never arrived',
    [['lost', 'none', 'none'], 'book list list', false],
    [['none', 'booked', 'requested'], 'list book status', true],
  ],
  [
    'it arrives late, after the second press has looked for it',
    [['lost', 'none', 'none'], 'book list list', false],
    [['none', 'taken', 'listed', 'requested'], 'list book list status', true],
  ],
  [
    'there is no connection for a while: nothing is sent before the earlier request is known to have failed',
    [['lost', 'lost'], 'book list', false],
    [['lost'], 'list', false],
    [['listed', 'requested'], 'list status', true],
  ],
  [
    'a few questions fail',
    [
      ['booked', 'lost', 'broken', 'lost', 'processing', 'lost', 'requested'],
      'book status status status status status status',
      true,
    ],
  ],
  [
    'all questions fail: the next press asks about the booking that is there',
    [['booked', 'lost', 'lost', 'lost', 'lost'], 'book status status status status', false],
    [['requested'], 'status', true],
  ],
  [
    'the card is declined: the next press books anew',
    [['booked', 'declined'], 'book status', false],
    [['booked', 'requested'], 'book status', true],
  ],
  [
    "another window's booking is not taken for one's own",
    [['taken'], 'book', false],
    [['refused'], 'book', false],
  ],
])('%s', async (_, ...presses) => {
  // All answers form one queue. A press that asked more than expected would use up those of the
  // next, but its own log would already fail the comparison.
  const given: Answer[] = presses.flatMap(([answersOfPress]) => answersOfPress);
  const { asked, press } = start(...given);
  for (const [, expected, isBooked] of presses) {
    const before = asked.length;
    const state = await press();
    expect([names(asked.slice(before)), Boolean(state.booked)]).toEqual([expected, isBooked]);
  }
});

// A subscriber stands for a guest who is still on the screen: the reason then goes into the state
// alone. The second run has no subscriber, so the same reason appears in a banner.
test('says why there is no booking: on the screen, or in a banner to who has left', async () => {
  const seen = start('booked', 'declined');
  const stop = seen.run.state.subscribe(() => {});
  expect(await seen.press()).toEqual({ isRunning: false, trouble: 'Card declined' });
  expect(showMessage).not.toHaveBeenCalled();
  stop();
  await start('booked', 'declined').press();
  expect(showMessage).toHaveBeenCalledWith(expect.objectContaining({ message: 'Card declined' }));
});

// A null message means that no banner is shown. With `lost` the outcome stays open, and the run
// ends silently.
test.each<[string, Answer[], message: string | null]>([
  ['is booked', ['listed', 'processing', 'untold'], 'booking_successful'],
  ['never arrived', ['none', 'none'], 'booking_not_made'],
  ['is not known yet', ['lost'], null],
])('after a restart the guest hears of a request that %s', async (_, given, message) => {
  // The run made by start is idle, so resume gets a fresh one that has sent nothing itself. That
  // is why reportBooked is not called even when the booking is found.
  const { asked } = start(...given);
  void resume(wish);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked).toHaveLength(given.length);
  expect(jest.mocked(showMessage).mock.calls.map(([content]) => content.message)).toEqual(
    message ? [message] : [],
  );
  expect(reportBooked).not.toHaveBeenCalled();
});

// After 4 seconds the log holds the booking and the question at 3 seconds. Signing out stops the
// one due at 6, so `requested` is never handed out.
test('ends with the sign-in, and begins anew for the next member', async () => {
  const { asked, run } = start('booked', 'processing', 'requested');
  void run.pay(() => order);
  await jest.advanceTimersByTimeAsync(4000);
  expect(runFor(wish)).toBe(run);
  void signOut();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(names(asked)).toBe('book status');
  expect(showMessage).not.toHaveBeenCalled();
  expect(runFor(wish)).not.toBe(run);
});
