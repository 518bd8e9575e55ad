import { ActionSheetIOS } from 'react-native';
import { systemAlert } from './systemAlert';
import type { AlertPort } from './types';

const port: AlertPort = {
  showAlert: systemAlert,
  // Not by `askInTurn`: the next alert would open together with the camera that was chosen, and take it along when it goes.
  chooseAction: (options, { cancelIndex, destructiveIndex }) =>
    new Promise((resolve) => {
      ActionSheetIOS.showActionSheetWithOptions(
        { options, cancelButtonIndex: cancelIndex, destructiveButtonIndex: destructiveIndex },
        resolve,
      );
    }),
};

export const { showAlert, chooseAction } = port;
