/*
 * Checks the wallet's rules without drawing a screen: titles and looks of transactions, dates,
 * filters, and which sum and card a top-up uses. The last two tests run `sendTopUp` against a
 * mocked api. As it pauses between looks at the history, they replace the clock and run the timers
 * themselves.
 */
import { local } from 'App/base/time';
import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody, PaymentMethod, WalletTransaction } from 'App/services/records';
import { amountLook, formatMoment, signedAmount } from './amounts';
import { DATE, defaultRange, historyParams, NO_CHOICE, rangeOf } from './history/filters';
import { groupByMonth } from './history/useTransactionList';
import { transactionTitle } from './labels';
import { chargedCard, checkAmount, withoutCommas } from './topUp/rules';
import { sendTopUp } from './topUp/sendTopUp';

/**
 * A completed top-up of 50 with id 1 unless told otherwise; each test names only the fields it is
 * about.
 */
const moved = (more: Partial<WalletTransaction>): WalletTransaction => ({
  id: 1,
  type: 'top_up',
  status: 'completed',
  amount: 50,
  createdAt: '',
  updatedAt: '',
  ...more,
});

// "constructor" is a name that plain objects inherit. It must give no title, not the inherited
// function.
test.each([
  ['refund', 'booking', 'wallet_type_refund'],
  ['payment', 'wheelmate-booking', 'wallet_for_chauffeur'],
  ['payment', 'booking', 'wallet_for_booking'],
  ['top_up', '', 'wallet_type_top_up'],
  ['payment', 'constructor', undefined],
] as const)('a %s for "%s" is called %s', (type, entity, title) => {
  expect(transactionTitle({ type, entity })).toBe(title);
});

// Zero counts as money coming in. A plus is for completed sums only, and a negative sum looks
// "out" even when it failed.
test.each([
  [0, 'completed', '+0.00', 'in'],
  [-20, 'failed', '-20.00', 'out'],
  [20, 'failed', '20.00', 'failed'],
  [1520.5, 'pending', '1520.50', 'plain'],
] as const)('%d that is %s reads %s', (amount, status, text, look) => {
  expect([signedAmount({ amount, status }), amountLook({ amount, status })]).toEqual([text, look]);
});

// The country is eight hours ahead of UTC, so 16:05 on the 2nd reads 00:05 on the 3rd.
test('times are those of the country', () => {
  expect(formatMoment('2023-03-02T16:05:00Z')).toBe('3rd Mar 2023, 00:05');
  expect(formatMoment('2023-03-11T00:00:00Z')).toBe('11th Mar 2023, 08:00');
  expect(formatMoment('')).toBe('');
  // The first row is midnight of 1 April in local time, and the second, a minute earlier, is still
  // March. The third is from April of another year and joins the first under the same title.
  const rows = ['2023-03-31T16:00:00Z', '2023-03-31T15:59:00Z', '2022-04-02T00:00:00Z'];
  const months = groupByMonth(rows.map((createdAt) => moved({ createdAt })));
  expect(months.map(({ title, data }) => [title, data.length])).toEqual([
    ['April', 2],
    ['March', 1],
  ]);
});

test('a filter hands over whole days, and how many values it has', () => {
  // This is 18:00 local time. A month back from 31 March is 28 February, as there is no 31st. The
  // date range alone already counts as one value; status and app name make it three.
  const now = '2023-03-31T10:00:00Z';
  expect(historyParams(NO_CHOICE, defaultRange(now))).toMatchObject({
    startDate: '2023-02-28T18:00:00+08:00',
    endDate: '2023-03-31T18:00:00+08:00',
    count: 1,
  });
  expect(historyParams({ ...NO_CHOICE, status: 'failed', appName: 'korvi' }, defaultRange(now)).count).toBe(
    3,
  );
  // Each range becomes its two days as day and month, and `String` joins them with a comma:
  // "3112,0104" runs from 31 December to 1 April.
  const ranges = DATE.map((preset) =>
    Object.values(rangeOf(preset, now)).map((day) => local(day).format('DDMM')),
  );
  expect(ranges.map(String)).toEqual(['3103,0104', '3003,3103', '2403,0104', '0103,0104', '3112,0104']);
});

const limits = { min: 10, dailyLimit: 500 };

// Both limits belong to the allowed range. "1e2" and "-50" are no sums and count as 0: below the
// minimum where there are limits, "none" where there are not.
test.each([
  ['', false, limits, 'none'],
  ['', true, limits, 'below'],
  ['9', true, limits, 'below'],
  ['10', true, limits, 'good'],
  ['500', true, limits, 'good'],
  ['501', true, limits, 'over'],
  ['1e2', true, limits, 'below'],
  ['-50', true, null, 'none'],
  ['9', true, null, 'good'],
] as const)('the amount "%s" (typed: %s) within %j is %s', (text, hasBegun, given, expected) => {
  expect(checkAmount({ text, hasBegun }, given)).toBe(expected);
});

// A comma goes only if exactly three digits follow it. "50,50" and "1,0000" keep theirs, and
// `amountOf` then takes them for 0, so they can't be charged as some other sum.
test.each([
  ['1,000', '1000'],
  ['1,234,567.50 ', '1234567.50'],
  ['50,50', '50,50'],
  ['1,0000', '1,0000'],
])('the amount "%s" is charged as "%s"', (typed, amount) => {
  expect(withoutCommas(typed)).toBe(amount);
});

test.each([
  ['the primary card', 'old', 'old'],
  ['the newest card of a member who pays from the wallet', 'wallet', 'new'],
])('a top-up charges %s', (_, primary, charged) => {
  // The wallet entry comes first and is no card. When it is the primary one, no card is, and the
  // last of "old" and "new" is taken.
  const methods = ['wallet', 'old', 'new'].map((id) => ({
    id,
    type: id === 'wallet' ? 'wallet' : 'card',
    isPrimary: id === primary,
  }));
  expect(chargedCard(methods as PaymentMethod[])?.id).toBe(charged);
});

type Answer = HttpResponse<unknown, ErrorBody>;

/**
 * No answer came at all, hence no status. `Number(null)` is 0, so the rule in `sendTopUp` for a
 * status of 500 and above does not apply here.
 */
const LOST: Answer = { ok: false, status: null, data: null, problem: 'TIMEOUT_ERROR' };
const DECLINED: Answer = { ok: false, status: 422, data: { message: 'Declined' }, problem: 'CLIENT_ERROR' };

/** `arrived` is what the history holds after the request. Null: it can't be read then. */
test.each<[string, Answer, WalletTransaction[] | null, object]>([
  ['a lost answer to a charge that was made', LOST, [moved({ id: 2 })], { kind: 'done' }],
  ['a lost answer of a bank that refused', LOST, [moved({ id: 2, status: 'failed' })], { kind: 'refused' }],
  ['a lost answer, and other money that came', LOST, [moved({ id: 2, amount: 5 })], { isLost: true }],
  ['a lost answer, and no line after it', LOST, null, { kind: 'failed', isLost: true }],
  [
    'a refusal',
    DECLINED,
    [moved({ id: 2, status: 'failed' })],
    { kind: 'refused', refusal: { message: 'Declined' } },
  ],
])('charges once, and learns what became of %s', async (_, answer, arrived, expected) => {
  jest.useFakeTimers();
  // Has the same sum and status as the charge being looked for. Only its id, known from before the
  // request, keeps it from being taken for the new one.
  const earlier = moved({ id: 1 });
  const topUpWallet = jest.fn().mockResolvedValue(answer);
  const read = (rows: WalletTransaction[]) =>
    ({ ok: true, status: 200, problem: null, data: { data: rows, total: rows.length } }) as const;
  // The number of requests sent tells the reads apart: the first comes before the charge and must
  // succeed, or nothing would be sent. Later ones show what arrived, or fail each time if that is
  // null.
  const getTopUps = async () => {
    if (topUpWallet.mock.calls.length === 0) return read([earlier]);
    return arrived ? read([...arrived, earlier]) : { ...LOST, data: null };
  };
  const outcome = sendTopUp({ topUpWallet, getTopUps } as never, 'card', '50');
  // The promise is awaited only after the timers have run; awaiting it first would hang, as the
  // replaced clock does not move by itself.
  await jest.runAllTimersAsync();
  expect(await outcome).toMatchObject(expected);
  // The point of the test: whatever the answer, the history is read again but the charge is not
  // sent again.
  expect(topUpWallet).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test.each([500, 504])(
  'a charge that comes seconds after a %s is found, though a look fails meanwhile',
  async (status) => {
    jest.useFakeTimers();
    const rows = (...data: WalletTransaction[]) => ({ ok: true, data: { data, total: data.length } });
    const getTopUps = jest.fn().mockResolvedValue(rows(moved({ id: 2 })));
    // These answers are used up in order before the default above. The first is the read before
    // the charge; then one look fails and two find nothing. With pauses of 2 seconds, the next
    // look finds the charge about 6 seconds after the first one, within the 15 allowed.
    for (const answer of [rows(), LOST, rows(), rows()]) getTopUps.mockResolvedValueOnce(answer);
    // Any status from 500 up counts as a lost answer, because the card may have been charged
    // before the service broke down. That is what grants the longer search.
    const topUpWallet = jest.fn().mockResolvedValue({ ...LOST, status, problem: 'SERVER_ERROR' });
    const outcome = sendTopUp({ topUpWallet, getTopUps } as never, 'card', '50');
    await jest.runAllTimersAsync();
    expect(await outcome).toMatchObject({ kind: 'done' });
    jest.useRealTimers();
  },
);
