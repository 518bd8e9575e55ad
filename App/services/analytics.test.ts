/*
 * Sends events through the real `logEvent` and reads from the platform's list of recorded calls
 * which services got them, and with what. The services are recorded under other names than callers
 * use: "leanplum" appears as "engagement", "appsflyer" as "attribution".
 */
import { calls } from 'App/platform/standIn';
import { logEvent } from './analytics';

jest.mock('./api', () => ({ api: {} }));
jest.mock('./eventStream', () => ({}));

const ALL = ['facebook', 'engagement', 'firebase', 'attribution'];

function sent(...event: Parameters<typeof logEvent>) {
  // The list of calls is shared by all tests, so only what this event has added is looked at.
  const earlier = calls.length;
  logEvent(...event);
  return calls.slice(earlier);
}

// "toString" is there because a plain object inherits it: a lookup without the check for own keys
// would find a function.
test.each([
  ['no list', undefined, ALL],
  ['a star among names', ['firebase', '*'], ALL],
  ['two names', ['leanplum', 'appsflyer'], ['engagement', 'attribution']],
  ['unknown names', ['mailbox', 'firebase', 'toString'], ['firebase']],
])('an event with %s reaches only the services that are meant', (_, services, reached) => {
  expect(sent({ key: 'improve_profile' }, services).map(({ service }) => service)).toEqual(reached);
});

test('a service that changes the parameters of an event does not change them for the next one', () => {
  const data = { car_id: 'a1', value: 150.5 };
  const events = sent({ key: 'checkout', data }, ['leanplum', 'firebase']);
  expect(events.map(({ args }) => args)).toEqual([
    ['checkout', data],
    ['checkout', data],
  ]);
  expect(events[0]?.args[1]).not.toBe(events[1]?.args[1]);
  expect(sent({ key: 'checkout', data: null }, ['firebase'])[0]?.args).toEqual(['checkout']);
});

// The last name has 41 characters, one more than fits.
test.each(['', '1st_car', 'car-details', 'a'.repeat(41)])('the name "%s" reaches no service', (key) => {
  jest.spyOn(console, 'log').mockImplementation();
  expect(sent({ key })).toEqual([]);
});

test('when one service fails, the others still get the event', () => {
  jest.spyOn(console, 'log').mockImplementation();
  let isFirst = true;
  // Throws when the first service's copy of the data is made, and works from then on.
  const failsOnce = {
    get car_id() {
      if (!isFirst) return 'a1';
      isFirst = false;
      throw new Error('Not started');
    },
  };
  expect(sent({ key: 'checkout', data: failsOnce }).map(({ service }) => service)).toEqual(ALL.slice(1));
});
