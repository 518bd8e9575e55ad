/*
 * Running this module writes the drawings as SVG files. The last two imports are there for their
 * effects alone, and they run before the loop below.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chauffeur } from './families/chauffeur';
import { guest, videos } from './families/guest';
import { homeTiles } from './families/homeTiles';
import { illustrations } from './families/illustrations';
import { insurance } from './families/insurance';
import { listing } from './families/listing';
import { indonesianHosts, reviews } from './families/testimonials';
import { verification } from './families/verification';
import './writeAppIcons';
import './writeIcons';

/**
 * Names have to be unique within '.', as a later family replaces an earlier drawing of the same
 * name.
 */
const folders: Record<string, Record<string, string>> = {
  '.': {
    ...verification,
    ...listing,
    ...illustrations,
    ...homeTiles,
    ...guest,
    ...chauffeur,
    ...indonesianHosts,
  },
  Insurance: insurance,
  Reviews: reviews,
  Videos: videos,
};

for (const [folder, drawings] of Object.entries(folders)) {
  const path = join(__dirname, '../../App/Assets/Images', folder);
  mkdirSync(path, { recursive: true });
  for (const [name, drawing] of Object.entries(drawings)) {
    // Overwrites what is there but deletes nothing, so a renamed drawing leaves its old file
    // behind.
    writeFileSync(join(path, `${name}.svg`), `${drawing}\n`);
  }
}
