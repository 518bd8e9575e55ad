import { addMember } from '../member';
import type { World } from '../server/world';

/** One fresh member and nothing to book. */
export function seedEmpty(world: World): void {
  addMember(world, {
    user: { email: 'baru@korvi.test', firstName: 'Nur', lastName: 'Iman', country: 'MY' },
    consents: [],
  });
}
