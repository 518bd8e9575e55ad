import 'App/shell/loadParts';
import 'App/shell/firstParts';
import { Root } from 'App/shell/Root';
import { AppRegistry, Platform } from 'react-native';

AppRegistry.registerComponent('main', () => Root);

if (Platform.OS === 'web') {
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
}
