import { carDetails } from './carDetails';
import { common } from './common';
import { controls } from './controls';
import { guest } from './guest';
import { home } from './home';
import { login } from './login';
import { search } from './search';
import { statusTags } from './statusTags';

/** What home, search and log-in say: it comes with the first page. */
export const first = {
  ...carDetails,
  ...common,
  ...controls,
  ...guest,
  ...home,
  ...login,
  ...search,
  ...statusTags,
};
