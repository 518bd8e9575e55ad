/*
 * Checks through `BottomModal` how a modal can be closed: it only asks its owner by `hideModal`
 * and stays until `visible` changes.
 */
import { onBackButton } from 'App/platform/backButton';
import { fireEvent, render, screen } from '@testing-library/react';
import { BottomModal } from './BottomModal';

test('the back button and a press beside the panel ask the owner, who alone hides the modal', () => {
  // Stands for the screen below, which listened first. An open modal must keep the back button
  // from it.
  const screenBehind = jest.fn(() => true);
  const remove = onBackButton(screenBehind);
  const hideModal = jest.fn();
  const sheet = (visible: boolean) => (
    <BottomModal visible={visible} hideModal={hideModal}>
      <input aria-label="Note" />
    </BottomModal>
  );
  const { rerender } = render(sheet(true));

  // In the browser, Escape plays the part of the back button.
  fireEvent.keyDown(document.body, { key: 'Escape' });
  const dialog = screen.getByRole('dialog');
  fireEvent.pointerDown(dialog);
  fireEvent.click(dialog);
  expect(hideModal).toHaveBeenCalledTimes(2);
  // Selecting a text beyond the sheet ends with a click beside it.
  fireEvent.pointerDown(screen.getByLabelText('Note'));
  fireEvent.click(dialog);
  expect(hideModal).toHaveBeenCalledTimes(2);
  expect(screenBehind).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Note')).toBeTruthy();

  // Once the owner has hidden the modal, the next Escape reaches the screen behind again.
  rerender(sheet(false));
  expect(screen.queryByRole('dialog')).toBeNull();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(screenBehind).toHaveBeenCalledTimes(1);
  remove();
});
