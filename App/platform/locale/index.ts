/*
 * Answers for language, country and time zone from the browser.
 */
import { bestMatch } from './match';
import type { LocalePort } from './types';

const preferred = () => [...navigator.languages];

const port: LocalePort = {
  preferredLocales: preferred,
  bestLanguage: (supported) => bestMatch(preferred(), supported),
  // Needs two capitals after a hyphen: "en-MY" gives "MY", "zh-Hant-TW" gives "TW", and "en" gives
  // null.
  localeCountry: () => /-([A-Z]{2})\b/.exec(preferred()[0] ?? '')?.[1] ?? null,
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  setPageLanguage: (tag) => {
    document.documentElement.lang = tag;
  },
};

export const { preferredLocales, bestLanguage, localeCountry, timeZone, setPageLanguage } = port;
