import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { decipher } from 'App/platform/cipher';
import { setAnswer } from 'App/platform/standIn';
import { api } from 'App/services/api';
import { reducers } from 'App/state';
import { renderHook, waitFor } from '@testing-library/react';
import { type ReactNode, useContext } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { CountryContext } from '../country';
import { useLocationPrompt } from './useLocationPrompt';

jest.mock('App/services/api', () => ({ api: { sendMeta: jest.fn() } }));

const store = createStore(combineReducers(reducers));
const setCurrentLocation = jest.fn();

function Shell({ children }: { children: ReactNode }) {
  const country = { ...useContext(CountryContext), setCurrentLocation };
  return (
    <Provider store={store}>
      <CountryContext.Provider value={country}>{children}</CountryContext.Provider>
    </Provider>
  );
}

const reports = () => jest.mocked(api.sendMeta).mock.calls.map(([{ data }]) => data);

test.each([
  ['60 m', 3.13954, false],
  ['150 m', 3.14035, true],
])('the back end hears of a move of %s, and the app stores it from 100 m on', async (_, lat, isStored) => {
  const stored = { lat: 3.139, lng: 101.6869 };
  const here = { lat, lng: 101.6869 };
  store.dispatch({ type: 'LOCATION_SET', payload: stored });
  setAnswer('position', { latitude: here.lat, longitude: here.lng });
  const earlier = reports().length;
  renderHook(useLocationPrompt, { wrapper: Shell });
  await waitFor(() => expect(reports()).toHaveLength(earlier + 1));

  expect(store.getState().location.location).toEqual(isStored ? here : stored);
  expect(setCurrentLocation).toHaveBeenCalledWith(here);
  const { DEVICE_ID: deviceId, VERSION: appVersion } = APP_INFO;
  expect(await decipher(reports().at(-1) ?? '', settings.HASH_KEY)).toBe(
    JSON.stringify({ ...here, meta: { state: 'app-open', deviceId, appVersion, platformOS: 'android' } }),
  );
});
