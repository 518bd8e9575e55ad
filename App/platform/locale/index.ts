import { getCalendars, getLocales } from 'expo-localization';
import type { LocalePort } from './types';

/** Android still reports Indonesian by the tag that it had before 1989. */
const RENAMED: Record<string, string> = { in: 'id' };

function languageOf(tag: string): string {
  const language = tag.split(/[-_]/)[0]?.toLowerCase() ?? '';
  return RENAMED[language] ?? language;
}

const preferred = () => getLocales().map((locale) => locale.languageTag);

const port: LocalePort = {
  preferredLocales: preferred,
  bestLanguage: (supported) =>
    preferred()
      .map((tag) => supported.find((candidate) => languageOf(candidate) === languageOf(tag)))
      .find((match) => match !== undefined),
  localeCountry: () => getLocales()[0]?.regionCode ?? null,
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
  setPageLanguage: (tag) => {
    // Phones have no page.
    if (globalThis.document) document.documentElement.lang = tag;
  },
};

export const { preferredLocales, bestLanguage, localeCountry, timeZone, setPageLanguage } = port;
