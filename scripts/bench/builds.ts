import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const root = path.join(__dirname, '..', '..');

const EMPTY_APP = `import { AppRegistry, Text } from 'react-native';

const Root = () => <Text role="heading">Ready</Text>;

AppRegistry.registerComponent('Empty', () => Root);
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') });
`;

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

/** The least that starts in a browser, made with the same packages. */
export function buildEmptyApp(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'empty-bench-'));
  writeFileSync(path.join(folder, 'index.tsx'), EMPTY_APP);
  writeFileSync(path.join(folder, 'package.json'), JSON.stringify({ name: 'empty', main: 'index.tsx' }));
  writeFileSync(
    path.join(folder, 'app.json'),
    JSON.stringify({ expo: { name: 'Empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  );
  cpSync(path.join(root, 'babel.config.js'), path.join(folder, 'babel.config.js'));
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  return exportWeb(folder, path.join(folder, 'web'));
}
