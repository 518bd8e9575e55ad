import { keepShipped, replaceTables, type Tables, tablesInUse } from './catalogue';

/**
 * Raise it only together with the translation service: it announces newer tables by a higher number.
 */
export const SHIPPED_VERSION = 69;

const languages = {
  en: () => import('./en').then(({ en }) => en),
  id: () => import('./id').then(({ id }) => id),
  ms: () => import('./ms').then(({ ms }) => ms),
};

const isShipped = (locale: string): locale is keyof typeof languages => Object.hasOwn(languages, locale);

async function load(locales: readonly string[]): Promise<Tables> {
  const tables = locales
    .filter(isShipped)
    .map(async (locale) => [locale, await languages[locale]()] as const);
  return Object.fromEntries(await Promise.all(tables));
}

const none: Tables = { en: {}, id: {}, ms: {} };

/** What the first screen needs: this language, and English for what it lacks. The others can be chosen already. */
export const firstTables = async (locale: string): Promise<Tables> => ({
  ...none,
  ...(await load(['en', locale])),
});

/** Adds the languages that the first screen did not wait for. Newer tables that have come meanwhile stay. */
export async function addOtherTables(first: Tables): Promise<void> {
  const all = await load(Object.keys(languages));
  keepShipped(all);
  if (tablesInUse() === first) replaceTables(all);
}
