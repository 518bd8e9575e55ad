import 'App/shell/loadParts';
import 'App/shell/firstParts';
import { start } from 'App/shell/start';

// The code of React and of the app runs when `start` is called, and takes a while. In browsers it gets a task of its own: so the
// requests for the first screen leave before.
if (process.env.EXPO_OS === 'web') setTimeout(() => start());
else start();
