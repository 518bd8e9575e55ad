import { addShippedTexts, type Table, type Tables } from './catalogue';

/** Raise it only together with the translation service's own number: a higher one there makes the app download its texts. */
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

async function loadTables(part: typeof first, locales: readonly string[]): Promise<Tables> {
  const tables = locales.filter(isShipped).map(async (locale) => [locale, await part[locale]()] as const);
  return Object.fromEntries(await Promise.all(tables));
}

const noTexts: Tables = { en: {}, id: {}, ms: {} };
let localesInUse: readonly string[] = ['en'];

/**
 * The texts that the first screen needs, in this language, and in English for those that it lacks. All other languages are
 * there as well, still empty, so that they can be chosen already.
 */
export async function firstTables(locale: string): Promise<Tables> {
  localesInUse = ['en', locale];
  return { ...noTexts, ...(await loadTables(first, localesInUse)) };
}

let adding: Promise<void> | undefined;

/** Adds the texts of all other screens, once. Screens wait for this before they are first drawn. */
export function addOtherScreens(): Promise<void> {
  adding ??= loadTables(more, localesInUse)
    .then(addShippedTexts)
    .catch((error) => {
      adding = undefined;
      throw error;
    });
  return adding;
}

/** Adds all languages but the one in use. */
export async function addOtherLanguages(): Promise<void> {
  const all = Object.keys(first);
  const parts = await Promise.all([loadTables(first, all), loadTables(more, all)]);
  for (const tables of parts) addShippedTexts(tables);
}
