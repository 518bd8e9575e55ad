/*
 * Opens alerts and sheets as browser dialogs. Both pass through askInTurn, alerts by way of
 * makeShowAlert, so one is open at a time.
 */
import { openDialog } from './dialog';
import { askInTurn, makeShowAlert } from './inTurn';
import type { AlertButton, AlertPort } from './types';

const port: AlertPort = {
  showAlert: makeShowAlert(({ title, message, buttons, dismissible, closing }) => {
    // With closing at -1, only a dismissible alert can be left; it then answers -1, and no onPress
    // runs.
    const onLeave = closing < 0 && !dismissible ? null : closing;
    return openDialog({ look: 'alert', title, message, buttons, onLeave, closesOutside: dismissible });
  }),
  chooseAction: (choices, { cancelIndex, destructiveIndex }) => {
    const buttons = choices.map(
      (text, index): AlertButton => ({
        text,
        style: index === cancelIndex ? 'cancel' : index === destructiveIndex ? 'destructive' : 'default',
      }),
    );
    return askInTurn(() => openDialog({ look: 'sheet', buttons, onLeave: cancelIndex, closesOutside: true }));
  },
};

export const { showAlert, chooseAction } = port;
