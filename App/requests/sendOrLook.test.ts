/*
 * Runs `sendOrLook` with scripted answers and compares two things: the order in which it sent and
 * looked, and the outcome it ended with. The sending has one fixed answer, while the looks take
 * theirs from a list. Time is faked, because a lost answer makes the code wait before its second
 * look.
 */
import type { Outcome } from 'App/services/refusal';
import { TokenService } from 'App/services/token';
import { sendOrLook } from './sendOrLook';

jest.useFakeTimers();

const DONE: Outcome<string> = { kind: 'done', data: 'answer' };
const REFUSED: Outcome<string> = { kind: 'refused', refusal: { message: 'no' } };
const BROKEN: Outcome<string> = { kind: 'failed' };
const LOST: Outcome<string> = { kind: 'failed', isLost: true };
const CANCELLED: Outcome<string> = { kind: 'cancelled' };
const FOUND: Outcome<string> = { kind: 'done', data: 'found' };

type Found = Outcome<string> | null;

/** `found` are the answers that the looks get, one after the other. */
function start(answer: Outcome<string>, found: Found[], looksFirst = false) {
  const asked: string[] = [];
  const send = async () => {
    asked.push('send');
    return answer;
  };
  const look = async () => {
    asked.push('look');
    // A list that has run out answers null, which means "not arrived".
    return found.shift() ?? null;
  };
  // The promise is handed out inside an object, so that a test can move the clock before it awaits
  // the end.
  return { asked, ended: sendOrLook(send, look, looksFirst) };
}

// A look that fails itself decides nothing: the outcome of the sending stands, as with REFUSED and
// [BROKEN]. Only a null after a lost answer leads to a second look; LOST with [LOST] stops after
// one.
test.each<[string, Outcome<string>, Found[], asked: string, Outcome<string>]>([
  ['it is taken', DONE, [], 'send', DONE],
  ['it is refused, as an earlier try was taken', REFUSED, [FOUND], 'send look', FOUND],
  ['it is refused', REFUSED, [null], 'send look', REFUSED],
  ['the service breaks after it has taken it', BROKEN, [FOUND], 'send look', FOUND],
  ['the answer is lost', LOST, [FOUND], 'send look', FOUND],
  ['the answer is lost, and the request late', LOST, [null, FOUND], 'send look look', FOUND],
  ['it never arrives', LOST, [null, null], 'send look look', LOST],
  ['the line is gone', LOST, [LOST], 'send look', LOST],
  ['it is refused, and nobody can look', REFUSED, [BROKEN], 'send look', REFUSED],
  ['nobody waits for it any more', CANCELLED, [FOUND], 'send', CANCELLED],
])(
  'a request is sent once, and looked for unless the answer is a yes: %s',
  async (_, answer, found, asked, expected) => {
    const sending = start(answer, found);
    await jest.runAllTimersAsync();
    expect([sending.asked.join(' '), await sending.ended]).toEqual([asked, expected]);
  },
);

// Here a failed look does end the matter: with LOST nothing is sent, since the first try may have
// arrived.
test.each<[string, Found[], asked: string, Outcome<string>]>([
  ['has arrived', [FOUND], 'look', FOUND],
  ['can’t be looked for', [LOST], 'look', LOST],
  ['has not arrived', [null], 'look send', DONE],
])('a second try is only sent when the first one has not arrived: it %s', async (...row) => {
  const [, found, asked, expected] = row;
  const sending = start(DONE, found, true);
  expect([await sending.ended, sending.asked.join(' ')]).toEqual([expected, asked]);
});

test('after a sign-out nothing is looked for any more, and the next member hears nothing of it', async () => {
  const { asked, ended } = start(LOST, [null, FOUND]);
  // One second is within the three that `lookTwice` waits: the first look has answered null and
  // the second is still to come. FOUND is therefore never taken from the list.
  await jest.advanceTimersByTimeAsync(1000);
  void TokenService.clearToken();
  await jest.runAllTimersAsync();
  expect([await ended, asked]).toEqual([CANCELLED, ['send', 'look']]);
});
