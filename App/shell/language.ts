import { ENGLISH, LANGUAGE_OPTIONS, readPreferredLanguage } from 'App/context/preferredLanguage';
import { bestLanguage } from 'App/platform/locale';

const offered = LANGUAGE_OPTIONS.map(({ languageTag }) => languageTag);

/** The language to start in: the one that was chosen in the app, else the device's best match. */
export async function startLocale(): Promise<string> {
  const chosen = await readPreferredLanguage();
  return chosen?.languageTag ?? bestLanguage(offered) ?? ENGLISH.languageTag;
}
