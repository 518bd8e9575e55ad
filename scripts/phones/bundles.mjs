import { existsSync, readdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { root } from '../setup.mjs';
import { expo } from './expo.mjs';

export const PLATFORMS = ['android', 'ios'];

const OUTPUT = path.join(root, 'dist', 'phones');
/** What the bundles are made of. */
const SOURCES = [
  'App',
  'index.ts',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  '.env.example',
];
const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

/** Of a file, or of anything in a folder. Folders themselves change when a file is removed. */
function lastChange(file) {
  if (!existsSync(file)) return 0;
  const { mtimeMs } = statSync(file);
  const inside = statSync(file).isDirectory() ? readdirSync(file, { recursive: true }) : [];
  return Math.max(mtimeMs, ...inside.map((name) => statSync(path.join(file, name)).mtimeMs));
}

/**
 * Writes the code of both apps as texts, which Node can run too, unless nothing has changed. Answers with the file of each
 * platform.
 */
export function exportBundles() {
  const written = lastChange(path.join(OUTPUT, 'metadata.json'));
  if (SOURCES.some((name) => lastChange(path.join(root, name)) > written)) {
    const platforms = PLATFORMS.flatMap((platform) => ['--platform', platform]);
    expo(root, 'export', ...platforms, '--no-bytecode', '--no-minify', '--output-dir', OUTPUT);
  }
  const find = (platform) => {
    const folder = path.join(OUTPUT, '_expo', 'static', 'js', platform);
    return path.join(
      folder,
      readdirSync(folder).find((file) => file.endsWith('.js')),
    );
  };
  return Object.fromEntries(PLATFORMS.map((platform) => [platform, find(platform)]));
}

/** Turns the text into the byte code of the phones' engine, as builds for phones do. */
export const compileCommand = (bundle) => [
  path.join(root, 'node_modules', 'hermes-compiler', 'hermesc', COMPILERS[process.platform]),
  ...['-w', '-O', '-emit-binary', '-out', bundle.replace(/js$/, 'hbc'), bundle],
];
