import { installChromium, runAndExit } from './setup.mjs';

/** Takes the README's pictures of the app into docs/screens, from a new build with the local back end. */
process.env.LOCAL_SETTINGS = 'true';
await import('./web.mjs');
installChromium();
runAndExit('playwright', 'test', '--config', 'tools/screens/playwright.config.ts');
