import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { checkNode, installPackages, root } from './setup.mjs';

/** Builds the browser's app into dist/web, or the folder that is named. */

const TEXTS = /\.(js|css|html|svg|json|ico|ttf)$/;

/** Beside each file its compressed forms, so that a server can send them as they lie there. */
const compress = (folder) =>
  Promise.all(
    readdirSync(folder, { recursive: true })
      .filter((file) => TEXTS.test(file))
      .map(async (file) => {
        const full = path.join(folder, file);
        const content = await readFile(full);
        await writeFile(`${full}.br`, await promisify(brotliCompress)(content));
        await writeFile(`${full}.gz`, await promisify(gzip)(content, { level: 9 }));
      }),
  );

/**
 * Expo puts the pictures and fonts of packages into a folder `node_modules`. Some hosts leave out every folder of that name when
 * they are sent a build, and the app would have no icons there.
 */
async function renamePackages(folder) {
  await rename(path.join(folder, 'assets', 'node_modules'), path.join(folder, 'assets', 'packages'));
  const scripts = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.js'));
  for (const file of scripts) {
    const full = path.join(folder, file);
    const code = await readFile(full, 'utf8');
    await writeFile(full, code.replaceAll('/assets/node_modules/', '/assets/packages/'));
  }
}

checkNode();
installPackages();

const output = path.resolve(process.argv[2] ?? path.join(root, 'dist', 'web'));
const words = ['--no-install', 'expo', 'export', '--platform', 'web', '--output-dir', output];
const { status } = spawnSync('npx', words, {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
});
if (status !== 0) process.exit(status ?? 1);
await renamePackages(output);
await compress(output);
