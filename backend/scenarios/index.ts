import type { World } from '../server/world';
import { seedDefault } from './default';
import { seedEmpty } from './empty';

/** A named seed fills a world that was just emptied. */
export const scenarios = {
  default: seedDefault,
  empty: seedEmpty,
} satisfies Record<string, (world: World) => void>;

export type ScenarioName = keyof typeof scenarios;
