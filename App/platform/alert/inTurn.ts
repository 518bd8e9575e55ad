import { whenInFront } from 'App/platform/appState';
import type { AlertButton, AlertPort } from './types';

let last: Promise<unknown> = Promise.resolve();

/**
 * Asks once the question before is answered and the app is in front. Android takes an open question away when the next one
 * comes, and never shows one that was asked while another app was in front.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(whenInFront).then(ask);
  last = answer.catch(() => undefined);
  return answer;
}

interface Alert {
  title: string;
  message?: string;
  buttons: AlertButton[];
  dismissible: boolean;
  /** Index of the button that counts as pressed when the alert disappears without a press. -1 where there is none. */
  closing: number;
}

const OK: AlertButton[] = [{ text: 'OK' }];

/** `open` shows an alert in the system's way, and answers with the index of the button that was pressed. */
export const makeShowAlert =
  (open: (alert: Alert) => Promise<number>): AlertPort['showAlert'] =>
  (title, message, buttons = OK, { dismissible = false } = {}) => {
    const closing = buttons.length === 1 ? 0 : buttons.findIndex(({ style }) => style === 'cancel');
    void askInTurn(() => open({ title, message, buttons, dismissible, closing })).then((pressed) =>
      buttons[pressed]?.onPress?.(),
    );
  };
