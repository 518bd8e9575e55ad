import type { Browser, Page } from '@playwright/test';

const SLOWER = 4;
const BYTES_A_SECOND = 1_600_000 / 8;
const MILLISECONDS_A_REQUEST = 150;

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

async function openSlowPage(browser: Browser, slowLine: boolean): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  // tsx marks functions with this name; the page, which runs some of them, does not know it.
  await context.addInitScript('globalThis.__name = (value) => value');
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  if (slowLine)
    await session.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: MILLISECONDS_A_REQUEST,
      downloadThroughput: BYTES_A_SECOND,
      uploadThroughput: BYTES_A_SECOND,
    });
  return page;
}

export interface Start {
  /** Compressed scripts that came before the first heading. */
  bytes: number;
  heading: number;
  photo: number;
}

/** Runs in the page and notes by its own clock when the first heading and the first car's photo can be seen. */
function noteFirstSights(): void {
  const seen: Partial<Start> = {};
  Object.assign(globalThis, { seen });
  const look = () => {
    const photos = [...document.querySelectorAll<HTMLImageElement>('img[src*="/picture/car/"]')];
    if (document.querySelector('h1, h2, h3, [role=heading]')) seen.heading ??= performance.now();
    if (photos.some((photo) => photo.complete && photo.naturalWidth > 0)) seen.photo ??= performance.now();
    if (!seen.heading || !seen.photo) requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

const scriptBytes = (page: Page, until: number) =>
  page.evaluate(
    (end) =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= end)
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
    until,
  );

/** On a slow line, with nothing in the cache. */
export async function measureStart(browser: Browser, address: string): Promise<Start> {
  const page = await openSlowPage(browser, true);
  await page.addInitScript(noteFirstSights);
  await page.goto(address, { waitUntil: 'commit' });
  const seen = await page.waitForFunction(() => {
    const { seen } = globalThis as unknown as { seen: Start };
    return seen.heading && seen.photo ? seen : null;
  });
  const { heading, photo } = (await seen.jsonValue()) as Start;
  const bytes = await scriptBytes(page, heading);
  await page.context().close();
  return { heading, photo, bytes };
}

export async function openForUse(browser: Browser, address: string): Promise<Page> {
  const page = await openSlowPage(browser, false);
  await page.goto(address);
  await page.getByRole('heading').first().waitFor();
  // The other languages' texts come by themselves a moment later.
  await page.waitForTimeout(6000);
  return page;
}

/** What the way to a new account loads beyond the first page, the log-in on the way included. */
export async function measureSignUp(page: Page): Promise<number> {
  const before = await scriptBytes(page, Number.POSITIVE_INFINITY);
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  const field = (name: string) => page.getByLabel(name, { exact: true }).last();
  await page.getByRole('tab', { name: 'Account' }).click();
  await press('login');
  await field('Password').waitFor();
  await page.goBack();
  await press('Sign up');
  await field('Email').fill('new@korvi.test');
  await field('Password').fill('Abcdef1!');
  await page.getByRole('checkbox').check();
  await press('Submit');
  await page.getByPlaceholder('First name').waitFor();
  await page.waitForTimeout(500);
  return (await scriptBytes(page, Number.POSITIVE_INFINITY)) - before;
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

interface Tap {
  role: 'tab' | 'button';
  name: RegExp;
  /** The page lies over the one before, and is left again. */
  isOver?: boolean;
}

/** What is tapped, one after the other: each opens a page. */
const TAPS: readonly Tap[] = [
  { role: 'tab', name: /bookings/i },
  { role: 'tab', name: /account/i },
  { role: 'button', name: /^login$/i, isOver: true },
  { role: 'button', name: /^sign up$/i, isOver: true },
  { role: 'tab', name: /explore/i },
  { role: 'button', name: /perodua myvi/i, isOver: true },
];

/** Runs in the page. A spinner doesn't count: only a text that was not in view before the tap. */
function timeNextPage(): Promise<number> {
  const textsInView = () =>
    [...document.querySelectorAll('[dir=auto]')].filter((text) => {
      const { top, bottom } = text.getBoundingClientRect();
      const isInside = top < innerHeight && bottom > 0;
      return isInside && text.textContent && text.checkVisibility({ visibilityProperty: true });
    });
  const before = new Set(textsInView());
  return new Promise((resolve) => {
    const awaitText = ({ timeStamp }: Event) => {
      const look = () => {
        // The frame that holds the text has been painted when the timer ends.
        if (textsInView().some((text) => !before.has(text)))
          setTimeout(() => resolve(performance.now() - timeStamp));
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    };
    addEventListener('click', awaitText, { capture: true, once: true });
  });
}

async function measureTap(page: Page, { role, name, isOver }: Tap): Promise<number> {
  const target = page.getByRole(role, { name }).last();
  await target.hover();
  await page.waitForTimeout(500);
  const opening = page.evaluate(timeNextPage);
  // A finger rests on the glass for about that long.
  await target.click({ delay: 80 });
  const duration = await opening;
  await page.waitForTimeout(500);
  if (isOver) await page.goBack();
  return duration;
}

const ROUNDS = 3;

/** From a tap until the first text of the page that it opens, for each of six pages that have been open before. */
export async function measureTaps(page: Page): Promise<number[]> {
  for (const tap of TAPS) await measureTap(page, tap);
  const pages = TAPS.map((): number[] => []);
  for (let round = 0; round < ROUNDS; round++)
    for (const [index, tap] of TAPS.entries()) pages[index]?.push(await measureTap(page, tap));
  return pages.map(median);
}
