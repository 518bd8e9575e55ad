export type Table = Readonly<Record<string, string>>;
export type Tables = Readonly<Record<string, Table>>;
export type Values = Readonly<Record<string, string | number | null | undefined>>;

const FALLBACK_LOCALE = 'en';

/** Downloaded tables may be older than the app and lack its newest keys. */
let shipped: Tables = {};
let tables = shipped;

export const tablesInUse = () => tables;
export const shippedTexts = () => shipped;

const listeners = new Set<() => void>();

/** Hears of each change of the tables in use. */
export function onTables(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function replaceTables(next: Tables): void {
  tables = next;
  for (const listener of listeners) listener();
}

/** Adds texts that came with the app. Newer tables that were downloaded meanwhile stay in use. */
export function ship(more: Tables): void {
  const before = shipped;
  const added = Object.entries(more).map(([locale, table]) => [locale, { ...before[locale], ...table }]);
  shipped = { ...before, ...Object.fromEntries(added) };
  if (tables === before) replaceTables(shipped);
}

const findIn = (source: Tables, locale: string, key: string) => {
  const table = source[locale];
  return table && Object.hasOwn(table, key) ? table[key] : undefined;
};

const find = (locale: string, key: string) =>
  findIn(tables, locale, key) ??
  findIn(tables, FALLBACK_LOCALE, key) ??
  findIn(shipped, locale, key) ??
  findIn(shipped, FALLBACK_LOCALE, key);

const fill = (text: string, values: Values) =>
  text.replace(/%\{(\w+)\}/g, (_, name: string) => {
    // Downloaded texts may name what every record has, such as "constructor".
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    return String(value ?? '');
  });

/**
 * The text of this locale, else the English one, else the caller's, else the key itself. What no table has and
 * comes without values is a finished text: "%{…}" in it was typed by somebody.
 */
export function lookup(key: string, locale: string, values?: Values, fallback?: string): string {
  const text = key === '' ? undefined : find(locale, key);
  if (text === undefined && !values) return fallback ?? key;
  return fill(text ?? fallback ?? key, values ?? {});
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isTable = (value: unknown): value is Table =>
  isRecord(value) && Object.values(value).every((text) => typeof text === 'string');

/** Takes a downloaded file's tables only when they are locale → key → text, with English texts among them. */
export function readTables(file: unknown): Tables | null {
  const found = isRecord(file) ? file.translatable : null;
  if (!isRecord(found) || !Object.values(found).every(isTable)) return null;
  const english = found[FALLBACK_LOCALE];
  return isTable(english) && Object.keys(english).length > 0 ? (found as Tables) : null;
}
