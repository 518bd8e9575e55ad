/*
 * Makes two web builds for the benchmark, Korvi itself and the least app to compare it with, each
 * in a fresh temporary folder. Both go through the same Expo export and the same compression, so
 * their sizes can be compared. Callers get the folder of the finished files, and the process
 * stands still until then.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { setting } from 'backend/base/settings';

const root = path.join(__dirname, '..', '..');

function exportWeb(folder: string, output: string): string {
  const words = ['--no-install', 'expo', 'export', '--platform', 'web', '--output-dir', output];
  const { status, stdout, stderr } = spawnSync('npx', words, {
    cwd: folder,
    encoding: 'utf8',
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // The least app reads its cars with this key.
      EXPO_PUBLIC_HASH_KEY: setting('HASH_KEY'),
    },
  });
  // The status is null if npx could not start or was killed, and that counts as a failure too.
  if (status !== 0) throw new Error(`The web build of ${folder} failed:\n${stdout}${stderr}`);
  compress(output);
  return output;
}

/** Servers send scripts compressed: the local one does when the compressed file lies beside. */
function compress(folder: string): void {
  for (const file of readdirSync(folder, { recursive: true })) {
    const full = path.join(folder, String(file));
    if (/\.(js|html|svg|json)$/.test(full))
      writeFileSync(`${full}.gz`, gzipSync(readFileSync(full), { level: 9 }));
  }
}

export function buildKorvi(): string {
  return exportWeb(root, path.join(mkdtempSync(path.join(tmpdir(), 'korvi-bench-')), 'web'));
}

export function buildFloor(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'floor-bench-'));
  const write = (name: string, content: unknown) =>
    writeFileSync(path.join(folder, name), JSON.stringify(content));
  write('package.json', { name: 'floor', main: 'floor.tsx' });
  write('app.json', { expo: { name: 'Floor', slug: 'floor', web: { bundler: 'metro', output: 'single' } } });
  cpSync(path.join(__dirname, 'floor.tsx'), path.join(folder, 'floor.tsx'));
  // The floor imports the cipher as App/platform/cipher, so the copy keeps that path under its own
  // folder.
  for (const part of ['babel.config.js', 'tsconfig.json', 'App/platform/cipher'])
    cpSync(path.join(root, part), path.join(folder, part), { recursive: true });
  // A link spares a second installation, and both builds take the same package versions.
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  return exportWeb(folder, path.join(folder, 'web'));
}
