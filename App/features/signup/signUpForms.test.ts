/*
 * Checks the rules of the sign-up from the typed password to the finished request. The first tests
 * run the schemas through Formik's helpers and compare the messages per field; the next ones fix
 * the limits for names, phone operators, deals and birth dates, with the present moment passed in
 * where it matters. The last two join the parts from accountData and personalData as the steps do
 * and look at the body that registrationBody makes of them.
 */
import { t } from 'App/base/translations/Translator';
import { passwordRule } from 'App/domain/signIn/passwordRule';
import type { DeviceInfo } from 'App/services/records';
import type { RegistrationData } from 'App/state/registration';
import { validateYupSchema, yupToFormErrors } from 'formik';
import { object } from 'yup';
import { hasDealExpired } from './deal';
import {
  birthDates,
  firstValues,
  isFilledIn,
  isOtherOperator,
  type PersonalForm,
  personalData,
  personalSchema,
} from './personalForm';
import type { SocialData } from './socialData';
import { registrationBody } from './useAccountCreation';
import { accountData } from './useAccountStep';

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
  // An empty password reaches the schema as undefined, and a failed check rejects, which
  // yupToFormErrors turns into one message per field. The order of the rules therefore shows:
  // 'abc' also lacks a number, a capital and a symbol, yet must read as too short. An underscore
  // or blanks at the ends do not count as a symbol.
  const check = validateYupSchema({ password }, object({ password: passwordRule(t) }));
  expect(await check.then(() => ({}), yupToFormErrors)).toEqual(message ? { password: message } : {});
});

const form = {
  firstName: 'Ana',
  lastName: 'Lim',
  dob: '1990-06-15',
  phoneNumber: 1234567,
  email: 'ana@example.com',
  referralCode: '',
};

// Each case changes a form that is otherwise valid, so only the changed fields can give errors.
// Seven digits pass and six do not, a last name of blanks counts as missing in MY, and an address
// needs a full domain: 'sara.tan@gmail' is refused.
test.each([
  ['MY', {}, {}],
  ['MY', { lastName: ' ' }, { lastName: 'last_name_required' }],
  ['ID', { lastName: '' }, {}],
  ['ID', { firstName: ' ', dob: '' }, { firstName: 'first_name_required', dob: 'dob_required' }],
  ['MY', { phoneNumber: 123456 }, { phoneNumber: 'phone_invalid' }],
  ['MY', { phoneNumber: '', email: 'ana' }, { phoneNumber: 'phone_required', email: 'signup_email_invalid' }],
  ['MY', { email: 'sara.tan@gmail' }, { email: 'signup_email_invalid' }],
])('in %s, the personal details with %j are checked', async (country, changes, errors) => {
  const check = validateYupSchema({ ...form, ...changes }, personalSchema(t, country));
  expect(await check.then(() => ({}), yupToFormErrors)).toEqual(errors);
});

test('only Indonesia takes a single name', () => {
  const single = { ...form, lastName: '' };
  expect([isFilledIn(single, 'ID'), isFilledIn(single, 'MY'), isFilledIn(form, 'MY')]).toEqual([
    true,
    false,
    true,
  ]);
});

// The same digits are judged by dial code: 81712 gives no warning under +62 but does under +60.
// Neither of the four-digit numbers gives a warning.
test.each([
  ['+62', '81712', false],
  ['+62', '8781', false],
  ['+62', '81212', true],
  ['+60', '81712', true],
  ['+60', '8171', false],
])('a warning that %s %s is no XL number: %s', (dialCode, number, warned) => {
  expect(isOtherOperator(number, dialCode)).toBe(warned);
});

// A deal counts as expired once less than 24 hours are left: at 10:00 on 10 March, one ending at
// 10:00 the next day still holds, and one ending at 09:59 does not. A deal without an end never
// expires.
test.each([
  [null, false],
  ['2026-03-11T10:00:00Z', false],
  ['2026-03-11T09:59:00Z', true],
  ['2026-03-09T10:00:00Z', true],
])('a deal until %s has expired: %s', (expiry, expired) => {
  expect(hasDealExpired(expiry, '2026-03-10T10:00:00Z')).toBe(expired);
});

test('everybody who turns 18 within the year may sign up, by the calendar of the country', () => {
  // The year changes at 16:00 UTC, which is midnight at UTC+8. One minute earlier it is still 2026
  // there, so the latest birth date is the last day of 2008; from 16:00 on it is 2027 and the
  // limit moves to the last day of 2009.
  expect(birthDates('2026-12-31T15:59:00Z').latest).toBe('2008-12-31');
  expect(birthDates('2026-12-31T16:00:00Z').latest).toBe('2009-12-31');
});

const device = { type: 'web', udid: 'd-1' } as DeviceInfo;
const proof = { code: '1234', hash: 'h-1', deviceId: 'd-1' };
const chosen = { dialCode: '+62', nationality: 'ID', deal: '' };
const social: SocialData = {
  type: 'social',
  provider: 'facebook',
  token: 'fb-token',
  user: { email: 'Budi@b.id' },
};

/** What goes over the network: members without a value are left out. */
const sent = (...body: Parameters<typeof registrationBody>) =>
  JSON.parse(JSON.stringify(registrationBody(...body)));
const fill = (data: RegistrationData | null, from?: SocialData): PersonalForm => ({
  ...firstValues(data, from),
  firstName: ' Ana ',
  dob: '1990-06-15',
  phoneNumber: 8123456789,
});

const person = {
  firstName: 'Ana',
  lastName: '',
  dob: '1990-06-15',
  phoneNumber: '8123456789',
  phoneCountryCode: '+62',
  fullMobileNumber: '+628123456789',
  nationality: 'ID',
  dealUUID: '',
  code: '1234',
  otp: '1234',
  hash: 'h-1',
  deviceId: 'd-1',
};

test('an e-mail sign-up sends what was gathered over its steps', () => {
  const account = accountData(
    { email: ' Ana@Example.COM ', password: ' Abcdef1! ', referralCode: ' ' },
    device,
  );
  const data = { ...account, ...personalData(fill(account), chosen) };
  // Comparing the whole body also proves what is absent: a blank referral code, or a member of the
  // social way, would make this fail.
  expect(sent('normal', data, proof)).toEqual({
    ...person,
    email: 'ana@example.com',
    password: 'Abcdef1!',
    device,
  });
});

test('neither way of signing up sends what the other left behind', () => {
  const account = accountData({ email: 'ana@example.com', password: 'Abcdef1!', referralCode: 'R1' }, device);
  const afterEmail = { ...account, ...personalData(fill(account, social), { ...chosen, social }) };
  const facebook = { accessToken: 'fb-token', provider: 'facebook', email: 'budi@b.id', referralCode: 'R1' };
  expect(afterEmail).toMatchObject({ password: undefined, device: undefined });
  expect(sent('social', { ...afterEmail, password: 'left' }, proof)).toEqual({ ...person, ...facebook });

  const afterSocial = { ...afterEmail, ...account };
  expect(afterSocial).toMatchObject({ accessToken: undefined, provider: undefined });
  // Social leftovers are added again on purpose, so that registrationBody has to drop them even if
  // an earlier step failed to clear them.
  const body = sent('normal', { ...afterSocial, accessToken: 'left', provider: 'left' }, proof);
  expect(body).not.toHaveProperty('accessToken');
  expect(body).not.toHaveProperty('provider');
  expect(body).toMatchObject({ email: 'ana@example.com', password: 'Abcdef1!' });
});
