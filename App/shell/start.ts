/*
 * Registers the root component, and on the web, where no native host launches it, runs it too.
 */
import { AppRegistry, Platform } from 'react-native';
import { Root } from './Root';

export function start(): void {
  AppRegistry.registerComponent('main', () => Root);
  if (Platform.OS === 'web') {
    AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
  }
}
