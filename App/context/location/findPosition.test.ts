/*
 * Sets the device's answers for one case at a time and checks whether `devicePosition` gives the
 * position or the translation key of the right reason. An error number without an entry of its
 * own, such as 10204, must end in the general failure.
 */
import { type DeviceAnswers, setAnswer } from 'App/platform/standIn';
import { devicePosition } from './findPosition';

const HUAWEI = { huaweiServices: true, googleServices: false };
/**
 * Fails at once, through the second argument, as `getCurrentPosition` does for its error callback.
 */
const refuse = (code: number) => (_: unknown, failed: (error: object) => void) =>
  failed({ code, message: '' });

test.each<[string, Partial<DeviceAnswers>, string | object]>([
  ['a position', { position: { latitude: 3.1, longitude: 101.7 } }, { lat: 3.1, lng: 101.7 }],
  ['no fix', { position: null }, 'location_failed'],
  ['a refusal in the dialog', { locationPermission: 'ask' }, 'location_denied_android'],
  ['a refusal by the browser', { position: 'browser' }, 'location_denied_android'],
  ["one by Huawei's service", { ...HUAWEI, huaweiLocationError: 10102 }, 'location_denied_hms'],
  ["another error of Huawei's", { ...HUAWEI, huaweiLocationError: 10204 }, 'location_failed'],
])('a member who wants to be found is told of %s', async (_, answers, expected) => {
  // The row's answers are laid over these, so nothing set by the row before remains.
  const usual: Partial<DeviceAnswers> = {
    locationPermission: 'granted',
    locationRequestAnswer: 'denied',
    position: null,
    huaweiServices: false,
    googleServices: true,
    huaweiLocationError: null,
  };
  for (const [key, value] of Object.entries({ ...usual, ...answers }))
    setAnswer(key as keyof DeviceAnswers, value);
  // In browsers, code 1 means that the permission was denied.
  const geolocation = { getCurrentPosition: refuse(1) };
  Object.defineProperty(navigator, 'geolocation', { configurable: true, value: geolocation });
  expect(await devicePosition()).toEqual(expected);
});
