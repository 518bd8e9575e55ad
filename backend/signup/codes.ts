import { randomInt, randomUUID } from 'node:crypto';
import { MINUTE } from 'backend/base/clock';
import { refuse } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';

interface Code {
  hash: string;
  code: string;
  phone: string;
  expires: string;
}

const LIFETIME = 5 * MINUTE;

/** The newest code of each phone number. Older ones are refused. */
const codes = stateOf(() => new Map<string, Code>());

const plainPhone = (phone: string) => phone.replace(/[\s-]/g, '');

/** Sends a code to the phone, and returns the hash with which the app sends the code back. */
export function sendCode(world: World, phone: string): string {
  const to = plainPhone(phone);
  const last = codes(world).get(to)?.code;
  let code = last;
  while (code === last) code = String(randomInt(1000, 10_000));
  const hash = randomUUID();
  codes(world).set(to, { hash, code: String(code), phone: to, expires: world.clock.in(LIFETIME) });
  world.outbox.push({ to, kind: 'code', code });
  return hash;
}

export function checkCode(world: World, hash: unknown, typed: unknown): Code {
  const code = [...codes(world).values()].find((known) => known.hash === hash);
  if (!code || code.code !== String(typed))
    throw refuse(422, 'The code is incorrect', { errors: ['invalid_otp'] });
  if (new Date(code.expires) < world.clock.now()) {
    throw refuse(422, 'The code has expired', { errors: ['otp_expired'] });
  }
  return code;
}

/** As `checkCode`, and the code must have been sent to this phone. It can't be used again. */
export function takeCode(world: World, hash: unknown, typed: unknown, phone: string): void {
  const code = checkCode(world, hash, typed);
  if (code.phone !== plainPhone(phone)) throw refuse(422, 'The code belongs to another phone number');
  codes(world).delete(code.phone);
}
