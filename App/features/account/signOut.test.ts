/*
 * Checks the order of the steps of signing out, and that one failing step does not stop the
 * others. The steps record their names in a shared list of calls, and fake timers split what
 * happens at once from what waits for the dialog.
 */
import * as push from 'App/platform/push';
import { calls, recordCall } from 'App/platform/standIn';
import { TokenService } from 'App/services/token';
import { signOut } from './signOut';

const leaving = { forget: () => recordCall('app', 'forget'), leave: () => recordCall('app', 'leave') };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  // Records at the moment of the call, before any promise settles, so its place in the order can
  // be compared.
  jest.spyOn(TokenService, 'clearToken').mockImplementation(async () => recordCall('app', 'clearToken'));
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The list of calls keeps growing across tests, so only those added while act runs are returned.
 */
function namesOf(act: () => void): string[] {
  const earlier = calls.length;
  act();
  return calls.slice(earlier).map(({ name }) => name);
}

test('the push tag goes at once, all else when the dialog has closed, and the visitor’s screens come last', () => {
  expect(namesOf(() => signOut(leaving))).toEqual(['deletePushTag']);
  const later = namesOf(() => jest.runAllTimers());
  expect(later).toEqual(['resetChatUser', 'logEvent', 'clearToken', 'forget', 'reset', 'leave']);
});

test('an outside service that fails does not keep the member signed in', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(push, 'deletePushTag').mockImplementation(() => {
    throw new Error('Not started');
  });
  // The push tag throws at once, before the timer is set, yet the timer must still be set and
  // reach the last step.
  signOut(leaving);
  expect(namesOf(() => jest.runAllTimers())).toContain('leave');
});
