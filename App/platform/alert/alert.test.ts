/*
 * Exercises the browser dialogs through showAlert and chooseAction, and the phones' way through
 * systemAlert with React Native's Alert mocked. The alerts share one queue in askInTurn that
 * outlives a single test, so each test has to answer what it opens, or the alerts of the next one
 * would wait for ever.
 */
import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Alert } from 'react-native';
import { chooseAction, showAlert } from './index';
import { systemAlert } from './systemAlert';

const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

test('alerts follow one another and run the button that was pressed', async () => {
  const relaunch = jest.fn();
  const later = jest.fn();
  showAlert('Update', 'A new version is ready', [
    { text: 'LATER', style: 'cancel', onPress: later },
    { text: 'RELAUNCH', onPress: relaunch },
  ]);
  showAlert('Second');
  await screen.findByRole('alertdialog', { name: 'Update. A new version is ready' });
  expect(screen.queryByText('Second')).toBeNull();
  await press('RELAUNCH');
  expect(relaunch).toHaveBeenCalledTimes(1);
  expect(later).not.toHaveBeenCalled();
  // findByText waits, because the second dialog opens some promise steps after the first is
  // answered.
  await screen.findByText('Second');
  await press('OK');
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

// Two default buttons give a closing index of -1, so Escape is refused; a cancel button at index 1
// gives 1, and a lone button gives 0 whatever its style.
test.each([
  { buttons: ['default', 'default'], dismissible: false, open: true, pressed: [] },
  { buttons: ['default', 'cancel'], dismissible: false, open: false, pressed: [1] },
  { buttons: ['default', 'cancel'], dismissible: true, open: false, pressed: [1] },
  { buttons: ['default'], dismissible: false, open: false, pressed: [0] },
] as const)(
  'Escape closes an alert only where it has a way out: %j',
  async ({ buttons, dismissible, open, pressed }) => {
    const onPress = jest.fn();
    const shown = buttons.map((style, index) => ({ text: `${index}`, style, onPress: () => onPress(index) }));
    showAlert('Title', undefined, shown, { dismissible });
    (await screen.findByRole('button', { name: '0' })).focus();
    await userEvent.keyboard('{Escape}');
    expect(screen.queryAllByRole('alertdialog')).toHaveLength(open ? 1 : 0);
    expect(onPress.mock.calls).toEqual(pressed.map((index) => [index]));
    // Escape was refused here, so button 0 answers the alert and frees the queue for the next
    // case.
    if (open) await press('0');
  },
);

test('on phones an alert waits for the app to be in front, and is cancelled when it goes without a press', async () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation();
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  const cancel = jest.fn();
  systemAlert('First', undefined, [
    { text: 'Cancel', style: 'cancel', onPress: cancel },
    { text: 'Try again' },
  ]);
  systemAlert('Second');
  // The empty act lets pending promise steps run, so the next line proves that the alert is held
  // back and not merely late.
  await act(async () => {});
  expect(shown).not.toHaveBeenCalled();
  visibility.mockRestore();
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  expect(shown).toHaveBeenCalledTimes(1);
  // onDismiss sits in the fourth argument of Alert.alert, the options. A call dismisses the alert
  // that was shown last.
  const goAway = () => act(async () => shown.mock.lastCall?.[3]?.onDismiss?.());
  await goAway();
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(shown.mock.lastCall?.[0]).toBe('Second');
  await goAway();
});

test('a sheet answers with the choice, or with the cancel index when somebody closes it', async () => {
  const choices = ['Use Camera', 'Choose from Gallery', 'Cancel'];
  const chosen = chooseAction(choices, { cancelIndex: 2 });
  await screen.findByRole('dialog');
  await press('Choose from Gallery');
  expect(await chosen).toBe(1);

  const left = chooseAction(choices, { cancelIndex: 2 });
  // The click lands on the dialog element itself and not on a button, so the sheet answers with
  // cancelIndex.
  await act(async () => userEvent.click(await screen.findByRole('dialog')));
  expect(await left).toBe(2);
});
