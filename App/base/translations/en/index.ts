import { first } from './first';
import { more } from './more';

export const en = { ...first, ...more };

export type TextKey = keyof typeof en;
