import { checkNode, installChromium, installPackages, runAndExit } from './setup.mjs';

checkNode();
installPackages();
installChromium();
runAndExit('tsx', 'scripts/bench/main.ts');
