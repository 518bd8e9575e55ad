import 'App/shell/loadParts';
import 'App/shell/firstParts';
import { Root } from 'App/shell/Root';
import { AppRegistry } from 'react-native';

const register = () => AppRegistry.registerComponent('main', () => Root);

if (process.env.EXPO_OS === 'web') {
  // The code of React and of the app runs here, when it is first used. It takes a while: in a task of its own, the requests for
  // the first screen leave before.
  setTimeout(() => {
    register();
    AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
  });
} else register();
