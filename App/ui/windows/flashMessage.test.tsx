/*
 * Checks how long a banner stays and where it appears, by reading the rendered buttons. Fake
 * timers drive the timeouts and the clock, so time passes just when a test advances it. The
 * message is held by the module and outlives a test, which is why each test ends with its last
 * banner gone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { BottomModal } from './BottomModal';
import {
  endMessageOfLastScreen,
  FlashMessage,
  showFlashMessage,
  showMessage,
  tellNextScreen,
} from './flashMessage';

const shown = () => screen.queryAllByRole('button').map((banner) => banner.textContent);
const show = (...message: Parameters<typeof showFlashMessage>) => act(() => showFlashMessage(...message));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the newest message stands alone, for its own time or until it is pressed', () => {
  const onHide = jest.fn();
  render(<FlashMessage />);
  act(() => showMessage({ message: 'First', duration: 1000, onHide }));
  act(() => jest.advanceTimersByTime(400));
  act(() => showMessage({ message: 'Again', duration: 1000 }));
  // Being replaced counts as hiding: `onHide` runs after 400 ms, not at 1000.
  expect(onHide).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(900));
  act(() => showMessage({ message: 'Again', duration: 1000 }));
  act(() => jest.advanceTimersByTime(900));
  // The second 'Again' cleared the timer of the first, so it still stands at 900 of its own 1000
  // ms.
  expect(shown()).toEqual(['Again']);
  act(() => jest.advanceTimersByTime(100));
  expect(shown()).toEqual([]);

  show('Pressed', 'danger');
  fireEvent.click(screen.getByText('Pressed'));
  expect(shown()).toEqual([]);
});

test('a message ends with its screen, or with the next one when it was said while leaving', () => {
  render(<FlashMessage />);
  const changeScreen = (after: number) => {
    act(() => jest.advanceTimersByTime(after));
    act(endMessageOfLastScreen);
    return shown();
  };
  show('Link copied');
  // A plain message has no `cameAt`, so it goes at the first change, even with no time passed.
  expect(changeScreen(0)).toEqual([]);

  // On a slow phone the next screen takes its time, and its tab comes into view a moment later.
  act(() => tellNextScreen('Password changed'));
  // The first change sets `cameAt`, the second comes 100 ms later and the third 1200 ms after the
  // first, past `ONE_CHANGE`. All of it takes 2700 ms, less than the 3140 ms that 16 letters get.
  expect([changeScreen(1500), changeScreen(100)].flat()).toEqual(['Password changed', 'Password changed']);
  expect(changeScreen(1100)).toEqual([]);
});

test('whoever said something can end it, but not what was said after it', () => {
  render(<FlashMessage />);
  const ends: (() => void)[] = [];
  act(() => ends.push(showMessage({ message: 'Old' }), showMessage({ message: 'New' })));
  // 'New' has replaced 'Old', so this call finds another message shown and does nothing.
  act(() => ends[0]?.());
  expect(shown()).toEqual(['New']);
  act(() => ends[1]?.());
  expect(shown()).toEqual([]);
});

test('an open modal shows the messages that it would cover', () => {
  const app = (visible: boolean) => (
    <>
      <FlashMessage />
      <BottomModal visible={visible} />
    </>
  );
  const { rerender } = render(app(true));
  show('No connection', 'danger');
  expect(screen.getByRole('dialog').textContent).toContain('No connection');

  rerender(app(false));
  // The window's host is gone, so the page's own host is the latest again and shows the same
  // message.
  expect(shown()).toEqual(['No connection']);
  fireEvent.click(screen.getByText('No connection'));
});
