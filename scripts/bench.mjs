import { checkNode, installChromium, installPackages, npx } from './setup.mjs';

checkNode();
installPackages();
installChromium();
npx('tsx', 'scripts/bench/main.ts');
