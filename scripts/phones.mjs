import { readdirSync } from 'node:fs';
import path from 'node:path';
import { expo } from './phones/expo.mjs';
import { checkProjects } from './phones/projects.mjs';
import { checkNode, installPackages, root, stop } from './setup.mjs';

/** What a phone build needs, as far as it can be shown without the phone makers' tools. */

checkNode();
installPackages();

for (const platform of ['android', 'ios']) {
  const output = path.join(root, 'dist', platform);
  expo(root, 'export', '--platform', platform, '--output-dir', output);
  const bundle = readdirSync(output, { recursive: true }).find((file) => String(file).endsWith('.hbc'));
  if (!bundle) stop(`The ${platform} export holds no Hermes byte code.`);
  console.log(`✓ ${platform} bundle`);
}

checkProjects();
console.log('✓ native projects for Android and iOS');
