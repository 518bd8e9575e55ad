import { type CheckState, type Finding, NOT_CHECKED, statusChecks } from './statusChecks';

jest.useFakeTimers();

function watch(...findings: Finding[]) {
  const asked: { at: number; isLast: boolean }[] = [];
  const start = Date.now();
  const seen = { state: NOT_CHECKED };
  const checks = statusChecks({
    ask: async (isLast) => {
      asked.push({ at: Date.now() - start, isLast });
      return findings[asked.length - 1] ?? 'open';
    },
    onChange: (next: CheckState) => {
      seen.state = next;
    },
  });
  const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
  return { ...checks, seen, pass, asked, times: () => asked.map(({ at }) => at) };
}

test('the app asks three times, 3.5 s after each answer; the guest asks on, and theirs is the last question', async () => {
  const { check, pass, seen, times, asked } = watch();
  check('itself');
  check('itself');
  await pass(7000);
  expect(seen.state).toMatchObject({ counted: 2, isChecking: true });
  await pass(60_000);
  expect(times()).toEqual([3500, 7000, 10_500]);
  check('press');
  await pass(60_000);
  expect(asked.map(({ isLast }) => isLast)).toEqual([false, false, false, true]);
});

test('a failed question ends the row, and stays known while the guest asks again', async () => {
  const { check, pass, seen, times } = watch('unknown', 'open');
  check('itself');
  await pass(20_000);
  check('press');
  await pass(20_000);
  expect(times()).toHaveLength(2);
  expect(seen.state).toEqual({ counted: 0, isChecking: false, hasFailed: true });
});

test('a guest who comes back from the wallet while an answer is on its way has it asked anew', async () => {
  const { check, pass, times } = watch('unknown', 'ended');
  check('itself');
  check('return');
  await pass(60_000);
  expect(times()).toEqual([3500, 7000]);
});

test('nothing is asked for a guest who has left', async () => {
  const { check, pass, stop, times } = watch();
  check('itself');
  await pass(5000);
  stop();
  await pass(60_000);
  expect(times()).toEqual([3500]);
});
