import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { FastifyInstance } from 'fastify';
import { findByEmail } from './member';
import type { World } from './server/world';
import type { Token } from './tokens';

type KeptToken = Omit<Token, 'member'> & { email: string };

const toText = ({ tokens }: World) =>
  JSON.stringify(tokens.map(({ member, ...token }): KeptToken => ({ ...token, email: member.user.email })));

function readFrom(file: string): KeptToken[] {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    // The first start, or a file that was cut off.
    return [];
  }
}

/**
 * The world begins anew with each start, and with each edit of the back end. Whoever is signed in stays so: the tokens
 * lie in a file. Those of members who are not there any more are left out.
 */
export function keepSignIns(app: FastifyInstance, world: World, file: string): void {
  for (const { email, ...token } of readFrom(file)) {
    const member = findByEmail(world, email);
    if (member && new Date(token.expiresIn) > world.clock.now()) world.tokens.push({ ...token, member });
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
