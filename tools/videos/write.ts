/*
 * Turns each film into an MP4: Chromium shows its frames one by one, and the screenshots go
 * straight into ffmpeg through a pipe.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../scripts/chromium';
import { bookFilm } from './bookFilm';
import type { Film } from './film';
import { hostFilm } from './hostFilm';
import { selfieGuide } from './selfieGuide';
import { storyFilm } from './storyFilm';

/** Needs `ffmpeg` and `chromium` on the PATH. */
const films: Film[] = [selfieGuide, bookFilm, hostFilm, storyFilm];

/**
 * Used both to pick the seconds and to tell ffmpeg the rate, so a film keeps its length: 7 seconds
 * make 140 pictures, the last at 6.95.
 */
const PICTURES_A_SECOND = 20;
const folder = join(__dirname, '../../App/Assets/Videos');
/**
 * Split at spaces, so no option may contain one.
 */
const encoding = '-c:v libx264 -preset veryslow -crf 28 -pix_fmt yuv420p -movflags +faststart -an -y'.split(
  ' ',
);

async function write({ name, seconds, width, height, draw }: Film): Promise<void> {
  const browser = await chromium.launch({ executablePath: findChromium() });
  // Doubling also keeps both sides even, which yuv420p needs.
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
  const input = ['-f', 'image2pipe', '-framerate', String(PICTURES_A_SECOND), '-i', '-'];
  const encoder = spawn('ffmpeg', [...input, ...encoding, join(folder, `${name}.mp4`)], {
    stdio: ['pipe', 'ignore', 'inherit'],
  });
  for (let index = 0; index < seconds * PICTURES_A_SECOND; index += 1) {
    await page.setContent(
      `<style>body{margin:0}svg{display:block}</style>${draw(index / PICTURES_A_SECOND)}`,
    );
    encoder.stdin.write(await page.screenshot());
  }
  // Tells ffmpeg that no more pictures come. Without it, the wait for `close` would not end.
  encoder.stdin.end();
  await once(encoder, 'close');
  await browser.close();
}

async function writeAll() {
  mkdirSync(folder, { recursive: true });
  for (const film of films) await write(film);
}

writeAll();
