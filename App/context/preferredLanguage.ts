import { bestLanguage } from 'App/platform/locale';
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

function parseOption(text: string | null): LanguageOption | undefined {
  try {
    const stored: Partial<LanguageOption> | null = JSON.parse(text ?? 'null');
    return LANGUAGE_OPTIONS.find(({ languageTag }) => languageTag === stored?.languageTag);
  } catch {
    return undefined;
  }
}

/** The language that the person chose in the app, if any. */
export const readPreferredLanguage = async () => parseOption(await storage.get(KEY));

const offered = LANGUAGE_OPTIONS.map(({ languageTag }) => languageTag);

/** The language to start in: the one that was chosen in the app, else the device's, if the app speaks it. */
export async function startLocale(): Promise<string> {
  const chosen = await readPreferredLanguage();
  return chosen?.languageTag ?? bestLanguage(offered) ?? ENGLISH.languageTag;
}

/** Calls the listener with what is chosen in another tab. */
export const onLanguageChosenElsewhere = (listener: (locale: string) => void) =>
  onStoredElsewhere(({ key, value }) => {
    const option = key === KEY ? parseOption(value) : undefined;
    if (option) listener(option.languageTag);
  });

export const storePreferredLanguage = (option: LanguageOption) => storage.set(KEY, JSON.stringify(option));
