import { randomUUID } from 'node:crypto';
import { chromium } from '@playwright/test';
import { startServer } from '../../backend/server/server';
import { findChromium } from '../chromium';
import { buildEmptyApp, buildKorvi } from './builds';
import { measureScrolling, measureStart, measureTap, openForUse } from './measure';

const CARS = 1000;

interface Figure {
  what: string;
  value: number;
  unit: string;
  aim: number;
}

const show = ({ what, value, unit, aim }: Figure) =>
  `${value <= aim ? '✓' : '✗'} ${what.padEnd(52)} ${value.toFixed(unit ? 0 : 2).padStart(6)} ${unit.padEnd(3)} aim ${aim}`;

async function main() {
  console.log('Building Korvi and an empty app …');
  const korvi = await startServer({ webFolder: buildKorvi() });
  const empty = await startServer({ webFolder: buildEmptyApp() });
  const browser = await chromium.launch({ executablePath: findChromium() });

  const emptyStart = await measureStart(browser, empty.address);
  const korviStart = await measureStart(browser, korvi.address);

  const { cars } = korvi.world;
  const seeds = [...cars];
  while (cars.length < CARS) {
    const seed = seeds[cars.length % seeds.length];
    if (seed) cars.push({ ...structuredClone(seed), uuid: randomUUID() });
  }
  const page = await openForUse(browser, korvi.address);
  const frame = await measureScrolling(page);
  const tap = await measureTap(page, /bookings/i);

  const figures: Figure[] = [
    {
      what: 'cold start until the first screen, against empty',
      value: korviStart.milliseconds / emptyStart.milliseconds,
      unit: '',
      aim: 1.5,
    },
    {
      what: "first screen's compressed scripts, against empty",
      value: korviStart.bytes / emptyStart.bytes,
      unit: '',
      aim: 2,
    },
    { what: `longest frame while scrolling ${CARS} cars`, value: frame, unit: 'ms', aim: 50 },
    { what: 'a tap until the screen answers', value: tap, unit: 'ms', aim: 100 },
  ];
  console.log(`\nProcessor slowed four times. Empty app: ${emptyStart.milliseconds.toFixed(0)} ms.\n`);
  console.log(figures.map(show).join('\n'));

  await browser.close();
  await Promise.all([korvi.close(), empty.close()]);
}

main().catch((error) => {
  console.error(error);
  // The servers would keep the process alive.
  process.exit(1);
});
