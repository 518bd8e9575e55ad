import { onStoredElsewhere } from 'App/platform/otherTabs';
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

function read(text: string | null): LanguageOption | undefined {
  try {
    const stored: Partial<LanguageOption> | null = JSON.parse(text ?? 'null');
    return LANGUAGE_OPTIONS.find(({ languageTag }) => languageTag === stored?.languageTag);
  } catch {
    return undefined;
  }
}

/** The language that the person chose, if any; the next start uses it before the device's languages. */
export const readPreferredLanguage = async () => read(await storage.get(KEY));

/** Hears what is chosen in another tab. */
export const onLanguageChosenElsewhere = (listener: (locale: string) => void) =>
  onStoredElsewhere(({ key, value }) => {
    const option = key === KEY ? read(value) : undefined;
    if (option) listener(option.languageTag);
  });

export const storePreferredLanguage = (option: LanguageOption) => storage.set(KEY, JSON.stringify(option));
