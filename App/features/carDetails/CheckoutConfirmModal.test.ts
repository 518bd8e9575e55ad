import { lengthText } from './CheckoutConfirmModal';

test.each([
  [26 * 60 + 30, '26h 30m'],
  [48 * 60, '48h'],
  [30, '30m'],
  [0, ''],
])('the window says %i minutes as "%s"', (minutes, text) => {
  expect(lengthText(minutes)).toBe(text);
});
