/*
 * Follows a lazily loaded screen through a failed load, a retry, loading ahead and a change of
 * parameters. The loaded component is kept outside the instances, so a later mount can draw it at
 * once. Where no spinner is allowed, the tests look for the page right after rendering, without
 * waiting.
 */
import { addOtherScreens } from 'App/base/translations/shippedTables';
import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';

const code = { default: () => <Text>The page</Text> };

test('a screen whose code did not load can be tried again, and from then on opens without a spinner', async () => {
  // Only the first call rejects, so the load started by the retry button succeeds.
  const load = jest.fn(async () => code).mockRejectedValueOnce(new Error('No line'));
  const Screen = lazyScreen(load);
  const open = () =>
    render(
      <ScreenBoundary>
        <Screen />
      </ScreenBoundary>,
    );

  const { unmount } = open();
  expect(screen.queryByRole('progressbar')).not.toBeNull();
  // The click clears the boundary's error, which mounts the screen again and starts a second load.
  fireEvent.click(await screen.findByRole('button'));
  await screen.findByText('The page');
  unmount();

  open();
  expect(screen.queryByText('The page')).not.toBeNull();
});

test('a screen that was loaded ahead opens without a spinner', async () => {
  await addOtherScreens();
  const Screen = lazyScreen(async () => code);
  Screen.loadAhead();
  // The timer fires after the promise callbacks that are already queued, so the component is
  // stored before the first render. The texts were awaited above for the same reason.
  await new Promise((resolve) => setTimeout(resolve));
  render(<Screen />);
  expect(screen.queryByText('The page')).not.toBeNull();
});

type Props = { route: { params?: { tab: string } } };

const Bookings = ({ route }: Props) => {
  // Read once per instance: the text can change only if the component is created anew.
  const [tab] = useState(route.params?.tab ?? 'active');
  return <Text>{tab}</Text>;
};

test('a screen is created anew for new parameters only', async () => {
  const Screen = lazyScreen<Props['route']['params']>(async () => ({
    default: Bookings,
  })) as ComponentType<Props>;
  const params = { tab: 'upcoming' };
  const { rerender } = render(<Screen route={{}} />);
  const first = await screen.findByText('active');
  rerender(<Screen route={{}} />);
  expect(screen.getByText('active')).toBe(first);

  rerender(<Screen route={{ params }} />);
  const second = screen.getByText('upcoming');
  rerender(<Screen route={{ params }} />);
  expect(screen.getByText('upcoming')).toBe(second);
  // Parameters are compared by identity, not content. The key goes from 0 to 1 with the first
  // object, stays for the same one, and becomes 2 for this equal copy.
  rerender(<Screen route={{ params: { ...params } }} />);
  expect(screen.getByText('upcoming')).not.toBe(second);
});
