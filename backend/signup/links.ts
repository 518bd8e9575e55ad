import { randomUUID } from 'node:crypto';
import { DAY, HOUR } from 'backend/base/clock';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';

type LinkKind = 'reset-link' | 'magic-link';

const LIFETIMES: Record<LinkKind, number> = { 'reset-link': HOUR, 'magic-link': 7 * DAY };

const openLinks = stateOf(() => new Map<string, { kind: LinkKind; member: Member; expires: string }>());

/** Mails a one-time link. Its `token` and `uid` can be read in the outbox. */
export function sendLink(world: World, kind: LinkKind, member: Member): void {
  const token = randomUUID();
  openLinks(world).set(token, { kind, member, expires: world.clock.in(LIFETIMES[kind]) });
  world.outbox.push({ to: member.user.email, kind, token, uid: member.user.uuid });
}

/** The member to whom the link was sent; undefined when it has expired or was opened before. */
export function openLink(world: World, kind: LinkKind, token: unknown, uid: unknown): Member | undefined {
  const links = openLinks(world);
  const link = links.get(String(token));
  if (link?.kind !== kind || link.member.user.uuid !== uid) return undefined;
  links.delete(String(token));
  return new Date(link.expires) > world.clock.now() ? link.member : undefined;
}
