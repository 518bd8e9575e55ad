import { storage } from 'App/platform/storage';
import { startLocale, storePreferredLanguage } from './preferredLanguage';

test.each([
  [['id-ID', 'en-GB'], null, 'id'],
  [['ms-MY'], null, 'ms'],
  [['in-ID'], null, 'id'],
  [['fr-FR'], null, 'en'],
  [['fr-FR', 'ms-MY'], null, 'ms'],
  [['id-ID'], 'ms', 'ms'],
  [['id-ID'], 'damaged', 'id'],
])('a device that speaks %j, with %s chosen before, starts in %s', async (languages, chosen, expected) => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(languages);
  await storage.remove('preferredLang');
  if (chosen === 'damaged') await storage.set('preferredLang', '{');
  else if (chosen) await storePreferredLanguage({ name: 'Bahasa Malaysia', languageTag: chosen });
  expect(await startLocale()).toBe(expected);
});
