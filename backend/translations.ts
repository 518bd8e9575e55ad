import { shipped } from 'App/base/translations/shipped';
import { stateOf } from './server/state';

interface Translations {
  latestVersion: number;
  translatable: Record<string, Record<string, string>>;
}

/** What the translation service offers: the app's own tables until a test publishes newer ones. */
export const translations = stateOf((): Translations => {
  const { latestVersion, translatable } = shipped;
  return { latestVersion, translatable: structuredClone(translatable) };
});
