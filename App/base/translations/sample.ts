import type { TextKey } from './en';

/** For the gallery and tests: lets a control that takes text keys show this text, as no table has it. */
export const sample = (text: string) => text as TextKey;
