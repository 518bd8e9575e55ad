import { t } from 'App/base/translations/Translator';
import { validateYupSchema, yupToFormErrors } from 'formik';
import type { Schema } from 'yup';
import { forgetPasswordSchema, resetRequest } from './forgetPasswordForm';
import { loginRequest, loginSchema } from './loginForm';
import { resetPasswordSchema } from './resetPasswordForm';
import { isSpent } from './spentLink';

/** Without shipped texts, messages are their keys. */
const errorsOf = (schema: Schema, values: object) =>
  validateYupSchema(values, schema).then(() => ({}), yupToFormErrors);

test.each([
  ['  ', '   ', { email: 'login_email_empty', password: 'login_password_empty' }],
  ['aina', 'x', { email: 'login_email_invalid' }],
  [' Aina@Korvi.test ', 'x', {}],
])('checks the login of "%s" with "%s"', async (email, password, errors) => {
  expect(await errorsOf(loginSchema(t), { email, password })).toEqual(errors);
});

test('logs in without the blanks around, in the letters as typed', () => {
  const request = loginRequest({ email: ' Aina@Korvi.test ', password: ' pass word ' }, null);
  expect(request).toEqual({ email: 'Aina@Korvi.test', password: 'pass word' });
});

test.each([
  [' a@b.my ', '', { email: 'a@b.my', phoneNumber: null, phoneCountryCode: null }],
  ['', 123456, { email: null, phoneNumber: '123456', phoneCountryCode: '+62' }],
  ['a@b.my', 123456, { email: 'a@b.my', phoneNumber: '123456', phoneCountryCode: '+62' }],
  [' ', '', null],
] as const)('asks for a reset with "%s" and "%s"', (email, phoneNumber, request) => {
  expect(resetRequest({ email, phoneNumber }, '+62')).toEqual(request);
});

test('refuses a malformed address, but no empty one', async () => {
  const schema = forgetPasswordSchema(t);
  expect(await errorsOf(schema, { email: 'a@', phoneNumber: '' })).toEqual({
    email: 'forgot_password_email_invalid',
  });
  expect(await errorsOf(schema, { email: '', phoneNumber: 1 })).toEqual({});
});

test.each([
  ['Drive2Day!', 'Drive2Day! ', {}],
  ['Drive2Day!', 'drive2Day!', { confirmPassword: 'reset_password_differs' }],
  ['Drive2Day', '', { password: 'password_no_symbol', confirmPassword: 'reset_password_confirm_required' }],
])('checks the new password "%s" repeated as "%s"', async (password, confirmPassword, errors) => {
  expect(await errorsOf(resetPasswordSchema(t), { password, confirmPassword })).toEqual(errors);
});

test.each([
  [['token_expired', 'other'], true],
  [['other', 'token_expired'], false],
  [undefined, false],
])('a refusal with %j means a spent link: %s', (errors, expected) => {
  expect(isSpent({ errors })).toBe(expected);
});
