/*
 * Shows alerts through React Native's Alert.
 */
import { Alert } from 'react-native';
import { makeShowAlert } from './inTurn';

export const systemAlert = makeShowAlert(
  ({ title, message, buttons, dismissible, closing }) =>
    new Promise((resolve) => {
      // The button's own onPress is replaced, as makeShowAlert runs it once the index arrives.
      const choices = buttons.map((button, index) => ({ ...button, onPress: () => resolve(index) }));
      Alert.alert(title, message, choices, { cancelable: dismissible, onDismiss: () => resolve(closing) });
    }),
);
