/*
 * Checks the forms for logging in, asking for a password reset and choosing a new password, along
 * with the test for a spent link. Validation goes through Formik's helpers, as errorsOf turns a
 * schema's rejection into one message per field and a pass into an empty object. The request
 * builders are called directly, without a screen or a network.
 */
import { t } from 'App/base/translations/Translator';
import { validateYupSchema, yupToFormErrors } from 'formik';
import type { Schema } from 'yup';
import { forgetPasswordSchema, resetPasswordSchema, resetRequest } from './passwordForms';
import { isSpentLink } from './spentLink';
import { loginRequest, loginSchema } from './useLogin';

/** Without shipped texts, messages are their keys. */
const errorsOf = (schema: Schema, values: object) =>
  validateYupSchema(values, schema).then(() => ({}), yupToFormErrors);

test.each([
  ['  ', '   ', { email: 'login_email_empty', password: 'login_password_empty' }],
  ['aina', 'x', { email: 'login_email_invalid' }],
  [' Aina@Korvi.test ', 'x', {}],
])('a log-in with the address "%s" and the password "%s" is checked', async (email, password, errors) => {
  expect(await errorsOf(loginSchema(t), { email, password })).toEqual(errors);
});

// Only the ends are trimmed: the blank inside ' pass word ' is part of the password and must
// survive.
test('a log-in sends the address without the blanks around, and its capitals as typed', () => {
  const request = loginRequest({ email: ' Aina@Korvi.test ', password: ' pass word ' }, null);
  expect(request).toEqual({ email: 'Aina@Korvi.test', password: 'pass word' });
});

// A blank address or number becomes null, and the dial code goes along only with a number. When
// both are blank the whole request is null, so there is nothing to send.
test.each([
  [' a@b.my ', '', { email: 'a@b.my', phoneNumber: null, phoneCountryCode: null }],
  ['', 123456, { email: null, phoneNumber: '123456', phoneCountryCode: '+62' }],
  ['a@b.my', 123456, { email: 'a@b.my', phoneNumber: '123456', phoneCountryCode: '+62' }],
  [' ', '', null],
] as const)(
  'a reset for the address "%s" and the number "%s" asks for the right account',
  (email, phoneNumber, request) => {
    expect(resetRequest({ email, phoneNumber }, '+62')).toEqual(request);
  },
);

test('a reset needs a well-formed address or none', async () => {
  const schema = forgetPasswordSchema(t);
  expect(await errorsOf(schema, { email: 'a@', phoneNumber: '' })).toEqual({
    email: 'forgot_password_email_invalid',
  });
  // Formik hands an empty string to the schema as undefined, which is why an address left empty is
  // not judged as a malformed one.
  expect(await errorsOf(schema, { email: '', phoneNumber: 1 })).toEqual({});
});

// The repeated password may end in a blank but must match in case. An empty one gives only the
// message that it is required, not also that it differs.
test.each([
  ['Drive2Day!', 'Drive2Day! ', {}],
  ['Drive2Day!', 'drive2Day!', { confirmPassword: 'reset_password_differs' }],
  ['Drive2Day', '', { password: 'password_no_symbol', confirmPassword: 'reset_password_confirm_required' }],
])('the new password "%s" repeated as "%s" is checked', async (password, confirmPassword, errors) => {
  expect(await errorsOf(resetPasswordSchema(t), { password, confirmPassword })).toEqual(errors);
});

// Only the first error counts, so 'token_expired' in second place is no spent link, and a refusal
// without a list of errors is none either.
test.each([
  [['token_expired', 'other'], true],
  [['other', 'token_expired'], false],
  [undefined, false],
])('a refusal with %j means a spent link: %s', (errors, expected) => {
  expect(isSpentLink({ errors })).toBe(expected);
});
