import { en } from './en';
import { id } from './id';
import { ms } from './ms';
import { SHIPPED_VERSION } from './shippedTables';

/** All texts that come with the app, as the translation service would answer with them. For the local back end. */
export const shipped = {
  id: 1,
  appId: '1',
  type: 'app',
  name: 'KORVI App',
  description: 'Translation file of the KORVI app',
  bucket: 'translations',
  key: 'app/1640995200000-translations.json',
  latestVersion: SHIPPED_VERSION,
  minAppVersion: '3.2.9',
  createdAt: '2022-01-01T00:00:00.000Z',
  updatedAt: '2022-01-01T00:00:00.000Z',
  url: '',
  translatable: { en, id, ms },
};
