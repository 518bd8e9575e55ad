/*
 * Writes each drawing to an SVG file named after its key; where both sets share a key, `carParts`
 * wins.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { carParts } from './carParts';
import { icons } from './icons';

const folder = join(__dirname, '../../App/Assets/Icons');

for (const [name, drawing] of Object.entries({ ...icons, ...carParts })) {
  const file = join(folder, `${name}.svg`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, drawing);
}
