import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { World } from 'backend/base/world';
import { findByEmail } from 'backend/person/members';
import { signIns, type Token } from 'backend/person/signIns';
import type { FastifyInstance } from 'fastify';

type KeptToken = Omit<Token, 'member'> & { email: string };

const toText = (world: World) =>
  JSON.stringify(
    signIns(world).tokens.map(({ member, ...token }): KeptToken => ({ ...token, email: member.user.email })),
  );

function readFrom(file: string): KeptToken[] {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    // There is no file at the first start, and half a file when the last run was killed while writing.
    return [];
  }
}

/**
 * With each start, and so with each edit of the back end, all records are made anew. The tokens are read back from a
 * file, so that nobody has to sign in again. Tokens of members who no longer exist are dropped.
 */
export function keepSignIns(app: FastifyInstance, world: World, file: string): void {
  for (const { email, ...token } of readFrom(file)) {
    const member = findByEmail(world, email);
    if (member && new Date(token.expiresIn) > world.clock.now())
      signIns(world).tokens.push({ ...token, member });
  }
  let kept = toText(world);
  app.addHook('onResponse', async () => {
    const now = toText(world);
    if (now === kept) return;
    kept = now;
    mkdirSync(path.dirname(file), { recursive: true });
    writeFileSync(file, now);
  });
}
