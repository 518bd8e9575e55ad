/*
 * Runs the repeated reading against a fake clock and compares the seconds at which it asked and
 * the statuses it passed on with what is expected.
 */
import type { BookingInspection } from 'App/services/records';
import { following } from './following';

type Answer = BookingInspection['status'] | 'lost';

/** Each answer takes three seconds. */
function follow(...answers: Answer[]) {
  const asked: number[] = [];
  const heard: string[] = [];
  const begin = Date.now();
  const { start, stop } = following({
    read: async () => {
      asked.push((Date.now() - begin) / 1000);
      // Once the scripted answers are used up, the host stays undecided.
      const status = answers.shift() ?? 'pending';
      await new Promise((resolve) => setTimeout(resolve, 3000));
      return status === 'lost' ? null : ({ status } as BookingInspection);
    },
    onAnswer: ({ status }) => heard.push(status),
  });
  start();
  return { asked, heard, stop };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the first row a read at 0 is answered at 3, and ten seconds later comes the next: 13, then
// 26. The one at 39 lies beyond the 38 seconds.
test.each<[Answer[], number[], string[]]>([
  [[], [0, 13, 26], []],
  [['lost', 'accepted'], [0, 13], ['accepted']],
  [['rejected'], [0], ['rejected']],
])('after %j it has asked at %j seconds and heard %j', async (answers, times, answer) => {
  const { asked, heard } = follow(...answers);
  await jest.advanceTimersByTimeAsync(38_000);
  expect([asked, heard]).toEqual([times, answer]);
});

test('whoever has left hears nothing more, not even what was under way', async () => {
  const { asked, heard, stop } = follow('accepted');
  // The answer is due after three seconds, so stop comes while the read is still open.
  await jest.advanceTimersByTimeAsync(1000);
  stop();
  await jest.advanceTimersByTimeAsync(60_000);
  expect([asked, heard]).toEqual([[0], []]);
});
