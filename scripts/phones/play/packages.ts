import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Phone } from './phone';

const PACKAGES = path.join(__dirname, '../../../node_modules');
const FOLDERS = { android: ['android'], ios: ['ios', 'apple'] };
const CODE = /\.(kt|java|swift|mm?)$/;

/** All that one package brings for one system, in Kotlin, Java, Swift or Objective-C. */
export type PackageCode = string;

/** What no package's code names, the phone can't do. */
export function readPackages(os: Phone['os']): PackageCode[] {
  const names = readdirSync(PACKAGES).flatMap((name) =>
    name.startsWith('@') ? readdirSync(path.join(PACKAGES, name)).map((part) => `${name}/${part}`) : name,
  );
  return names
    .flatMap((name) => FOLDERS[os].map((folder) => path.join(PACKAGES, name, folder)))
    .filter(existsSync)
    .map((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .filter((file) => CODE.test(file))
        .map((file) => readFileSync(path.join(folder, file), 'utf8'))
        .join('\n'),
    );
}

/** The code of all packages that name the module; empty when none does. */
export const findCode = (packages: PackageCode[], module: string) =>
  packages.filter((code) => new RegExp(`\\b${module}\\b`).test(code)).join('\n');
