/** @jest-environment node */

import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { loginResult, signIns } from 'backend/person/signIns';
import { startServer } from './server';
import { bearer, CLIENT, LOGIN } from './testing';

/**
 * The runs share this file, so each one starts with what the last one left. The folder `kept` does
 * not exist yet: the first save has to make it.
 */
const file = path.join(mkdtempSync(path.join(tmpdir(), 'korvi-')), 'kept', 'sign-ins.json');

/** What happens between one start of the back end and its end. */
async function run<T>(work: (server: Awaited<ReturnType<typeof startServer>>) => Promise<T>): Promise<T> {
  const server = await startServer({ signIns: file });
  return work(server).finally(server.close);
}

const userOf = (address: string, token: string) =>
  fetch(`${address}/core/v1/user`, { headers: bearer(token) });

const renew = (address: string, refreshToken: string) =>
  fetch(`${address}/core/v1/auth/refresh-token`, {
    method: 'POST',
    body: JSON.stringify({ ...CLIENT, email: LOGIN.email, refreshToken }),
  });

test('who is signed in stays so over a restart, and a refresh token still works once', async () => {
  const first = await run(async ({ address, world }) => {
    const { token } = loginResult(world, world.member(LOGIN.email), 'MY');
    // `loginResult` is called without a request, and the file is written only after a response.
    // This request is what gets the new token saved.
    await userOf(address, token.accessToken);
    return token;
  });
  await run(async ({ address }) => {
    expect((await userOf(address, first.accessToken)).status).toBe(200);
    expect((await renew(address, first.refreshToken)).status).toBe(200);
  });
  await run(async ({ address, world }) => {
    // The run before used up this refresh token, and that has to outlast the restart too.
    expect((await renew(address, first.refreshToken)).status).toBe(401);
    world.reset();
    // This refused request also has its response, after which the emptied list is saved for the
    // next start.
    expect((await userOf(address, first.accessToken)).status).toBe(401);
  });
  await run(async ({ world }) => expect(signIns(world).tokens).toEqual([]));
});

test('a file that was cut off does not keep the back end from starting', async () => {
  // Needs the test above to have run, since `writeFileSync` does not make the folder.
  writeFileSync(file, '[{"accessToken":');
  await run(async ({ world }) => expect(signIns(world).tokens).toEqual([]));
});
