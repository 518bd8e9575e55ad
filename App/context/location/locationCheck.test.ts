/*
 * Runs the location check on a device whose answers the tests set, and records what it shows,
 * hides and finds. `start` builds a check whose callbacks write into a state object; `press` then
 * runs the action of the prompt's button and names the first thing it called. The stored flag
 * `requestedForLocation` tells a first check from a later one, and is removed before each test.
 */
import { type Call, calls, type DeviceAnswers, fire, listen, setAnswer } from 'App/platform/standIn';
import { storage } from 'App/platform/storage';
import type { Position } from 'App/services/records';
import { createLocationCheck, type EnableAction } from './locationCheck';
import { getUserLocation } from './position';

jest.mock('App/services/api', () => ({ api: {} }));

const HERE = { latitude: 3.139, longitude: 101.6869 };
const FOUND = { lat: 3.139, lng: 101.6869 };
/**
 * The usual device: the permission is undecided, a request for it gets refused, and the location
 * services are on. Tests name only what differs.
 */
const DEVICE: Partial<DeviceAnswers> = {
  locationPermission: 'ask',
  locationRequestAnswer: 'denied',
  locationServices: true,
  position: HERE,
  huaweiServices: false,
  googleServices: true,
  huaweiLocationError: null,
};

/**
 * An answer stays until it is set again, which is why `start` gives all of DEVICE first.
 */
const give = (answers: Partial<DeviceAnswers>) => {
  for (const [key, value] of Object.entries(answers)) setAnswer(key as keyof DeviceAnswers, value);
};

function start(platform: 'android' | 'ios', answers: Partial<DeviceAnswers> = {}) {
  give({ ...DEVICE, ...answers });
  const state = { enable: null as EnableAction | null, positions: [] as Position[] };
  const check = createLocationCheck(platform, {
    show: (enable) => {
      state.enable = enable;
    },
    hide: () => {
      state.enable = null;
    },
    found: (position) => state.positions.push(position),
  });
  // Adds the methods to the very object that the callbacks change. A copy would keep the `enable`
  // of the start, null, however often the prompt opened.
  return Object.assign(state, check);
}

/** Presses the prompt's button, and answers with what it has called or opened. */
async function press({ enable }: { enable: EnableAction | null }) {
  if (!enable) return 'hidden';
  const earlier = calls.length;
  await enable();
  // The first call since the press. For an opened address the address itself is the answer, such
  // as `app-settings:`, and otherwise the name of the call.
  const call = calls[earlier];
  return call?.service === 'address' ? call.args[0] : call?.name;
}

/**
 * Counts since the start of the file, so tests compare it with an earlier count.
 */
const refusals = () =>
  calls.filter(({ service, args }) => service === 'firebase' && args[0] === 'location_denied').length;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await storage.remove('requestedForLocation');
});

const ON = { locationPermission: 'granted' } as const;
const OFF = { ...ON, locationServices: false } as const;

// The last column is the number of refusals reported by the check. There is one only if the
// permission is still missing at a later check while the location services are on. On Android a
// first check puts the system's question itself, and after the refusal the prompt stays hidden.
test.each([
  ['android', 'first', {}, 'hidden', 0],
  ['android', 'later', {}, 'requestLocation', 1],
  ['android', 'later', OFF, 'openLocationSettings', 0],
  ['android', 'first', ON, 'hidden', 0],
  ['ios', 'first', {}, 'app-settings:', 0],
  ['ios', 'later', {}, 'app-settings:', 1],
  ['ios', 'later', OFF, 'app-settings:', 0],
  ['ios', 'first', ON, 'hidden', 0],
] as const)('%s, %s check, %j: the button leads to %s', async (platform, time, answers, target, reported) => {
  if (time === 'later') await storage.set('requestedForLocation', 'true');
  const prompt = start(platform, answers);
  const earlier = refusals();
  await prompt.check();
  expect(refusals() - earlier).toBe(reported);
  // Compared by identity: OFF contains the same permission but is another object, and with the
  // services off no position is expected.
  expect(prompt.positions).toEqual(answers === ON ? [FOUND] : []);
  expect(await press(prompt)).toBe(target);
  expect(await storage.get('requestedForLocation')).toBe('true');
});

test('the position is known as soon as the member has allowed it', async () => {
  const prompt = start('android', { locationRequestAnswer: 'granted' });
  await prompt.check();
  expect(prompt.positions).toEqual([FOUND]);
});

test('after a refusal the prompt stays away until the app is opened again; closing the question does not count as that', async () => {
  const prompt = start('android');
  const returns: Promise<void>[] = [];
  // Plays the return to the app when the system's question closes: a second check starts while the
  // first is still asking.
  const stop = listen<Call>('call', ({ name }) => {
    if (name === 'requestLocation') returns.push(prompt.check());
  });
  await prompt.check();
  // The first check does not wait for the second, so the test has to.
  await Promise.all(returns);
  stop();
  expect(returns).toHaveLength(1);
  expect(prompt.enable).toBeNull();
  // This check comes after the question is done and counts as opening the app again, so the prompt
  // may show.
  await prompt.check();
  expect(prompt.enable).not.toBeNull();
});

test('where the system no longer asks, the button opens its settings', async () => {
  const prompt = start('android', { locationPermission: 'never_ask_again' });
  await storage.set('requestedForLocation', 'true');
  await prompt.check();
  // What this first press leads to is left open. From the second on, the button must open the
  // settings, also after another check.
  await press(prompt);
  expect(await press(prompt)).toBe('openLocationSettings');
  await prompt.check();
  expect(await press(prompt)).toBe('openLocationSettings');
});

test('the prompt opens and closes with the switch for location services, even if no position comes', async () => {
  // The position fails throughout, so only the switch can open or close the prompt.
  const prompt = start('android', { ...OFF, position: 'error' });
  await prompt.switched(false);
  expect(prompt.enable).not.toBeNull();
  give({ locationServices: true });
  await prompt.switched(true);
  expect(prompt.enable).toBeNull();
  expect(prompt.positions).toEqual([]);
});

test('on a Huawei phone a missing permission is an error with its own number', async () => {
  // The permission is still undecided in DEVICE. `devicePosition` finds its text for the member by
  // this number.
  give({ ...DEVICE, huaweiServices: true, googleServices: false });
  await expect(getUserLocation()).rejects.toMatchObject({ code: 10803 });
});

test('a Huawei phone without a last position is asked for a new one, for one second', async () => {
  // The second passes without real waiting. The real timers must come back at the end, or later
  // tests would hang on theirs.
  jest.useFakeTimers();
  const prompt = start('android', {
    ...ON,
    huaweiServices: true,
    googleServices: false,
    huaweiLocationError: 810,
  });
  await prompt.check();
  // This position comes within the second and is taken. The same one after 1000 ms must be
  // ignored, so the list holds one entry, and ending the updates is the last call.
  fire('huawei.location', HERE);
  jest.advanceTimersByTime(1000);
  fire('huawei.location', HERE);
  expect(prompt.positions).toEqual([FOUND]);
  expect(calls.at(-1)).toMatchObject({ service: 'huawei', name: 'endFusedLocation' });
  jest.useRealTimers();
});
