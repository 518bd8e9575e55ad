import type { en } from 'App/base/translations/en';
import type { Malay } from 'App/base/translations/wording';
import { first } from './first';
import { more } from './more';

export const ms = { ...first, ...more } satisfies Malay<typeof en>;
