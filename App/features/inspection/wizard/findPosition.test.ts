import { showAlert } from 'App/platform/alert';
import { calls, type DeviceAnswers, setAnswer } from 'App/platform/standIn';
import { storage } from 'App/platform/storage';
import { findPosition } from './findPosition';

jest.mock('App/platform/alert', () => ({ showAlert: jest.fn() }));

const HERE = { latitude: 3.139, longitude: 101.6869 };
const NORMAL = {
  platform: 'android',
  locationServices: true,
  locationPermission: 'granted',
  position: HERE,
} as const;

const listener = { onCurrentLocation: jest.fn(), onError: jest.fn() };
/**
 * Sets all of `NORMAL` anew with the case's changes on top, so that these answers don't carry over
 * from the case before.
 */
const device = (answers: Partial<DeviceAnswers>) => {
  for (const [name, value] of Object.entries({ ...NORMAL, ...answers }))
    setAnswer(name as keyof DeviceAnswers, value);
};
/**
 * Presses the second button of the last alert, the one that leads to the settings. Its `onPress`
 * returns no promise, so a short wait lets the work behind it finish.
 */
const goToSettings = async () => {
  jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.();
  await new Promise((resolve) => setTimeout(resolve, 10));
};

beforeEach(() => {
  jest.clearAllMocks();
  return storage.remove('requestedForLocation');
});

test.each<[string, Partial<DeviceAnswers>, number, number, number]>([
  ['found', {}, 1, 0, 0],
  ['no fix', { position: null }, 0, 1, 0],
  ['a failed reading', { position: 'error' }, 0, 1, 0],
  ['services off', { locationServices: false }, 0, 1, 1],
])('a position is looked for: %s', async (_, answers, found, errors, alerts) => {
  device(answers);
  await findPosition(listener);
  expect(listener.onCurrentLocation.mock.calls).toEqual(found ? [[{ lat: 3.139, lng: 101.6869 }]] : []);
  expect(listener.onError).toHaveBeenCalledTimes(errors);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

test.each<[string, Partial<DeviceAnswers>, number, string | null]>([
  ['allowed already: to the switch', {}, 1, null],
  ['refused', { locationPermission: 'ask', locationRequestAnswer: 'denied' }, 1, 'true'],
  ['refused for good: the way is shown again', { locationPermission: 'never_ask_again' }, 2, 'true'],
])('from the alert to the settings, %s', async (_, answers, alerts, asked) => {
  device({ ...answers, locationServices: false });
  await findPosition(listener);
  // `calls` is not emptied between the cases, so only the difference counts.
  const before = calls.filter(({ name }) => name === 'openLocationSettings').length;
  await goToSettings();
  // Where permission had to be asked for and was refused, the settings stay closed and the asking
  // is remembered as 'true'.
  expect(calls.filter(({ name }) => name === 'openLocationSettings').length - before).toBe(asked ? 0 : 1);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  expect(await storage.get('requestedForLocation')).toBe(asked);
});
