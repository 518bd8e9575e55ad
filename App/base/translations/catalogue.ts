import { sharedValue } from 'App/base/sharedValue';

export type Table = Readonly<Record<string, string>>;
export type Tables = Readonly<Record<string, Table>>;
export type Values = Readonly<Record<string, string | number | null | undefined>>;

const FALLBACK_LOCALE = 'en';

/** The texts that came with the app. Downloaded tables may be older than the app and lack its newest keys. */
let shipped: Tables = {};
export const shippedTexts = () => shipped;

/** The texts that people see: those that came with the app, or newer ones that were downloaded. */
export const tablesInUse = sharedValue(shipped);

/** Adds texts that came with the app. Newer tables that were downloaded meanwhile stay in use. */
export function addShippedTexts(more: Tables): void {
  const before = shipped;
  const added = Object.entries(more).map(([locale, table]) => [locale, { ...before[locale], ...table }]);
  shipped = { ...before, ...Object.fromEntries(added) };
  if (tablesInUse.get() === before) tablesInUse.set(shipped);
}

const findInTables = (source: Tables, locale: string, key: string) => {
  const table = source[locale];
  return table && Object.hasOwn(table, key) ? table[key] : undefined;
};

const findText = (locale: string, key: string) =>
  findInTables(tablesInUse.get(), locale, key) ??
  findInTables(tablesInUse.get(), FALLBACK_LOCALE, key) ??
  findInTables(shipped, locale, key) ??
  findInTables(shipped, FALLBACK_LOCALE, key);

const fillIn = (text: string, values: Values) =>
  text.replace(/%\{(\w+)\}/g, (_, name: string) => {
    // Every record inherits members such as "constructor": a downloaded text that names one must not show it.
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    return String(value ?? '');
  });

/**
 * The text of this locale, else the English one, else the caller's `fallback`, else the key itself. A key that no table has
 * may be a finished text, such as a service's message. Without values it is left as it is, even with a "%{…}" in it.
 */
export function lookup(key: string, locale: string, values?: Values, fallback?: string): string {
  const text = key === '' ? undefined : findText(locale, key);
  if (text === undefined && !values) return fallback ?? key;
  return fillIn(text ?? fallback ?? key, values ?? {});
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isTable = (value: unknown): value is Table =>
  isRecord(value) && Object.values(value).every((text) => typeof text === 'string');

/** The tables of a downloaded file. Null unless they hold texts by locale and key, English ones among them. */
export function readTables(file: unknown): Tables | null {
  const found = isRecord(file) ? file.translatable : null;
  if (!isRecord(found) || !Object.values(found).every(isTable)) return null;
  const english = found[FALLBACK_LOCALE];
  return isTable(english) && Object.keys(english).length > 0 ? (found as Tables) : null;
}
