import { readPhoneNumber } from './phoneNumber';

test.each([
  ['0123456789', '+60', 123456789],
  ['+60 12-345 6789', '+60', 123456789],
  ['+60 012-345 6789', '+60', 123456789],
  ['0060123456789', '+60', 123456789],
  ['60123456789', '+60', 123456789],
  ['+62 817 1234 567', '+62', 8171234567],
  ['628171234567', '+62', 8171234567],
  // A landline of Melaka, and one of Sumatra that is still being typed.
  ['060312345', '+60', 60312345],
  ['06231234', '+62', 6231234],
  // Kazakhstan shares "+7" with Russia, and its numbers begin with a 7.
  ['7011234567', '+7', 7011234567],
  ['12-345', '+60', 12],
  ['abc', '+60', ''],
  ['+60', '+60', ''],
])('%s with %s is %s', (text, code, number) => {
  expect(readPhoneNumber(text, code)).toBe(number);
});
