import { addMember } from '../member';
import type { World } from '../server/world';
import { seedDefault } from './default';

/** One fresh member and nothing to book. */
function seedEmpty(world: World): void {
  addMember(world, {
    user: { email: 'baru@korvi.test', firstName: 'Nur', lastName: 'Iman', country: 'MY' },
    consents: [],
  });
}

/** A named seed fills a world that was just emptied. */
export const scenarios = {
  default: seedDefault,
  empty: seedEmpty,
} satisfies Record<string, (world: World) => void>;

export type ScenarioName = keyof typeof scenarios;
