import { readdirSync } from 'node:fs';
import path from 'node:path';
import { startServer } from '../../backend/server/server';
import type { TestWorld } from '../../backend/server/world';
import { createHands, type Hands } from './hands';
import { startPhone } from './play/start';
import { emptyMemory } from './play/storage';

/** A way through the app, as a person goes it. `world` is the services' side, as in the browser tests. */
export type Walk = (hands: Hands & { world: TestWorld }) => Promise<void>;

const WALKS = path.join(__dirname, 'walks');
const NOTES_SHOWN = 30;

/** Some walks are for Android only, as "lostPhoto.android" is. */
const isFor = (os: string, name: string) => [os, ''].includes(path.extname(name).slice(1));

/** In a browser an address that begins with "/" is on the server that the page came from; a phone needs it whole. */
function writeManifest(server: string): object {
  const config: { extra: { settings: Record<string, string> } } = require('../../app.config.js');
  const settings = Object.entries(config.extra.settings).map(([name, value]) => [
    name,
    value.startsWith('/') ? server + value : value,
  ]);
  return { ...config, extra: { ...config.extra, settings: Object.fromEntries(settings) } };
}

/** Ends the present walk. */
let fail = (_: unknown) => {};
process.on('unhandledRejection', (error) => fail(error));

/** With a phone and a back end of its own. */
async function goWalk(os: 'android' | 'ios', bundle: string, name: string): Promise<boolean> {
  const { walk }: { walk: Walk } = await import(path.join(WALKS, name));
  const { address, world, close } = await startServer();
  const notes: string[] = [];
  const note = (line: string) => notes.push(line);
  const start = Date.now();
  const fault = new Promise<never>((_, reject) => {
    fail = reject;
  });
  const manifest = writeManifest(address);
  const memory = emptyMemory();
  const hands = createHands(() =>
    startPhone({ os, bundle, manifest, memory, note, report: (text) => fail(text) }),
  );
  try {
    await Promise.race([walk({ ...hands, world }), fault]);
    console.log(`✓ ${os}: ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
    return true;
  } catch (error) {
    const before = notes.slice(-NOTES_SHOWN).join('\n');
    console.log(`✗ ${os}: ${name}\n${error}\n\nThe page:\n${hands.read()}\n\nBefore:\n${before}\n`);
    return false;
  } finally {
    hands.closeApp();
    await close();
  }
}

async function main([platform, bundle = '', ...wanted]: string[]) {
  const os = platform === 'ios' ? 'ios' : 'android';
  const names = readdirSync(WALKS).map((file) => path.parse(file).name);
  const walks = wanted.length > 0 ? wanted : names;
  let isFine = true;
  for (const name of walks) {
    if (!names.includes(name))
      throw new Error(`There is no walk "${name}". Choose from: ${names.join(', ')}`);
    if (isFor(os, name)) isFine = (await goWalk(os, bundle, name)) && isFine;
  }
  process.exit(isFine ? 0 : 1);
}

main(process.argv.slice(2)).catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
