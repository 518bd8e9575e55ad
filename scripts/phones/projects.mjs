import { cpSync, existsSync, mkdtempSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { root, stop } from '../setup.mjs';
import { expo } from './expo.mjs';

const LEFT_OUT = new Set(['node_modules', 'dist', '.git', '.expo', 'android', 'ios', 'test-results']);

/** Generates the native projects in a copy, so that the working folder keeps none, and looks at what came out. */
export function checkProjects() {
  const copy = mkdtempSync(path.join(tmpdir(), 'korvi-phones-'));
  for (const entry of readdirSync(root)) {
    if (!LEFT_OUT.has(entry)) cpSync(path.join(root, entry), path.join(copy, entry), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'));
  expo(copy, 'prebuild', '--no-install', '--clean');
  for (const file of ['android/app/build.gradle', 'ios/Podfile']) {
    if (!existsSync(path.join(copy, file))) stop(`The generated projects lack ${file}.`);
  }
  rmSync(copy, { recursive: true, force: true });
}
