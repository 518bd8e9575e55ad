/*
 * Runs the status checks on a fake clock with scripted answers, and looks at when the service was
 * asked and what state the page was told. `startChecks` sets up a fresh run for each test; the
 * test then calls for checks, lets time pass and compares.
 */
import { type CheckState, NOT_CHECKED, type PaymentFinding, statusChecks } from './statusChecks';

// `Date.now` follows the fake clock too, so the recorded times are exact.
jest.useFakeTimers();

/**
 * The findings are answered in order; once they run out, each further answer is 'open'.
 */
function startChecks(...findings: PaymentFinding[]) {
  const asked: { at: number; isLast: boolean }[] = [];
  const start = Date.now();
  // An object, not a bare variable, so that a test that has destructured it still sees later
  // states.
  const seen = { state: NOT_CHECKED };
  const readStatus = async (isLast: boolean) => {
    asked.push({ at: Date.now() - start, isLast });
    return findings[asked.length - 1] ?? 'open';
  };
  const checks = statusChecks(readStatus, (next: CheckState) => {
    seen.state = next;
  });
  // The async form lets the awaited answers settle between timers; the next check is only
  // scheduled after such an answer.
  const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
  return { ...checks, seen, pass, asked, times: () => asked.map(({ at }) => at) };
}

// The second call changes nothing, as a check is already running. At 7000 two answers are in and
// the third check is waiting. The press comes after three open answers, so it is the last check,
// and being no automatic one it starts no other.
test('an open payment is checked three times, 3.5 s after each answer, and once more at the press of the button', async () => {
  const { check, pass, seen, times, asked } = startChecks();
  check('automatic');
  check('automatic');
  await pass(7000);
  expect(seen.state).toMatchObject({ openCount: 2, isChecking: true });
  await pass(60_000);
  expect(times()).toEqual([3500, 7000, 10_500]);
  check('press');
  await pass(60_000);
  expect(asked.map(({ isLast }) => isLast)).toEqual([false, false, false, true]);
});

// The 'unknown' answer is not counted and schedules nothing. The later 'open' belongs to a press,
// so `openCount` stays 0, and `hasFailed` stays true once set.
test('a failed check ends the automatic ones, and the page goes on offering the button', async () => {
  const { check, pass, seen, times } = startChecks('unknown', 'open');
  check('automatic');
  await pass(20_000);
  check('press');
  await pass(20_000);
  expect(times()).toHaveLength(2);
  expect(seen.state).toEqual({ openCount: 0, isChecking: false, hasFailed: true });
});

// The return only marks the running check as outdated. When that one answers at 3500, a new check
// starts and ends the matter at 7000.
test('a guest who comes back from the wallet during a check gets a new one', async () => {
  const { check, pass, times } = startChecks('unknown', 'ended');
  check('automatic');
  check('return');
  await pass(60_000);
  expect(times()).toEqual([3500, 7000]);
});

// The second check would be due at 7000; stopping at 5000 clears its timer.
test('nothing is checked for a guest who has left the page', async () => {
  const { check, pass, stop, times } = startChecks();
  check('automatic');
  await pass(5000);
  stop();
  await pass(60_000);
  expect(times()).toEqual([3500]);
});
