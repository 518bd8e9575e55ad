/*
 * Tests the description of the device by replacing what the browser's navigator reports, once with
 * two languages and once as offline.
 */
import { getDeviceInfo } from './device';

afterEach(() => jest.restoreAllMocks());

test('the device is described with its first language, in lower case', async () => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['en-MY', 'ms']);
  expect(await getDeviceInfo()).toMatchObject({ type: 'android', country: 'MY', language: 'en-my' });
});

test('a device without a network address is not described', async () => {
  // The failure is logged before null is returned; this keeps it out of the test output.
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  expect(await getDeviceInfo()).toBeNull();
});
