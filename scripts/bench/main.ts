/*
 * Compares Korvi with the least app and prints each figure beside its aim. Starts are measured
 * first, then the sign-up, then taps and scrolling in a list grown to 1000 cars. The order
 * matters, because the added cars stay in Korvi's running server. A figure beyond its aim gets a
 * cross but doesn't fail the run.
 */
import { randomUUID } from 'node:crypto';
import { chromium } from '@playwright/test';
import { cars as carsOf } from 'backend/car/cars';
import { startServer } from 'backend/server/server';
import { findChromium } from '../chromium';
import { buildFloor, buildKorvi } from './builds';
import {
  measureScrolling,
  measureSignUp,
  measureStart,
  measureTaps,
  median,
  openForUse,
  type Start,
} from './measure';

const RUNS = 7;
const CARS = 1000;

interface Figure {
  what: string;
  value: number;
  unit: string;
  aim: number;
}

/**
 * Ratios have no unit and show two decimals, the others none: 1.234 becomes 1.23, and 87.6 ms
 * becomes 88. The mark goes by the unrounded value, so 100.4 ms against an aim of 100 shows 100
 * and a cross.
 */
const show = ({ what, value, unit, aim }: Figure) =>
  `${value <= aim ? '✓' : '✗'} ${what.padEnd(56)} ${value.toFixed(unit ? 0 : 2).padStart(6)} ${unit.padEnd(3)} aim ${aim}`;

async function main() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  console.log('Building Korvi, and the least app with the same packages …');
  const korvi = await startServer({ webFolder: buildKorvi() });
  const floor = await startServer({ webFolder: buildFloor() });

  const starts: Record<'korvi' | 'floor', Start[]> = { korvi: [], floor: [] };
  // The apps take turns, so that a computer that slows down meanwhile burdens both.
  for (let run = 0; run < RUNS; run++) {
    starts.floor.push(await measureStart(browser, floor.address));
    starts.korvi.push(await measureStart(browser, korvi.address));
  }
  // Each part has its own median, so heading and photo may come from different runs.
  const of = (app: keyof typeof starts, part: keyof Start) => median(starts[app].map((start) => start[part]));
  const against = (part: keyof Start) => of('korvi', part) / of('floor', part);

  const signUp = await measureSignUp(await openForUse(browser, korvi.address));

  const cars = carsOf(korvi.world);
  // Copied, because the loop adds to the list itself. With 12 cars at first, the 13th is made from
  // seed 0 and the 14th from seed 1, each with a new uuid.
  const seeds = [...cars];
  while (cars.length < CARS) {
    const seed = seeds[cars.length % seeds.length];
    if (seed) cars.push({ ...structuredClone(seed), uuid: randomUUID() });
  }
  // Opened only now, so that it loads the longer list.
  const page = await openForUse(browser, korvi.address);
  // The last tap opens a car from Explore and goes back, which leaves the page on the list for the
  // scrolling.
  const taps = await measureTaps(page);
  const figures: Figure[] = [
    {
      what: 'scripts before the first heading, against the least app',
      value: against('bytes'),
      unit: '',
      aim: 1.3,
    },
    { what: 'first heading, against the least app', value: against('heading'), unit: '', aim: 1.15 },
    { what: 'first photo, against the least app', value: against('photo'), unit: '', aim: 1.1 },
    { what: 'further scripts until the personal details', value: signUp / 1024, unit: 'KB', aim: 120 },
    {
      what: "a tap until the page's first text, median of six pages",
      value: median(taps),
      unit: 'ms',
      aim: 100,
    },
    { what: 'the same, slowest of the six', value: Math.max(...taps), unit: 'ms', aim: 200 },
    {
      what: `longest frame while scrolling ${CARS} cars`,
      value: await measureScrolling(page),
      unit: 'ms',
      aim: 50,
    },
  ];
  const seconds = (part: keyof Start) => `${(of('korvi', part) / 1000).toFixed(1)} s`;
  console.log(
    `\n1.6 Mbit/s, 150 ms a request, processor slowed four times: first heading after ${seconds('heading')},`,
  );
  console.log(
    `first photo after ${seconds('photo')}, ${(of('korvi', 'bytes') / 1024).toFixed(0)} KB of scripts.\n`,
  );
  console.log(figures.map(show).join('\n'));

  await browser.close();
  await Promise.all([korvi.close(), floor.close()]);
}

main().catch((error) => {
  console.error(error);
  // The servers would keep the process alive.
  process.exit(1);
});
