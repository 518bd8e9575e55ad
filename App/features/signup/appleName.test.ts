/*
 * Checks that a kept name can be read back by its owner alone.
 */
import { storage } from 'App/platform/storage';
import { forgetAppleName, keepAppleName, readAppleName } from './appleName';

const ana = { givenName: 'Ana', familyName: null };

it('gives the name to the same person only, until it is forgotten', async () => {
  await keepAppleName('user-1', ana);
  expect(await readAppleName('user-2')).toBeNull();
  expect(await readAppleName('user-1')).toEqual(ana);
  await forgetAppleName();
  expect(await readAppleName('user-1')).toBeNull();
});

it('takes a damaged record for none', async () => {
  // The key must equal `KEY` in appleName.ts: under another one the reader would find nothing and
  // the test would pass without a damaged record.
  await storage.set('fullName', '{');
  expect(await readAppleName('user-1')).toBeNull();
});
