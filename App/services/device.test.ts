import { getDeviceInfo } from './device';

afterEach(() => jest.restoreAllMocks());

test('the first preferred locale is told in lower case', async () => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['en-MY', 'ms']);
  expect(await getDeviceInfo()).toMatchObject({ type: 'android', country: 'MY', language: 'en-my' });
});

test('without a network address nothing is told', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  expect(await getDeviceInfo()).toBeNull();
});
