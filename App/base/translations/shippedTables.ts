import { ship, type Table, type Tables } from './catalogue';

/**
 * Raise it only together with the translation service: it announces newer tables by a higher number.
 */
export const SHIPPED_VERSION = 69;

const first = {
  en: () => import('./en/first').then((texts): Table => texts.first),
  id: () => import('./id/first').then((texts): Table => texts.first),
  ms: () => import('./ms/first').then((texts): Table => texts.first),
};

const more: typeof first = {
  en: () => import('./en/more').then((texts): Table => texts.more),
  id: () => import('./id/more').then((texts): Table => texts.more),
  ms: () => import('./ms/more').then((texts): Table => texts.more),
};

const isShipped = (locale: string): locale is keyof typeof first => Object.hasOwn(first, locale);

async function load(part: typeof first, locales: readonly string[]): Promise<Tables> {
  const tables = locales.filter(isShipped).map(async (locale) => [locale, await part[locale]()] as const);
  return Object.fromEntries(await Promise.all(tables));
}

const none: Tables = { en: {}, id: {}, ms: {} };
let wanted: readonly string[] = ['en'];

/** What the first screen needs: this language, and English for what it lacks. The others can be chosen already. */
export async function firstTables(locale: string): Promise<Tables> {
  wanted = ['en', locale];
  return { ...none, ...(await load(first, wanted)) };
}

let adding: Promise<void> | undefined;

/** Adds what all other screens say. They wait for it; asked for again, it is there already. */
export function addOtherScreens(): Promise<void> {
  adding ??= load(more, wanted)
    .then(ship)
    .catch((error) => {
      adding = undefined;
      throw error;
    });
  return adding;
}

/** Adds the languages that the first screen did not wait for. */
export async function addOtherLanguages(): Promise<void> {
  const all = Object.keys(first);
  for (const part of await Promise.all([load(first, all), load(more, all)])) ship(part);
}
