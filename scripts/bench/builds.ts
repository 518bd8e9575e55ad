import { spawnSync } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const root = path.join(__dirname, '..', '..');

function exportWeb(folder: string, output: string): string {
  const words = ['--no-install', 'expo', 'export', '--platform', 'web', '--output-dir', output];
  const { status, stdout, stderr } = spawnSync('npx', words, {
    cwd: folder,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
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

/** `cars` is what its one request answers. */
export function buildFloor(cars: object[]): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'floor-bench-'));
  const write = (name: string, content: unknown) =>
    writeFileSync(path.join(folder, name), JSON.stringify(content));
  write('package.json', { name: 'floor', main: 'floor.tsx' });
  write('app.json', { expo: { name: 'Floor', slug: 'floor', web: { bundler: 'metro', output: 'single' } } });
  cpSync(path.join(__dirname, 'floor.tsx'), path.join(folder, 'floor.tsx'));
  cpSync(path.join(root, 'babel.config.js'), path.join(folder, 'babel.config.js'));
  mkdirSync(path.join(folder, 'public'));
  write('public/cars.json', cars);
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  return exportWeb(folder, path.join(folder, 'web'));
}
