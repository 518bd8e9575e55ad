import { Alert } from 'react-native';
import type { AlertPort } from './types';

export const systemAlert: AlertPort['showAlert'] = (title, message, buttons, { dismissible = false } = {}) =>
  Alert.alert(title, message, buttons, { cancelable: dismissible });
