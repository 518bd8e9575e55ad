/*
 * Keeps the chosen language in storage as JSON and, on reading, turns it back into one of the
 * options offered here.
 */
import { storage } from 'App/platform/storage';

export interface LanguageOption {
  name: string;
  languageTag: string;
}

export const ENGLISH: LanguageOption = { name: 'English', languageTag: 'en' };

export const LANGUAGE_OPTIONS: readonly LanguageOption[] = [
  ENGLISH,
  { name: 'Bahasa Indonesia', languageTag: 'id' },
  { name: 'Bahasa Malaysia', languageTag: 'ms' },
];

const KEY = 'preferredLang';

/** The language that the person chose, if any; the next start uses it before the device's languages. */
export async function readPreferredLanguage(): Promise<LanguageOption | undefined> {
  try {
    // With nothing stored, the text 'null' parses to null, which matches no option below.
    const stored: Partial<LanguageOption> | null = JSON.parse((await storage.get(KEY)) ?? 'null');
    // The tag alone decides: a stored tag that is not listed gives undefined.
    return LANGUAGE_OPTIONS.find(({ languageTag }) => languageTag === stored?.languageTag);
  } catch {
    return undefined;
  }
}

export const storePreferredLanguage = (option: LanguageOption) => storage.set(KEY, JSON.stringify(option));
