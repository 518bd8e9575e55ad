import { randomUUID } from 'node:crypto';
import type { Member } from '../member';
import { DAY, HOUR } from './clock';
import { stateOf } from './state';
import type { World } from './world';

type LinkKind = 'reset-link' | 'magic-link';

const LIFETIMES: Record<LinkKind, number> = { 'reset-link': HOUR, 'magic-link': 7 * DAY };

const openLinks = stateOf(() => new Map<string, { kind: LinkKind; member: Member; expires: string }>());

/** The link's `token` and `uid` are in the outbox, under the member's e-mail address. */
export function sendLink(world: World, kind: LinkKind, member: Member): void {
  const token = randomUUID();
  openLinks(world).set(token, { kind, member, expires: world.clock.in(LIFETIMES[kind]) });
  world.outbox.push({ to: member.user.email, kind, token, uid: member.user.uuid });
}

/** Whose link it is. A link opens once: the second time it answers nobody. */
export function openLink(world: World, kind: LinkKind, token: unknown, uid: unknown): Member | undefined {
  const links = openLinks(world);
  const link = links.get(String(token));
  if (link?.kind !== kind || link.member.user.uuid !== uid) return undefined;
  links.delete(String(token));
  return new Date(link.expires) > world.clock.now() ? link.member : undefined;
}
