/*
 * Runs passwords through `passwordRule` as a formik form would and compares the message for the
 * field. An underscore is a word character to `\W`, so "Abcdefg_1" still lacks a symbol, whereas a
 * blank within the password counts as one.
 */
import { t } from 'App/base/translations/Translator';
import { validateYupSchema, yupToFormErrors } from 'formik';
import { object } from 'yup';
import { passwordRule } from './passwordRule';

/** Without shipped texts, messages are their keys. */
test.each([
  ['', 'password_required'],
  ['   ', 'password_required'],
  ['abc', 'password_too_short'],
  ['!!!!!!!!', 'password_no_number'],
  ['ABCDEFG1', 'password_no_lowercase'],
  ['abcdefg1', 'password_no_uppercase'],
  ['Abcdefg1', 'password_no_symbol'],
  ['Abcdefg_1', 'password_no_symbol'],
  [' Abcdefg1 ', 'password_no_symbol'],
  ['Abcdef1!', undefined],
  ['Abcdé fg1', undefined],
])('the password "%s" gives "%s"', async (password, message) => {
  const check = validateYupSchema({ password }, object({ password: passwordRule(t) }));
  // A valid password resolves to an empty object; a rejection is turned into formik's messages by
  // field.
  expect(await check.then(() => ({}), yupToFormErrors)).toEqual(message ? { password: message } : {});
});
