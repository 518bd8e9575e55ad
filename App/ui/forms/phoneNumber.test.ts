import { readPhoneNumber } from './phoneNumber';

test.each([
  ['0123456789', '+60', 123456789],
  ['+60 12-345 6789', '+60', 123456789],
  ['+60 012-345 6789', '+60', 123456789],
  ['0060123456789', '+60', 123456789],
  ['60123456789', '+60', 123456789],
  ['012-345 6789', '+60', 123456789],
  ['(0812) 3456.7890', '+62', 81234567890],
  ['60 12-345 6789', '+60', 123456789],
  ['+62 817 1234 567', '+62', 8171234567],
  ['628171234567', '+62', 8171234567],
  ['6591234567', '+65', 91234567],
  ['919123456789', '+91', 9123456789],
  // Landlines of Melaka and Sumatra, the first still being typed, and mobiles: all begin like their country's code.
  ['060312345', '+60', 60312345],
  ['06227123456', '+62', 6227123456],
  ['9123456789', '+91', 9123456789],
  ['3901234567', '+39', 3901234567],
  // Kazakhstan shares "+7" with Russia, and its numbers begin with a 7.
  ['7011234567', '+7', 7011234567],
  ['12-345', '+60', 12],
  ['1234567890123456789', '+60', 123456789012345],
  ['abc', '+60', ''],
  ['+60', '+60', ''],
])('%s with %s is %s', (text, code, number) => {
  expect(readPhoneNumber(text, code)).toBe(number);
});

test.each([
  ['+60123456789', '+60', 123456789],
  ['0060123456789', '+60', 123456789],
  ['6281712345678', '+62', 81712345678],
])('%s typed key by key with %s is %s', (text, code, number) => {
  // The box shows what was read, so each key meets the outcome of the one before.
  const typed = [...text].reduce((shown, key) => String(readPhoneNumber(shown + key, code)), '');
  expect(Number(typed)).toBe(number);
});
