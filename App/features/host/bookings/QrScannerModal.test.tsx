/*
 * Checks that the scanner window takes one code at a time, using a stub instead of the camera. The
 * test calls the props the stub last received, as a camera would, and reads `isResting` from them.
 */
import { CodeScanner } from 'App/platform/codeScanner';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { QrScannerModal } from './QrScannerModal';

jest.mock('App/platform/codeScanner', () => ({ CodeScanner: jest.fn(() => null) }));

/**
 * Looks up the props of the latest render on each call; a stored copy would miss a changed
 * `isResting`.
 */
const scanner = () => jest.mocked(CodeScanner as jest.Mock).mock.lastCall?.[0];
/**
 * `onCode` is fetched once for all codes, so that they reach the same closure without a render in
 * between.
 */
const show = (...codes: string[]) =>
  act(async () => {
    // All in one camera picture, before the scanner is told to pause.
    const { onCode } = scanner();
    for (const data of codes) onCode({ type: 'qr', data });
  });

test('only the first of several codes is passed on, and none after it until the host taps RESCAN', async () => {
  const taken = jest.fn();
  const window = (visible: boolean) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <QrScannerModal visible={visible} onRequestClose={jest.fn()} onCodeScanned={taken} />
    </SafeAreaInsetsContext>
  );
  const { rerender } = render(window(true));
  // Lets the camera permission settle, since the scanner is not rendered before.
  await act(async () => undefined);
  await show('car_inspection:42', 'another');
  expect(taken.mock.calls).toEqual([['qr', 'car_inspection:42']]);

  // Closing and reopening does not lift the rest; only the button does.
  rerender(window(false));
  rerender(window(true));
  expect(scanner().isResting).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'rescan_btn' }));
  expect(scanner().isResting).toBe(false);
  await show('car_inspection:43');
  expect(taken).toHaveBeenLastCalledWith('qr', 'car_inspection:43');
});
