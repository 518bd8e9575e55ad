/*
 * Sorts the words of the command line into platforms and walks, exports the bundles, and plays
 * each chosen platform in a child process of its own, side by side. Without any words it also
 * compiles both bundles to byte code and checks the native projects. One failed child is enough
 * for exit code 1.
 */
import { spawn } from 'node:child_process';
import { compileCommand, exportBundles, PLATFORMS } from './phones/bundles.mjs';
import { checkProjects } from './phones/projects.mjs';
import { checkNode, installPackages, root } from './setup.mjs';

/**
 * What a phone build needs, as far as it can be shown without the phone makers' tools. `npm run phones -- start ios` only
 * walks scripts/phones/walks/start.ts, on an iPhone.
 */

checkNode();
installPackages();
process.env.LOCAL_SETTINGS = 'true';

const words = process.argv.slice(2);
/**
 * A misspelt platform lands here too, and main.ts then stops because no walk has that name.
 */
const walks = words.filter((word) => !PLATFORMS.includes(word));
const platforms = PLATFORMS.filter((platform) => words.includes(platform));

function run(command, ...rest) {
  const child = spawn(command, rest, { cwd: root, stdio: 'inherit' });
  process.once('exit', () => child.kill());
  return new Promise((resolve) => {
    // A child that a signal ended has the code null, which counts as failed.
    child.once('exit', (code) => resolve(code === 0));
  });
}

async function compile(platform, bundle) {
  const isFine = await run(...compileCommand(bundle));
  console.log(`${isFine ? '✓' : '✗'} ${platform}: byte code`);
  return isFine;
}

const bundles = exportBundles();
const checks = (platforms.length > 0 ? platforms : PLATFORMS).map((platform) =>
  run('npx', '--no-install', 'tsx', 'scripts/phones/main.ts', platform, bundles[platform], ...walks),
);
if (words.length === 0) {
  checks.push(...PLATFORMS.map((platform) => compile(platform, bundles[platform])));
  checkProjects();
  console.log('✓ native projects for Android and iOS');
}
if ((await Promise.all(checks)).includes(false)) process.exit(1);
