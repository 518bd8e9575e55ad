import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { checkNode, installPackages, root, stop } from './setup.mjs';

/** What a phone build needs, as far as it can be shown without the phone makers' tools. */

checkNode();
installPackages();

function expo(folder, ...words) {
  const { status, stdout, stderr } = spawnSync('npx', ['--no-install', 'expo', ...words], {
    cwd: folder,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' },
  });
  if (status !== 0) stop(`expo ${words.join(' ')} failed:\n${stdout}${stderr}`);
}

for (const platform of ['android', 'ios']) {
  const output = path.join(root, 'dist', platform);
  expo(root, 'export', '--platform', platform, '--output-dir', output);
  const bundle = readdirSync(output, { recursive: true }).find((file) => String(file).endsWith('.hbc'));
  if (!bundle) stop(`The ${platform} export holds no Hermes byte code.`);
  console.log(`✓ ${platform} bundle`);
}

// In a copy, so that the working folder keeps no generated projects.
const copy = mkdtempSync(path.join(tmpdir(), 'korvi-phones-'));
const LEFT_OUT = new Set(['node_modules', 'dist', '.git', '.expo', 'android', 'ios', 'test-results']);
for (const entry of readdirSync(root)) {
  if (!LEFT_OUT.has(entry)) cpSync(path.join(root, entry), path.join(copy, entry), { recursive: true });
}
symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'));
expo(copy, 'prebuild', '--no-install', '--clean');
for (const file of ['android/app/build.gradle', 'ios/Podfile']) {
  if (!existsSync(path.join(copy, file))) stop(`The generated projects lack ${file}.`);
}
rmSync(copy, { recursive: true, force: true });
console.log('✓ native projects for Android and iOS');
