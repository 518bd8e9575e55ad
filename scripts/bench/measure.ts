import type { Browser, Page } from '@playwright/test';

const SLOWER = 4;
const RUNS = 5;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

async function openSlowPage(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  // tsx marks functions with this name; the page, which runs some of them, does not know it.
  await context.addInitScript('globalThis.__name = (value) => value');
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return page;
}

export interface Start {
  milliseconds: number;
  /** Compressed scripts that came before the first screen could be used. */
  bytes: number;
}

/** From the request of the page until its first heading can be seen, with nothing in the cache. */
export async function measureStart(browser: Browser, address: string): Promise<Start> {
  const runs: Start[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openSlowPage(browser);
    await page.goto(address, { waitUntil: 'commit' });
    await page.getByRole('heading').first().waitFor();
    runs.push(
      await page.evaluate(() => ({
        milliseconds: performance.now(),
        bytes: performance
          .getEntriesByType('resource')
          .filter((entry) => entry.name.endsWith('.js'))
          .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
      })),
    );
    await page.context().close();
  }
  return {
    milliseconds: median(runs.map((run) => run.milliseconds)),
    bytes: median(runs.map((run) => run.bytes)),
  };
}

/** The longest frame while a long list is scrolled by the wheel, as fast as a thumb does. */
export async function measureScrolling(page: Page): Promise<number> {
  await page.evaluate(() => {
    const frames: number[] = [];
    let last = performance.now();
    const count = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
    Object.assign(globalThis, { frames });
  });
  await page.mouse.move(195, 500);
  for (let step = 0; step < 150; step++) {
    await page.mouse.wheel(0, 120);
    await page.waitForTimeout(16);
  }
  return page.evaluate(() => Math.max(...(globalThis as unknown as { frames: number[] }).frames.slice(2)));
}

/** From the tap until the answer is painted, as the browser itself reports it. */
export async function measureTap(page: Page, name: RegExp): Promise<number> {
  await page.evaluate(() => {
    const taps: number[] = [];
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) taps.push(entry.duration);
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
    Object.assign(globalThis, { taps });
  });
  const tab = page.getByRole('tab', { name });
  await tab.hover();
  await page.waitForTimeout(500);
  await page.evaluate(() => {
    (globalThis as unknown as { taps: number[] }).taps.length = 0;
  });
  // A finger rests on the glass for about that long.
  await tab.click({ delay: 80 });
  await page.waitForTimeout(1000);
  return page.evaluate(() => Math.max(0, ...(globalThis as unknown as { taps: number[] }).taps));
}

export const openForUse = async (browser: Browser, address: string): Promise<Page> => {
  const page = await openSlowPage(browser);
  await page.goto(address);
  await page.getByRole('heading').first().waitFor();
  await page.waitForTimeout(2000);
  return page;
};
