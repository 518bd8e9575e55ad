/*
 * Checks which buttons the dialog shows for each combination of props, and what a press on the
 * secondary one does. The dialog is rendered for real and its buttons are read by role, in the
 * order of the page.
 */
import { sample } from 'App/base/translations/sample';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ConfirmDialog } from './ConfirmDialog';

type Props = ComponentProps<typeof ConfirmDialog>;

/**
 * `queryAllByRole` gives an empty list where `getAllByRole` would throw, which the cases without
 * buttons need.
 */
const names = () => screen.queryAllByRole('button').map((button) => button.textContent);

test.each<[string, Props, string[]]>([
  ['a main button', { btnText: sample('Send') }, ['Send']],
  ['both, the secondary first', { btnText: sample('Send'), noBtn: true }, ['NO', 'Send']],
  ['the secondary alone', { hideMainBtn: true, noBtn: true, noBtnText: sample('Later') }, ['Later']],
  ['none while loading', { btnText: sample('Send'), noBtn: true, loading: true }, []],
  ['none on success', { btnText: sample('Send'), success: true, successText: sample('Sent') }, []],
])('shows %s', (_buttons, props, expected) => {
  render(<ConfirmDialog visible title="Send it?" {...props} />);
  expect(names()).toEqual(expected);
  // The title disappears on success only; while loading it stays.
  expect(screen.queryByText('Send it?') === null).toBe(props.success === true);
});

test('the secondary button hides the dialog, unless it has an action of its own', () => {
  const hideModal = jest.fn();
  const onSecondaryConfirmation = jest.fn();
  const { rerender } = render(<ConfirmDialog visible noBtn hideModal={hideModal} />);
  fireEvent.click(screen.getByText('NO'));
  expect(hideModal).toHaveBeenCalledTimes(1);

  rerender(<ConfirmDialog visible noBtn {...{ hideModal, onSecondaryConfirmation }} />);
  fireEvent.click(screen.getByText('NO'));
  expect(onSecondaryConfirmation).toHaveBeenCalledTimes(1);
  // Still one, from the first press: the count runs on across the rerender, so the second press
  // did not hide the dialog as well.
  expect(hideModal).toHaveBeenCalledTimes(1);
});
