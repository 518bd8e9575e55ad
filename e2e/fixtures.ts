import path from 'node:path';
import { type BrowserContext, test as base, expect, type Locator, type Page } from '@playwright/test';
import { loginResult } from 'backend/person/signIns';
import { bookings } from 'backend/rentals/bookings';
import { startServer } from 'backend/server/server';
import type { TestWorld } from 'backend/server/world';
import { sendLink } from 'backend/signup/links';

/** A large photo of exactly that many bytes: it is filled up behind the picture's end, which nothing reads. */
export async function photoOf(page: Page, bytes = 200_000): Promise<Buffer> {
  const address = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 2000 });
    canvas.getContext('2d')?.fillRect(500, 500, 1000, 1000);
    return canvas.toDataURL('image/png');
  });
  const picture = Buffer.from(address.split(',')[1] ?? '', 'base64');
  return Buffer.concat([picture, Buffer.alloc(bytes - picture.length, 7)]);
}

type Server = Awaited<ReturnType<typeof startServer>>;

interface TestFixtures {
  /** The services' side: what the app sent, the clock, the next answers, the other people. */
  world: TestWorld;
  /** The app starts with this member signed in. Call it before the page is opened. */
  signIn: (email: string, into?: BrowserContext) => Promise<void>;
}

/** The static web build, served by a back end of the worker's own: workers never see each other's data. */
export const test = base.extend<TestFixtures, { server: Server }>({
  /** Each window lacks what phones and older browsers lack, also those that a test opens for another person. */
  browser: [
    async ({ browser }, use) => {
      const newContext = browser.newContext.bind(browser);
      browser.newContext = async (options) => {
        const context = await newContext(options);
        for (const limits of ['phoneLimits.js', 'browserLimits.js'])
          await context.addInitScript({ path: path.join(__dirname, '../scripts', limits) });
        return context;
      };
      await use(browser);
    },
    { scope: 'worker' },
  ],
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from the pattern.
    async ({}, use) => {
      const server = await startServer({ webFolder: path.join(__dirname, '../dist/web') });
      await use(server);
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ server }, use) => use(server.address),
  world: [
    async ({ server }, use) => {
      server.world.reset('default');
      await use(server.world);
    },
    { auto: true },
  ],
  signIn: async ({ context, server, world }, use) =>
    use(async (email, into = context) => {
      const { token, user } = loginResult(world, world.member(email), 'MY');
      const localStorage = Object.entries({ tokenObj: token, userObj: user }).map(([name, value]) => ({
        name,
        value: JSON.stringify(value),
      }));
      await into.setStorageState({ cookies: [], origins: [{ origin: server.address, localStorage }] });
    }),
});

export { expect };

/** A text must be the whole name, whatever its capitals. */
type Name = string | RegExp;

const wholeName = (name: Name) =>
  typeof name === 'string' ? new RegExp(`^${name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}$`, 'i') : name;

/** Screens below the visible one are still in the page, so the last match is the one that people see. */
export const button = (page: Page, name: Name) => page.getByRole('button', { name: wholeName(name) }).last();
export const heading = (page: Page, name: Name) =>
  page.getByRole('heading', { name: wholeName(name) }).last();
export const field = (page: Page, label: Name) => page.getByLabel(wholeName(label)).last();

/** A text may be a part of the name, which can hold a number: "Bookings 2". */
export const tab = (page: Page, name: Name) => page.getByRole('tab', { name });
export const openTab = (page: Page, name: Name) => pressOn(page, tab(page, name));
export const isOnTab = (page: Page, name: Name, wait?: { timeout: number }) =>
  expect(tab(page, name)).toHaveAttribute('aria-selected', 'true', wait);

export async function logIn(page: Page, email: string, password = 'Korvi123!') {
  await field(page, 'Email').fill(email);
  await field(page, 'Password').fill(password);
  await press(page, 'login');
}

/** Milliseconds after a change, and points around the last press, in which the app ignores another one. */
const DOUBLE_TAP = 500;
const NEAR = 40;
const lastPress = new WeakMap<Page, { x: number; y: number }>();

/** Like a person's finger, never twice at the same point. Only where a button is too narrow for that it waits. */
export async function pressOn(page: Page, target: Locator, clickCount = 1) {
  // Waits until the button has come to rest.
  await target.hover();
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const last = lastPress.get(page) ?? { x: Number.NEGATIVE_INFINITY, y: 0 };
  const isLeft = last.x > x + width / 2;
  const position = { x: width * (isLeft ? 0.25 : 0.75), y: height / 2 };
  const point = { x: x + position.x, y: y + position.y };
  if (Math.hypot(point.x - last.x, point.y - last.y) <= NEAR) await page.waitForTimeout(DOUBLE_TAP);
  await target.click({ clickCount, position });
  lastPress.set(page, point);
}

export const press = (page: Page, name: Name, clickCount = 1) =>
  pressOn(page, button(page, name), clickCount);

type Link = Record<string, string>;

export const startWithLink = (page: Page, link: Link) => page.goto(`/?${new URLSearchParams(link)}`);

/** A link that reaches the app while it is open. */
export const followLink = (page: Page, params: Link) =>
  page.evaluate((link) => {
    (globalThis as { __fire?: (event: string, data: object) => void }).__fire?.('link', { params: link });
  }, params);

/** The member switches to another app and back. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
    Reflect.deleteProperty(document, 'visibilityState');
  });

/** The trip whose guest waits beside the car until the host has agreed to the inspection. */
export function waitingTrip(world: TestWorld) {
  const trip = bookings(world).find(({ status }) => status === 'waiting_for_inspection');
  if (!trip) throw new Error('The scenario has no inspection that waits');
  return trip;
}

/** The one-time link that a partner's site, or a mail, leads to. */
export function linkFor(world: TestWorld, email: string) {
  sendLink(world, 'magic-link', world.member(email));
  const { token = '', uid = '' } = world.lastMessage(email) ?? {};
  return { page: 'dodi', token, uid };
}

/** For guests who pay by transfer for the first time: refunds need a bank account. */
export async function chooseMandiri(page: Page) {
  await press(page, /Add payout account/);
  await field(page, 'Account number').fill('0012345678');
  await press(page, 'ADD ACCOUNT');
  await press(page, 'YES');
  await page.getByRole('radio', { name: 'Mandiri' }).click();
}

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** A tiny picture. */
export const photo = () => Buffer.from(PIXEL, 'base64');

/** Requests to this address are carried out, but their answers never reach the app. */
export function loseAnswers(page: Page, address: string | RegExp, times = Number.POSITIVE_INFINITY) {
  let left = times;
  // Counted here, as `page.unroute` can hold up the next request.
  return page.route(address, async (route) => {
    if (left <= 0) return route.continue();
    left -= 1;
    await route.fetch();
    await route.abort();
  });
}

/** From now on the page's camera sees this picture. */
export const showToCamera = (page: Page, picture: Buffer) =>
  page.evaluate(
    async (address) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: 720, height: 1280 });
      const context = canvas.getContext('2d');
      const height = (canvas.width * image.height) / image.width;
      // A stream carries a picture only when something is drawn.
      setInterval(
        () => context?.drawImage(image, 0, (canvas.height - height) / 2, canvas.width, height),
        100,
      );
      navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
    },
    `data:image/png;base64,${picture.toString('base64')}`,
  );

/** Null closes the camera without a photo. */
export async function takePhoto(page: Page, buffer: Buffer | null = photo()) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'LAUNCH CAMERA');
  await (await chooser).setFiles(buffer ? { name: 'IMG_1.png', mimeType: 'image/png', buffer } : []);
}

/** Adds a photo to the section at that place of the page, from the gallery. -1 is the last section. */
export async function addPhoto(page: Page, section: number) {
  const adders = page.getByRole('button', { name: 'Add photo' });
  await adders.nth(section).waitFor();
  const added = page.getByRole('button', { name: /^Photo \d+$/ });
  const [count, before] = [await adders.count(), await added.count()];
  const chooser = page.waitForEvent('filechooser');
  await pressOn(page, adders.nth(section));
  await press(page, 'Choose from Gallery');
  await (await chooser).setFiles({ name: 'IMG_1.png', mimeType: 'image/png', buffer: photo() });
  await expect(added).toHaveCount(before + 1);
  // A spinner takes the place of the "+" until the photo has arrived.
  await expect(adders).toHaveCount(count);
}
