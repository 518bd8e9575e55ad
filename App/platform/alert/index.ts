import { askInDialog } from './dialog';
import type { AlertButton, AlertPort } from './types';

const OK: AlertButton[] = [{ text: 'OK' }];

const port: AlertPort = {
  showAlert: (title, message, buttons = OK, { dismissible = false } = {}) => {
    const closing = buttons.length === 1 ? 0 : buttons.findIndex(({ style }) => style === 'cancel');
    const onLeave = dismissible ? 'dismissed' : closing < 0 ? null : closing;
    void askInDialog({ look: 'alert', title, message, buttons, onLeave, closesOutside: dismissible }).then(
      (choice) => choice !== 'dismissed' && buttons[choice]?.onPress?.(),
    );
  },
  chooseAction: async (choices, { cancelIndex, destructiveIndex }) => {
    const buttons = choices.map(
      (text, index): AlertButton => ({
        text,
        style: index === cancelIndex ? 'cancel' : index === destructiveIndex ? 'destructive' : 'default',
      }),
    );
    const choice = await askInDialog({ look: 'sheet', buttons, onLeave: cancelIndex, closesOutside: true });
    return choice === 'dismissed' ? cancelIndex : choice;
  },
};

export const { showAlert, chooseAction } = port;
