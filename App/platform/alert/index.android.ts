/*
 * Shows alerts through systemAlert, and choices as a list in Android's native dialog module. Both
 * wait in the queue of askInTurn, so a list and an alert don't replace one another.
 */
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { askInTurn } from './inTurn';
import { systemAlert } from './systemAlert';
import type { AlertPort } from './types';

/** React Native's `Alert` shows three buttons at most. The module behind it can show a list. */
interface ListDialogs extends TurboModule {
  showAlert(
    options: { items: string[]; buttonNegative?: string; cancelable: boolean },
    onError: (message: string) => void,
    onAction: (action: 'buttonClicked' | 'dismissed', position?: number) => void,
  ): void;
}

const port: AlertPort = {
  showAlert: systemAlert,
  chooseAction: (choices, { cancelIndex }) => {
    // The cancel choice becomes the negative button, so list positions differ from the caller's
    // indices. With three choices and cancelIndex 0, offered is [1, 2] and position 0 answers 1. A
    // dismissal without a position looks up -1, finds nothing and answers cancelIndex.
    const offered = choices.map((_, index) => index).filter((index) => index !== cancelIndex);
    const items = offered.map((index) => choices[index] ?? '');
    return askInTurn(
      () =>
        new Promise((resolve, reject) => {
          TurboModuleRegistry.getEnforcing<ListDialogs>('DialogManagerAndroid').showAlert(
            { items, buttonNegative: choices[cancelIndex], cancelable: true },
            (message) => reject(new Error(message)),
            // The cancel button reports a negative position.
            (_, position = -1) => resolve(offered[position] ?? cancelIndex),
          );
        }),
    );
  },
};

export const { showAlert, chooseAction } = port;
