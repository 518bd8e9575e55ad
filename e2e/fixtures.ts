import path from 'node:path';
import { test as base } from '@playwright/test';
import { startServer } from '../backend/server/server';
import type { World } from '../backend/server/world';
import { loginResult } from '../backend/tokens';

type Server = Awaited<ReturnType<typeof startServer>>;

interface TestFixtures {
  /** The services' side: what the app sent, the clock, the next answers, the other people. */
  world: World;
  /** The app starts with this member signed in. Call it before the page is opened. */
  signIn: (email: string) => Promise<void>;
}

/** The static web build, served by a back end of the worker's own: workers never see each other's data. */
export const test = base.extend<TestFixtures, { server: Server }>({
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
    use(async (email) => {
      const { token, user } = loginResult(world, world.member(email), 'MY');
      const localStorage = Object.entries({ tokenObj: token, userObj: user }).map(([name, value]) => ({
        name,
        value: JSON.stringify(value),
      }));
      await context.setStorageState({ cookies: [], origins: [{ origin: server.address, localStorage }] });
    }),
});

export { expect } from '@playwright/test';
