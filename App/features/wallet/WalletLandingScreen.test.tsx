import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ApiProvider } from './api/context';
import { WalletProvider } from './config';
import { WalletLandingScreen } from './WalletLandingScreen';

const listeners: Record<string, () => void> = {};
const navigation = {
  isFocused: () => true,
  getState: () => undefined,
  canGoBack: () => true,
  addListener: (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {};
  },
};

const LOST = { ok: false, status: null, data: null, problem: 'NETWORK_ERROR' };

/** Opens the wallet of a member without transactions. */
function openWallet(getBalance: () => Promise<object>) {
  const getTransactions = async () => ({ ok: true, data: { data: [], total: 0 } });
  const errorNotification = jest.fn();
  const config = { fontColors: {}, fontFamily: {}, errorNotification, transform: true };
  const { unmount } = render(
    <NavigationContext value={navigation as never}>
      <WalletProvider value={config as never}>
        <ApiProvider value={{ getBalance, getTransactions } as never}>
          <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
            <WalletLandingScreen />
          </SafeAreaInsetsContext>
        </ApiProvider>
      </WalletProvider>
    </NavigationContext>,
  );
  return { leave: unmount, errorNotification };
}

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an old balance is not shown as current when it can’t be read, and the new one comes by itself', async () => {
  const balance = (walletBalance: number) => ({
    ok: true,
    data: { walletBalance, currency: { symbol: 'RM' } },
  });
  const getBalance = jest.fn().mockResolvedValue(balance(90));
  for (const answer of [balance(40), LOST, LOST]) getBalance.mockResolvedValueOnce(answer);
  openWallet(getBalance);
  await pass(1);
  expect(screen.queryByText(/40\.00/)).toBeTruthy();
  act(() => listeners.blur?.());
  act(() => listeners.focus?.());
  await pass(1);
  expect(screen.queryByText(/40\.00/)).toBeNull();
  await pass(20);
  expect(screen.queryByText(/90\.00/)).toBeTruthy();
});

test.each([
  ['who waits is told', false, 1],
  ['who has left is not told', true, 0],
])('a member %s that the balance could not be read', async (_, leaves, count) => {
  const { leave, errorNotification } = openWallet(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return LOST;
  });
  await pass(1);
  if (leaves) leave();
  await pass(5);
  expect(errorNotification).toHaveBeenCalledTimes(count);
});
