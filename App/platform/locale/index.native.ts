/*
 * Answers for language, country and time zone from the phone's settings.
 */
import { getCalendars, getLocales } from 'expo-localization';
import { bestMatch } from './match';
import type { LocalePort } from './types';

const preferred = () => getLocales().map((locale) => locale.languageTag);

const port: LocalePort = {
  preferredLocales: preferred,
  bestLanguage: (supported) => bestMatch(preferred(), supported),
  // Only the most preferred locale counts: if it has no region, the answer is null, even when a
  // later one has.
  localeCountry: () => getLocales()[0]?.regionCode ?? null,
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
  setPageLanguage: () => undefined,
};

export const { preferredLocales, bestLanguage, localeCountry, timeZone, setPageLanguage } = port;
