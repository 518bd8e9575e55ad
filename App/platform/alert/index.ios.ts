import { ActionSheetIOS } from 'react-native';
import { systemAlert } from './systemAlert';
import type { AlertPort } from './types';

const port: AlertPort = {
  showAlert: systemAlert,
  chooseAction: (options, { cancelIndex, destructiveIndex }) =>
    new Promise((resolve) => {
      ActionSheetIOS.showActionSheetWithOptions(
        { options, cancelButtonIndex: cancelIndex, destructiveButtonIndex: destructiveIndex },
        resolve,
      );
    }),
};

export const { showAlert, chooseAction } = port;
