/*
 * Checks that a shown modal takes the back button before a handler registered earlier, and that
 * only its `visible` prop hides it.
 */
import { onBackButton } from 'App/platform/backButton';
import { fireEvent, render, screen } from '@testing-library/react';
import { BottomModal } from './BottomModal';

test('the back button and a press beside the panel ask the owner, who alone hides the modal', () => {
  const screenBehind = jest.fn(() => true);
  const remove = onBackButton(screenBehind);
  const hideModal = jest.fn();
  const sheet = (visible: boolean) => (
    <BottomModal visible={visible} hideModal={hideModal}>
      <input aria-label="Note" />
    </BottomModal>
  );
  const { rerender } = render(sheet(true));

  // Escape plays the back button and the click lands on the dialog itself, beside the panel: one
  // call each makes 2.
  fireEvent.keyDown(document.body, { key: 'Escape' });
  fireEvent.click(screen.getByRole('dialog'));
  expect(hideModal).toHaveBeenCalledTimes(2);
  expect(screenBehind).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Note')).toBeTruthy();

  rerender(sheet(false));
  expect(screen.queryByRole('dialog')).toBeNull();
  // Hidden, the modal must let the same key through to the screen behind.
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(screenBehind).toHaveBeenCalledTimes(1);
  remove();
});
