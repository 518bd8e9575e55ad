/*
 * Checks the rules behind the personal details: required fields by country, the warning about the
 * operator, the expiry of a deal and the range of birth dates. What depends on the clock gets a
 * fixed time, so the results do not change with the day of the run.
 */
import { t } from 'App/base/translations/Translator';
import { validateYupSchema, yupToFormErrors } from 'formik';
import { birthDates } from './birthDate';
import { hasDealExpired } from './deal';
import { isFilledIn, personalSchema } from './personalForm';
import { isOtherOperator } from './xlNumber';

const form = {
  firstName: 'Ana',
  lastName: 'Lim',
  dob: '1990-06-15',
  phoneNumber: 1234567,
  email: 'ana@example.com',
  referralCode: '',
};

test.each([
  ['MY', {}, {}],
  ['MY', { lastName: ' ' }, { lastName: 'last_name_required' }],
  ['ID', { lastName: '' }, {}],
  ['ID', { firstName: ' ', dob: '' }, { firstName: 'first_name_required', dob: 'dob_required' }],
  ['MY', { phoneNumber: 123456 }, { phoneNumber: 'phone_invalid' }],
  ['MY', { phoneNumber: '', email: 'ana' }, { phoneNumber: 'phone_required', email: 'signup_email_invalid' }],
])('checks the details in %s with %j', async (country, changes, errors) => {
  // Each row changes a form that is valid in itself, so the errors come from the changes alone.
  // Six digits are refused as a phone number, while the form's own seven pass.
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

test.each([
  ['+62', '81712', false],
  ['+62', '8781', false],
  ['+62', '81212', true],
  ['+60', '81712', true],
  ['+60', '8171', false],
])('warns about %s %s as of another operator: %s', (dialCode, number, warned) => {
  // With +62, 81712 has one of XL's prefixes and 81212 has not. 8781 and 8171 are too short to
  // judge, and with +60 even an XL prefix warns.
  expect(isOtherOperator(number, dialCode)).toBe(warned);
});

test.each([
  [null, false],
  ['2026-03-11T10:00:00Z', false],
  ['2026-03-11T09:59:00Z', true],
  ['2026-03-09T10:00:00Z', true],
])('a deal until %s has expired: %s', (expiry, expired) => {
  // Exactly 24 hours before the end, one whole day is left and the deal still counts. A minute
  // less leaves no whole day, so it has expired.
  expect(hasDealExpired(expiry, '2026-03-10T10:00:00Z')).toBe(expired);
});

test('everybody who turns 18 within the year may sign up, by the calendar of the country', () => {
  // The local clock is eight hours ahead of UTC: 15:59 is 23:59 there, still in 2026, and 2026 -
  // 18 gives 2008. One minute later it is 2027 there, and the limit moves to 2009.
  expect(birthDates('2026-12-31T15:59:00Z').latest).toBe('2008-12-31');
  expect(birthDates('2026-12-31T16:00:00Z').latest).toBe('2009-12-31');
});
