import { carCard } from './carCard';
import { common } from './common';
import { controls } from './controls';
import { guest } from './guest';

/** What visitors read before they open a second page, and what shared controls say: all that the first page waits for. */
export const first = {
  ...carCard,
  ...common,
  ...controls,
  ...guest,
};
