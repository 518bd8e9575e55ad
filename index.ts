import 'App/shell/loadParts';
import 'App/shell/firstParts';
import { start } from 'App/shell/start';

// `start` runs the code of React and of the app, which takes a while. Browsers send the requests for the first screen, made by
// `firstParts`, before they begin with it.
if (process.env.EXPO_OS === 'web') setTimeout(() => start());
else start();
