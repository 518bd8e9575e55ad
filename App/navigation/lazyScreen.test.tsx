import { addOtherScreens } from 'App/base/translations/shippedTables';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';

const code = { default: () => <Text>The page</Text> };

test('a screen that did not load can be tried anew, and from then on opens without a wait', async () => {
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
  fireEvent.click(await screen.findByRole('button'));
  await screen.findByText('The page');
  unmount();

  open();
  expect(screen.queryByText('The page')).not.toBeNull();
});

test('a screen that was loaded ahead opens without a wait', async () => {
  await addOtherScreens();
  const Screen = lazyScreen(async () => code);
  Screen.loadAhead();
  await new Promise((resolve) => setTimeout(resolve));
  render(<Screen />);
  expect(screen.queryByText('The page')).not.toBeNull();
});
