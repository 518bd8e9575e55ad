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

test('an old balance is not shown as current when it can’t be read, and the new one comes by itself', async () => {
  jest.useFakeTimers();
  const balance = (walletBalance: number) => ({
    ok: true,
    data: { walletBalance, currency: { symbol: 'RM' } },
  });
  const getBalance = jest.fn().mockResolvedValue(balance(90));
  const lost = { ok: false, status: null, data: null, problem: 'NETWORK_ERROR' };
  for (const answer of [balance(40), lost, lost]) getBalance.mockResolvedValueOnce(answer);
  const getTransactions = async () => ({ ok: true, data: { data: [], total: 0 } });
  const config = { fontColors: {}, fontFamily: {}, errorNotification: jest.fn(), transform: true };
  render(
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
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  await pass(1);
  expect(screen.queryByText(/40\.00/)).toBeTruthy();
  act(() => listeners.blur?.());
  act(() => listeners.focus?.());
  await pass(1);
  expect(screen.queryByText(/40\.00/)).toBeNull();
  await pass(20);
  expect(screen.queryByText(/90\.00/)).toBeTruthy();
  jest.useRealTimers();
});
