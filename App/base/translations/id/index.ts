import type { en } from 'App/base/translations/en';
import type { Indonesian } from 'App/base/translations/wording';
import { first } from './first';
import { more } from './more';

export const id = { ...first, ...more } satisfies Indonesian<typeof en>;
