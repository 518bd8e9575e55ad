import 'expo';
import 'App/shell/loadParts';
import 'App/shell/firstParts';
import { Root } from 'App/shell/Root';
import { AppRegistry, Platform } from 'react-native';

AppRegistry.registerComponent('Korvi', () => Root);

if (Platform.OS === 'web') {
  AppRegistry.runApplication('Korvi', { rootTag: document.getElementById('root') });
}
