/*
 * Checks where links go that leave the native web frame. Rendering hands the frame's link callback
 * to the mocked WebView; the tests call it as a web view would, then read from the mocked
 * `openAddress` what was opened.
 */
import { openAddress } from 'App/platform/address';
import { render } from '@testing-library/react';
import { WebFrame } from './index.native';
import type { WebFrameProps } from './types';

type Follow = (link: { url: string }) => boolean;

/**
 * Jest lifts the mocks above the imports and lets them use outer variables named "mock…". This one
 * is only touched at render, when its `let` has already run.
 */
let mockFollow: Follow = () => true;

jest.mock('App/platform/address', () => ({ openAddress: jest.fn(async () => {}) }));
jest.mock('react-native-webview', () => ({
  WebView: ({ onShouldStartLoadWithRequest }: { onShouldStartLoadWithRequest: Follow }) => {
    mockFollow = onShouldStartLoadWithRequest;
    return null;
  },
}));

const show = (source: WebFrameProps['source'], onAddress = jest.fn()) => {
  jest.mocked(openAddress).mockClear();
  render(<WebFrame source={source} title="A page" onAddress={onAddress} />);
  return onAddress;
};

test("on Android, a text's links open outside of the app", () => {
  show({ html: '<a href="https://korvi.test">Korvi</a>' });
  expect(mockFollow({ url: 'https://korvi.test' })).toBe(false);
  expect(openAddress).toHaveBeenCalledWith('https://korvi.test');
});

const WALLET =
  'intent://pay/1?a=b#Intent;scheme=wallet;package=test.wallet;S.browser_fallback_url=https%3A%2F%2Fwallet.test%2F%3Fa%3Db;end';

test("on Android, a payment page opens the wallet's app, or its web page where the app is missing", async () => {
  const onAddress = show({ uri: 'https://pay.test' });
  jest.mocked(openAddress).mockRejectedValueOnce(new Error('There is no such app'));
  expect(mockFollow({ url: WALLET })).toBe(false);
  // The second address is tried only after the first was rejected, so the handler needs a turn
  // before the calls are compared.
  await Promise.resolve();
  expect(jest.mocked(openAddress).mock.calls).toEqual([['wallet://pay/1?a=b'], ['https://wallet.test/?a=b']]);
  expect(onAddress).toHaveBeenCalledWith('wallet://pay/1?a=b');
});
