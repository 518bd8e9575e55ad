/*
 * Prepares packages and Chromium, then runs the benchmark through tsx.
 */
import { checkNode, installChromium, installPackages, runAndExit } from './setup.mjs';

checkNode();
installPackages();
installChromium();
process.env.LOCAL_SETTINGS = 'true';
runAndExit('tsx', 'scripts/bench/main.ts');
