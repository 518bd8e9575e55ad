/*
 * Checks that `rightActionEnabled` governs only the text on the right of the header. Icon and text
 * share one callback, so a single mock shows which of the two let a press through.
 */
import { sample } from 'App/base/translations/sample';
import { fireEvent, render, screen } from '@testing-library/react';
import { Images } from '../theme/images';
import { HeaderBar } from './HeaderBar';

test('a disabled right text ignores presses while the right icon still acts', () => {
  const rightAction = jest.fn();
  render(
    <HeaderBar
      rightIcon={Images.share}
      rightLabel={sample('Share')}
      rightText={sample('Clear')}
      rightAction={rightAction}
      rightActionEnabled={false}
    />,
  );
  fireEvent.click(screen.getByText('Clear'));
  expect(rightAction).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('button', { name: 'Share' }));
  expect(rightAction).toHaveBeenCalledTimes(1);
});
