import { spawnSync } from 'node:child_process';
import { stop } from '../setup.mjs';

/** Runs a command of Expo's in the folder; what it says is shown only when it fails. */
export function expo(folder, ...words) {
  const { status, stdout, stderr } = spawnSync('npx', ['--no-install', 'expo', ...words], {
    cwd: folder,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' },
  });
  if (status !== 0) stop(`expo ${words.join(' ')} failed:\n${stdout}${stderr}`);
}
