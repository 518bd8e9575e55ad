/*
 * Replays lists of events through updateCheck, starting from NEW_CHECK, and looks at the state
 * that comes out. No clock or network is involved: passing time and the machine's results are
 * events like any other, so their order can be chosen freely.
 */
import { type LiveCheckEvent, NEW_CHECK, updateCheck } from './liveCheck';

const upload: LiveCheckEvent = { type: 'sending', live: true };
const byHand: LiveCheckEvent = { type: 'sending', live: false };
const sent: LiveCheckEvent = { type: 'sent' };
const notSent: LiveCheckEvent = { type: 'not sent' };
const reset: LiveCheckEvent = { type: 'reset' };
const approved: LiveCheckEvent = { type: 'result', result: { status: 'approved' } };
const rejected = (error: string): LiveCheckEvent => ({
  type: 'result',
  result: { status: 'rejected', error },
});
/**
 * Repeats one shared event object, one for each second.
 */
const seconds = (count: number) => Array<LiveCheckEvent>(count).fill({ type: 'second passed' });

/**
 * Folds the events from left to right, each one applied to the state that the one before it left.
 */
const after = (...events: LiveCheckEvent[]) => events.reduce(updateCheck, NEW_CHECK);

// Each row holds the end of the test's name, the events in order and the expected phase. Results
// and upload answers may arrive in either order, but a reset makes a late result count for
// nothing.
test.each([
  ['waits for the machine', [upload, sent], 'waiting'],
  ['is done without a machine', [byHand, sent], 'submitted'],
  ['can be repeated after a failed upload', [upload, notSent], 'ready'],
  ['is done once the machine agrees', [upload, sent, approved], 'submitted'],
  ['does not wait for a result that came before the answer', [upload, approved, sent], 'submitted'],
  ['is rejected by a result that came before the answer', [upload, rejected('a'), sent], 'rejected'],
  ['is approved although the answer to its upload got lost', [upload, notSent, approved], 'submitted'],
  ['ignores a result after the member has moved on', [upload, sent, reset, approved], 'ready'],
  ['ignores a second approval', [upload, sent, approved, reset, approved], 'ready'],
  [
    'can be approved again after the member has come back',
    [upload, sent, approved, reset, upload, sent, approved],
    'submitted',
  ],
  ['still waits when the time is up', [upload, sent, ...seconds(31)], 'waiting'],
] satisfies [string, LiveCheckEvent[], string][])('a photo %s', (_, events, phase) => {
  expect(after(...events).phase).toBe(phase);
});

test('different reasons for one photo are all listed and counted, the same one once', () => {
  // The second 'a' adds neither a reason nor a rejection, which leaves two of each.
  const first = after(upload, sent, rejected('a'), rejected('b'), rejected('a'));
  expect(first).toMatchObject({ reasons: ['a', 'b'], rejections: 2 });
  // Continues from the first photo: the reset clears the reasons but not the count, so the same
  // 'a' now makes 2 + 1 = 3.
  const second = [reset, upload, sent, rejected('a')].reduce(updateCheck, first);
  expect(second).toMatchObject({ reasons: ['a'], rejections: 3 });
});

test('the time starts anew with each photo', () => {
  // One second more than the wait, to show that the count stops at zero.
  expect(after(upload, sent, ...seconds(31)).secondsLeft).toBe(0);
  // 29 means that only the last second counts; had the earlier five been kept, it would be 24.
  expect(after(upload, sent, ...seconds(5), reset, upload, sent, ...seconds(1)).secondsLeft).toBe(29);
});
