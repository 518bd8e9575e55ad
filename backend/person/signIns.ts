import type { CountryCode, LoginResult } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { DAY } from 'backend/base/clock';
import { refuse } from 'backend/base/refusal';
import { type AnswerOf, type Call, type Handler, type Operation, open, type Route } from 'backend/base/route';
import { stateOf, type World } from 'backend/base/world';
import { type Member, userRecord } from './members';

export interface Token {
  accessToken: string;
  /** Empty once it was used. */
  refreshToken: string;
  expiresIn: string;
  member: Member;
}

/** Who is signed in, and how many days a new sign-in lasts. */
export const signIns = stateOf(() => ({ tokens: [] as Token[], days: 60 }));

/** As long as those of real services: phones have to store long texts in pieces. */
const longToken = () => Array.from({ length: 20 }, () => randomUUID()).join('-');

export function giveToken(world: World, member: Member): Token {
  const { tokens, days } = signIns(world);
  const token = {
    accessToken: longToken(),
    refreshToken: randomUUID(),
    expiresIn: world.clock.in(days * DAY),
    member,
  };
  tokens.push(token);
  return token;
}

export function memberOf(world: World, accessToken: string): Member | undefined {
  const token = signIns(world).tokens.find((known) => known.accessToken === accessToken);
  return token && new Date(token.expiresIn) > world.clock.now() ? token.member : undefined;
}

type Caller = Pick<Call, 'headers'>;

const accessTokenOf = ({ headers }: Caller) => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? '';

/** Signs the member out on every phone and in every browser, but for the one that calls. */
export function endSignIns(world: World, member: Member, caller?: Caller): void {
  const kept = signIns(world);
  const own = caller && accessTokenOf(caller);
  kept.tokens = kept.tokens.filter((token) => token.member !== member || token.accessToken === own);
}

export function loginResult(world: World, member: Member, country: CountryCode): LoginResult {
  const { accessToken, refreshToken, expiresIn } = giveToken(world, member);
  return {
    token: { accessToken, refreshToken, expiresIn },
    user: userRecord(member, country),
    location: { country },
  };
}

/** Who is signed in on the calling phone or browser. */
export function callerOf(call: Pick<Call, 'world' | 'headers'>): Member {
  const me = memberOf(call.world, accessTokenOf(call));
  if (!me) throw refuse(401, 'Sign in first');
  return me;
}

export type MemberCall = Call & { me: Member };

/** As `visitor`, but only signed-in members may call it. `me` is the member who calls. */
export const member = <Name extends Operation, Path extends string>(
  operation: Name,
  method: Route['method'],
  path: Path,
  handler: Handler<Path, AnswerOf<Name>, { me: Member }>,
): Route => ({
  operation,
  ...open(method, path, (call) => handler({ ...call, me: callerOf(call) })),
});
