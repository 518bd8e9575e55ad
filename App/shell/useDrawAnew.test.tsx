/*
 * Checks how the app recovers when a screen throws while it is drawn. The real store and
 * navigation run with a first tab that throws on a certain app version, and with a network that is
 * down. The first failure has to heal by itself; the second has to wait for the button.
 */
import { AuthServiceProvider } from 'App/context/auth';
import type { AppSettings } from 'App/services/records';
import { useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import SettingActions from 'App/state/setting';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { AppNavigation } from './AppNavigation';
import { createAppStore } from './store';

jest.mock('App/services/analytics');
jest.mock('App/platform/http', () => {
  // Each request fails as if offline, so no answer can refill the store after it has been emptied.
  const send = async () => ({ ok: false, status: null, data: null, problem: 'NETWORK_ERROR' });
  return { createClient: () => ({ setHeader: () => {}, get: send, post: send, put: send, patch: send }) };
});

const odd = SettingActions.settingSuccess({ latestAppVersion: 'odd' } as AppSettings);

/**
 * The name must start with "mock": Jest lifts `jest.mock` above the other code and refuses
 * factories that refer to outside variables named otherwise.
 */
let mockIsHopeless = false;

/**
 * Throws for two reasons: the odd version, which goes away when the store is emptied, and the
 * flag, which no emptying can cure.
 */
function MockFirst() {
  const version = useAppSelector(({ setting }) => setting.list?.latestAppVersion);
  if (mockIsHopeless || version === 'odd') throw new Error('This can’t be drawn');
  return <Text>drawn</Text>;
}

const MockSecond = () => null;

/** Visitors have two tabs, and the first one can't draw what the store holds. */
jest.mock('./routes/GuestStackNavigator', () => {
  const { Tabs } = jest.requireActual('App/navigation/Tabs');
  const picture = { icon: { source: 1 }, iconInView: { source: 1 } };
  const tabs = {
    First: { ...picture, screen: MockFirst, label: 'first' },
    Second: { ...picture, screen: MockSecond, label: 'second' },
  };
  return { __esModule: true, default: () => <Tabs tabs={tabs} /> };
});

const appears = (text: string) => screen.findByText(text, {}, { timeout: 30_000 });

test('data that can’t be drawn are dropped once by the app itself, then whenever the person tries again', async () => {
  // React reports errors thrown while drawing to the console, which would flood the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const store = createAppStore();
  store.dispatch(odd);
  // A half-made listing exists only on this device, so it has to survive the emptying that drops
  // the settings.
  store.dispatch(CarActions.carSet({ description: 'Half made' }));
  render(
    <Provider store={store}>
      <AuthServiceProvider>
        <AppNavigation />
      </AuthServiceProvider>
    </Provider>,
  );
  await appears('drawn');
  expect(store.getState()).toMatchObject({
    setting: { list: null },
    car: { activeData: { description: 'Half made' } },
  });

  mockIsHopeless = true;
  // The first tab is left while the odd data come in, then opened again to fail a second time.
  fireEvent.click(screen.getByRole('tab', { name: 'Second' }));
  store.dispatch(odd);
  fireEvent.click(screen.getByRole('tab', { name: 'First' }));
  // The one automatic attempt is used up, so the message stays until the button is pressed.
  await appears('server_error');
  // The failure takes the place of the page only; the tab bar can still be used.
  expect(screen.getAllByRole('tab')).toHaveLength(2);

  mockIsHopeless = false;
  fireEvent.click(screen.getByRole('button', { name: 'try_again_btn' }));
  await appears('drawn');
});
