/*
 * Checks that changePassword tells members the truth about which password counts, even where
 * requests or answers get lost. A small back end holds the real password and takes the place of
 * the two calls of the api. Each case compares both the reported outcome and the password held at
 * the end.
 */
import type { HttpResponse } from 'App/platform/http/types';
import { api } from 'App/services/api';
import type { ErrorBody } from 'App/services/records';
import { changePassword } from './usePasswordChange';

jest.useFakeTimers();

type Answer = HttpResponse<unknown, ErrorBody>;

const LOST = { ok: false, status: null, data: null, problem: 'NETWORK_ERROR' } as Answer;
const WRONG = { ok: false, status: 422, data: { message: 'wrong' }, problem: 'CLIENT_ERROR' } as Answer;
const CHANGED = { ok: true, status: 204, data: undefined, problem: null } as Answer;

/** A back end that knows one password. `line` says of each request whether it arrives, and its answer. */
function playBackEnd(password: string | null, line: string[]) {
  const member = { password };
  // The order matters: a request that never arrives returns before the password is touched, while
  // an unheard one changes it and only then loses the answer. Once the line is used up, requests
  // are answered normally.
  const answer = (isAllowed: () => boolean, next: string) => {
    const fate = line.shift();
    if (fate === 'never arrives') return LOST;
    const allowed = isAllowed();
    if (allowed) member.password = next;
    if (fate === 'unheard') return LOST;
    return allowed ? CHANGED : WRONG;
  };
  jest
    .spyOn(api, 'updatePassword')
    .mockImplementation(async ({ password: next, currentPassword }) =>
      answer(() => member.password === currentPassword, next),
    );
  // A first password can be set only while there is none.
  jest
    .spyOn(api, 'dodiPasswordChange')
    .mockImplementation(async ({ password: next }) => answer(() => member.password === null, next));
  return member;
}

// In the case of the lost answer, the back end already holds new, so sending new as the current
// password succeeds and proves the change. Where nothing arrived, the same request is refused, and
// old still counts.
test.each<
  [
    string,
    { typed?: string; known: string | null; unsure?: string[]; line?: string[] },
    string,
    string | null,
  ]
>([
  ['all goes well', { typed: 'old', known: 'old' }, 'done', 'new'],
  ['the typed password is wrong', { typed: 'guess', known: 'old' }, 'refused', 'old'],
  ['the answer gets lost', { typed: 'old', known: 'old', line: ['unheard'] }, 'done', 'new'],
  ['nothing arrives', { typed: 'old', known: 'old', line: ['never arrives'] }, 'failed', 'old'],
  ['a try before has arrived unheard', { typed: 'old', known: 'first', unsure: ['first'] }, 'done', 'new'],
  ['a first password is set unheard', { known: null, line: ['unheard'] }, 'done', 'new'],
  ['another first password was set unheard', { known: 'first', unsure: ['first'] }, 'done', 'new'],
])(
  'members are told which password counts: %s',
  async (_, { typed, known, unsure = [], line = [] }, kind, counts) => {
    const member = playBackEnd(known, line);
    // The blanks around the new password check that it is trimmed. The promise is awaited only
    // after the timers have run, as a wait inside it would otherwise never end under fake timers.
    const change = changePassword({ password: ' new ', currentPassword: typed }, unsure);
    await jest.runAllTimersAsync();
    expect([(await change).kind, member.password]).toEqual([kind, counts]);
  },
);
