/*
 * Registers the listener with React Native's BackHandler; the function returned removes it again.
 */
import { BackHandler } from 'react-native';
import type { BackButtonPort } from './types';

const port: BackButtonPort = {
  onBackButton: (listener) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};

export const { onBackButton } = port;
