/*
 * Tests a booking run from PAY to its outcome, against a service that answers from a script.
 * startRun replaces the requests of `api`, signs a member in and makes a run; `press` then pays
 * and lets a minute pass. The tests compare which requests were sent, in which order, with the
 * state of the run and the banners shown. The later ones cover requests left over from before and
 * a member who signs out.
 */
import { storage } from 'App/platform/storage';
import { api } from 'App/services/api';
import { setToken, signOut } from 'App/services/session';
import { showMessage } from 'App/ui/windows/flashMessage';
import { followOpenRequests, runFor } from './bookingRun';
import { OpenRequests } from './openRequests';

jest.mock('App/ui/windows/flashMessage');
jest.mock('./reportBooking');
// Date.now follows the fake clock too, so the seconds noted in `asked` are exact and a minute
// passes without waiting.
jest.useFakeTimers();

const PERIOD = { requestStartAt: '2026-01-02T02:00:00.000Z', requestEndAt: '2026-01-04T02:00:00.000Z' };
const trip = { listingUUID: 'myvi', ...PERIOD };
const onPaid = jest.fn();
const order = {
  request: { ...trip, paymentType: 'wallet', insurancePackage: '', userPromoUUID: null },
  confirm: async () => true,
  onPaid,
};
const byDana = { ...order, request: { ...order.request, ewalletsData: { ewalletType: 'DANA' } } };

const NAMES = { bookingRequest: 'book', getBookingStatus: 'status', getRent: 'list' } as const;
const done = (data: unknown) => ({ ok: true, status: 200, data });
const refused = (...errors: string[]) => ({ ok: false, status: 409, data: { message: 'No', errors } });
/**
 * No status at all: the request may or may not have arrived. BROKEN is an answer, but leaves the
 * same doubt.
 */
const LOST = { ok: false, status: null, data: null };
const BROKEN = { ok: false, status: 500, data: null };

/**
 * Has the car and period of `trip`. The answer `none` lists it with a start one day earlier, so a
 * look gets a booking, but not the one it seeks.
 */
const booking = { id: 7, listing: { uuid: 'myvi' }, status: 'processing', ...PERIOD };
const answers = {
  booked: done({ id: 7, status: 'processing' }),
  processing: done({ id: 7, status: 'processing' }),
  requested: done({ id: 7, status: 'requested', refNo: 'KV1' }),
  /** With a number of its own, as each number is announced only once. */
  newlyRequested: done({ id: 7, status: 'requested', refNo: 'KV2' }),
  declined: done({ id: 7, status: 'payment_failed', errorMessage: 'Card declined' }),
  none: done([{ ...booking, requestStartAt: '2026-01-01T02:00:00.000Z' }]),
  listed: done([booking]),
  awaitsDana: done([{ ...booking, paymentIntent: { uuid: 'p1', meta: { ewalletType: 'DANA' } } }]),
  awaitsTransfer: done([
    { ...booking, paymentIntent: { uuid: 'p2', paymentMethod: { metadata: { accountNumber: '88' } } } },
  ]),
  /** Picked up so soon that the trip has begun by now. */
  active: done({ id: 7, status: 'active', refNo: 'KV3' }),
  taken: refused('booking_exists'),
  refused: refused(),
  lost: LOST,
  broken: BROKEN,
};
type Answer = keyof typeof answers;

beforeEach(() => {
  localStorage.clear();
  // The mock has to answer a function, as the run keeps it to hide its last warning and calls it
  // at the next PAY.
  jest
    .mocked(showMessage)
    .mockReset()
    .mockReturnValue(() => {});
  onPaid.mockReset();
});

/** Gives the answers in their order, whatever is asked. `asked` names the requests, with their seconds after the start. */
function startRun(...given: Answer[]) {
  const asked: string[] = [];
  const begin = Date.now();
  for (const [operation, name] of Object.entries(NAMES) as [keyof typeof NAMES, string][]) {
    jest.spyOn(api, operation).mockImplementation((async () => {
      // The number of requests so far is the index of the next answer, so all three operations
      // draw from one list. Past its end each request gets `broken`, and shows up in `asked` as
      // one too many.
      const answer = given[asked.length];
      asked.push(`${name} ${(Date.now() - begin) / 1000}`);
      return answers[answer ?? 'broken'];
    }) as never);
  }
  // Asked for the payment that the device keeps, which is not looked at here.
  jest.spyOn(api, 'getBooking').mockResolvedValue(BROKEN as never);
  // Ends the sign-in of the test before. Its run for the same trip is then no longer kept, and
  // runFor makes a new one.
  void signOut();
  setToken('aisyah');
  const run = runFor(trip);
  const press = async (wish = order) => {
    // Pressed twice at once: the first call sets `isRunning` before it waits for anything, so the
    // second returns without a request.
    const paid = Promise.all([run.pay(wish), run.pay(wish)]);
    await jest.advanceTimersByTimeAsync(60_000);
    await paid;
    return run.state.get();
  };
  return { asked, press, run };
}

const namesOf = (asked: string[]) => asked.map((entry) => entry.split(' ')[0]).join(' ');

test('the guest books once, and the payment is checked every three seconds until it has gone through', async () => {
  const { asked, press } = startRun('booked', 'processing', 'processing', 'processing', 'requested');
  expect(await press()).toMatchObject({ isRunning: false, booked: { refNo: 'KV1' } });
  expect(asked).toEqual(['book 0', 'status 3', 'status 6', 'status 9', 'status 12']);
  // The run is over once it has booked, so another press sends nothing.
  await press();
  expect(asked).toHaveLength(5);
  expect(onPaid).toHaveBeenCalledTimes(1);
});

/** One press of PAY: the answers, the requests that it leads to, and whether there is a booking at the end. */
type Press = [given: Answer[], asked: string, isBooked: boolean];

// A request without an answer stays open, so the next press begins with `list` and books only if
// that finds nothing. Status questions may fail three times in a row and the run goes on; the
// fourth failure in a row ends it as unclear, and the next press asks for the status instead of
// booking. In the last row the refusal settles the request, which is why the second press begins
// with `book` again.
test.each<[string, ...Press[]]>([
  [
    'the answer is lost, but the booking is there',
    [['lost', 'listed', 'requested'], 'book list status', true],
  ],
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
    'there is no connection for a while: nothing is sent until the earlier request is known to have failed',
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
  ['the trip begins at once', [['booked', 'active'], 'book status', true]],
  [
    'the card is declined: the next press books anew',
    [['booked', 'declined'], 'book status', false],
    [['booked', 'requested'], 'book status', true],
  ],
  [
    'the same trip was booked in another window: that booking is not taken for this one',
    [['taken'], 'book', false],
    [['refused'], 'book', false],
  ],
])('PAY books once, or says why not: %s', async (_, ...presses) => {
  // The presses share one list, so a press that asks once too often also takes an answer from the
  // next.
  const given: Answer[] = presses.flatMap(([answersOfPress]) => answersOfPress);
  const { asked, press } = startRun(...given);
  for (const [, expected, isBooked] of presses) {
    const before = asked.length;
    const state = await press();
    expect([namesOf(asked.slice(before)), Boolean(state.booked)]).toEqual([expected, isBooked]);
  }
});

test('a declined card is shown on the checkout, or in a banner to a guest who has left it', async () => {
  const seen = startRun('booked', 'declined');
  seen.run.setSeen(true);
  expect(await seen.press()).toEqual({ isRunning: false, trouble: 'Card declined' });
  expect(showMessage).not.toHaveBeenCalled();
  seen.run.setSeen(false);
  // A new run, whose checkout counts as not seen until setSeen says otherwise. The reason
  // therefore goes into a banner as well.
  await startRun('booked', 'declined').press();
  expect(showMessage).toHaveBeenCalledWith(expect.objectContaining({ message: 'Card declined' }));
});

// In the last row the guest orders by e-wallet, but the booking that is found awaits a transfer:
// no page is expected.
test.each<[string, Answer[], asked: string, route: string | undefined]>([
  ['is made', ['booked'], 'book', 'EWalletPaymentWeb'],
  ['is there, although the answer is lost', ['lost', 'awaitsDana'], 'book list', 'EWalletPaymentWeb'],
  ['was made before', ['taken', 'awaitsDana'], 'book list', 'EWalletPaymentWeb'],
  ['was made before, to be paid by a transfer', ['taken', 'awaitsTransfer'], 'book list', undefined],
])('PAY by an e-wallet leads to its page when the booking %s', async (_, given, expected, route) => {
  const { asked, press } = startRun(...given);
  const { payPage } = await press(byDana);
  expect([namesOf(asked), payPage?.route]).toEqual([expected, route]);
});

test('a guest whose phone has no space left still gets to the page of the payment', async () => {
  // The refusal to store is written to the console, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  const full = jest.spyOn(storage, 'set').mockRejectedValue(new Error('Disk full'));
  const { press } = startRun('booked');
  const paymentIntent = { uuid: 'p1', status: 'pending' };
  // Has to follow startRun, which makes getBooking fail.
  jest.spyOn(api, 'getBooking').mockResolvedValue(done({ ...booking, paymentIntent }) as never);
  expect((await press(byDana)).payPage?.route).toBe('EWalletPaymentWeb');
  full.mockRestore();
});

// Two looks run one after the other. In the first row `lost` uses up the first, and the second
// reads the other three answers. For `none` a single look asks twice and settles the request, so
// the second has no trip left to ask about.
test.each<[string, Answer[], message: string | null]>([
  [
    'is booked, though the first look found no line',
    ['lost', 'listed', 'processing', 'newlyRequested'],
    'booking_successful',
  ],
  ['is to be paid elsewhere', ['awaitsTransfer'], 'booking_awaits_payment'],
  ['never arrived', ['none', 'none'], 'booking_not_made'],
  ['is not known yet', ['lost', 'lost'], null],
])('a guest who has left is told once about each request that %s', async (_, given, message) => {
  const { asked } = startRun(...given);
  // Added without PAY, like a request from before the app was closed.
  await OpenRequests.add(trip);
  void followOpenRequests();
  void followOpenRequests();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked).toHaveLength(given.length);
  expect(jest.mocked(showMessage).mock.calls.map(([content]) => content.message)).toEqual(
    message ? [message] : [],
  );
  // A request that the guest has been told about is forgotten; one still unknown stays for another
  // look.
  expect(await OpenRequests.all()).toEqual(message ? [] : [trip]);
  // Only a press of PAY hands the run its `onPaid`, so a resumed request has nothing to report to.
  expect(onPaid).not.toHaveBeenCalled();
});

test('a booking is no longer followed after the member has signed out, and the next member gets a run of their own', async () => {
  const { asked, run } = startRun('booked', 'processing', 'requested');
  void run.pay(order);
  // At four seconds the booking has been made and asked about once, at three. The next question
  // would be due at six, after the sign-out, so `requested` is never fetched.
  await jest.advanceTimersByTimeAsync(4000);
  expect(runFor(trip)).toBe(run);
  void signOut();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(namesOf(asked)).toBe('book status');
  expect(showMessage).not.toHaveBeenCalled();
  // The run belongs to the sign-in under which it was made, so it isn't kept for whoever comes
  // next, even for the same trip.
  expect(runFor(trip)).not.toBe(run);
});
