import { en } from './en';
import { id } from './id';
import { ms } from './ms';
import { SHIPPED_VERSION } from './shippedTables';

/** The shipped tables in the form in which the translation service answers. The app itself loads them by language. */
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
