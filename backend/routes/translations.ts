import { shipped } from 'App/base/translations/shipped';
import { open, type Route } from '../server/route';
import { stateOf } from '../server/state';

/** What the translation service offers: the app's own tables until a test publishes newer ones. */
export const translations = stateOf(() => {
  const { latestVersion, translatable } = shipped;
  const tables: Record<string, Record<string, string>> = structuredClone(translatable);
  return { latestVersion, translatable: tables };
});

export const translationRoutes: Route[] = [
  open('GET', '/translations/app', ({ world, origin }) => {
    const { latestVersion } = translations(world);
    return { latestVersion, url: `${origin}/translations/tables/${latestVersion}.json` };
  }),
  open('GET', '/translations/tables/:name', ({ world }) => translations(world)),
];
