/*
 * Runs the countdown on a false clock, where timers and `Date.now()` move only when told to.
 */
import { act, render, screen } from '@testing-library/react';
import { Countdown } from './Countdown';

jest.useFakeTimers();

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('a countdown follows the clock, ends at zero, and starts anew with a new number', () => {
  const { rerender } = render(<Countdown seconds={7325} />);
  screen.getByText('02:02:05');
  pass(6);
  screen.getByText('02:01:59');

  // The app was in the background, where no timer runs.
  jest.setSystemTime(Date.now() + 3600_000);
  // One tick is enough to catch up: 7325 - 6 - 3600 - 1 leaves 3718 seconds, or 01:01:58.
  pass(1);
  screen.getByText('01:01:58');

  rerender(<Countdown seconds={2} />);
  screen.getByText('00:00:02');
  pass(5);
  screen.getByText('00:00:00');
});
