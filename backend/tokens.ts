/*
 * Issues sign-in tokens and finds the member behind one. The shared state is the list
 * world.tokens: giveToken appends to it, memberOf searches it and endSignIns replaces it.
 * loginResult issues a token through giveToken and shapes it into the answer of a login.
 */
import type { CountryCode, LoginResult } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { type Member, userRecord } from './member';
import { DAY } from './server/clock';
import type { World } from './server/world';

export interface Token {
  accessToken: string;
  /** Empty once it was used. */
  refreshToken: string;
  expiresIn: string;
  member: Member;
}

export function giveToken(world: World, member: Member): Token {
  const token = {
    accessToken: randomUUID(),
    refreshToken: randomUUID(),
    expiresIn: world.clock.in(world.tokenDays * DAY),
    member,
  };
  world.tokens.push(token);
  return token;
}

export function memberOf(world: World, accessToken: string): Member | undefined {
  const token = world.tokens.find((known) => known.accessToken === accessToken);
  // An expired token stays in the list and is merely ignored here. At the exact instant of its
  // expiry it no longer counts.
  return token && new Date(token.expiresIn) > world.clock.now() ? token.member : undefined;
}

/** Every phone and browser has to sign in again. */
export function endSignIns(world: World, member: Member): void {
  // Compares by object identity, so a copy of the member would match no token.
  world.tokens = world.tokens.filter((token) => token.member !== member);
}

export function loginResult(world: World, member: Member, country: CountryCode): LoginResult {
  const { accessToken, refreshToken, expiresIn } = giveToken(world, member);
  return {
    token: { accessToken, refreshToken, expiresIn },
    user: userRecord(member, country),
    location: { country },
  };
}
