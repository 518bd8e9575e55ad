/*
 * Tests the queue of flash messages with a faked clock, then where a message appears while a modal
 * is open. Messages are requested through plain functions outside the components, so each request
 * is wrapped in `act` to have its banner drawn before the next check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { BottomModal } from './BottomModal';
import { FlashMessage, showFlashMessage, showMessage } from './flashMessage';

const shown = () => screen.queryAllByRole('button').map((banner) => banner.textContent);
const show = (...message: Parameters<typeof showFlashMessage>) => act(() => showFlashMessage(...message));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('messages follow one another, each until its time is over or it is pressed', () => {
  const onHide = jest.fn();
  render(<FlashMessage />);
  act(() => showMessage({ message: 'First', duration: 1000, onHide }));
  act(() => jest.advanceTimersByTime(400));
  show('Second', 'danger');
  // The repeated request must not queue a second banner: after one press on "Second", nothing is
  // left.
  show('Second', 'danger');
  expect(shown()).toEqual(['First']);

  // 400 + 599 = 999 ms, one short of the duration; the next millisecond ends the message.
  act(() => jest.advanceTimersByTime(599));
  expect(onHide).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(onHide).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['Second']);

  fireEvent.click(screen.getByText('Second'));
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

  // Closing the modal must not lose the message.
  rerender(app(false));
  expect(shown()).toEqual(['No connection']);
  fireEvent.click(screen.getByText('No connection'));
});
