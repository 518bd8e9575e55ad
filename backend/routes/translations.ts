import { open, type Route } from '../server/route';
import { translations } from '../translations';

export const translationRoutes: Route[] = [
  open('GET', '/translations/app', ({ world, origin }) => {
    const { latestVersion } = translations(world);
    return { latestVersion, url: `${origin}/translations/tables/${latestVersion}.json` };
  }),
  open('GET', '/translations/tables/:name', ({ world }) => translations(world)),
];
