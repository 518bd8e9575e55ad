/*
 * Renders the picker over a mocked translation module and follows two choices, one that is stored
 * and one whose storing fails. The mock keeps the locale in a variable of this module, so the
 * button's text shows whether a choice has taken effect.
 */
import { useTransModule } from 'App/base/translations/TransModule';
import { storage } from 'App/platform/storage';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { LanguagePicker } from './LanguagePicker';
import { readPreferredLanguage } from './preferredLanguage';

jest.mock('App/base/translations/TransModule');
// The app of somebody who has chosen nothing yet, on a phone that speaks Indonesian.
let locale = 'id';
const setLocale = jest.fn((next: string) => {
  // The mocked hook reads this variable at render time, so the new tag appears when the picker
  // renders again, as it does when the sheet closes.
  locale = next;
  return true;
});
jest
  .mocked(useTransModule)
  .mockImplementation(() => ({ localeState: { locale }, setLocale, initTranslation: async () => {} }));

const choose = async (name: string) => {
  fireEvent.click(screen.getByRole('button'));
  await act(async () => fireEvent.click(screen.getByRole('radio', { name })));
};

test('a chosen language counts now and at the next start; if it can’t be stored, nothing changes', async () => {
  render(<LanguagePicker />);
  expect(screen.getByRole('button').textContent).toBe('id');
  await choose('Bahasa Malaysia');
  expect(await readPreferredLanguage()).toEqual({ name: 'Bahasa Malaysia', languageTag: 'ms' });
  expect(setLocale).toHaveBeenCalledWith('ms');
  expect(screen.getByRole('button').textContent).toBe('ms');

  // Only the next write fails.
  jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('full'));
  jest.spyOn(console, 'log').mockReturnValueOnce(undefined);
  await choose('English');
  // The one call is that of the earlier choice: a failed write must stop the switch before
  // `setLocale`.
  expect(setLocale).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button').textContent).toBe('ms');
  expect(screen.queryByRole('dialog')).toBeNull();
});
