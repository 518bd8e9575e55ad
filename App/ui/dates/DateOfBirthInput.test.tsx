/*
 * Types, pastes and deletes in the three boxes of DateOfBirthInput as a person would, and checks
 * the texts shown, the message and the value handed to the form. The form is a mock of
 * `setFieldValue`, which gets "YYYY-MM-DD" for a valid date and null for anything else.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { DateOfBirthInput } from './DateOfBirthInput';

const box = (placeholder: string) => screen.getByPlaceholderText<HTMLInputElement>(placeholder);
const texts = () => ['DD', 'MM', 'YYYY'].map((part) => box(part).value);

function open() {
  const setFieldValue = jest.fn();
  render(<DateOfBirthInput formikProps={{ setFieldValue }} formikKey="born" />);
  return setFieldValue;
}

test('eight digits in a row fill the field, and a date changed again fills it again', async () => {
  const setFieldValue = open();
  await userEvent.click(box('DD'));
  // No box is clicked in between: a full box moves the focus on, so the digits split into 15, 03
  // and 1990.
  await userEvent.keyboard('15031990');
  expect(texts()).toEqual(['15', '03', '1990']);
  expect(setFieldValue).toHaveBeenLastCalledWith('born', '1990-03-15');
  expect(screen.queryByRole('alert')).toBeNull();

  // Leaves 199 in the box, which is too short for a year, so the form loses its date until the
  // next digit.
  await userEvent.type(box('YYYY'), '{Backspace}');
  expect(screen.getByRole('alert').textContent).toBe('Year must have 4 numbers');
  expect(setFieldValue).toHaveBeenLastCalledWith('born', null);
  await userEvent.keyboard('1');
  expect(setFieldValue).toHaveBeenLastCalledWith('born', '1991-03-15');
});

test('a changed day counts before its box is left, and stays when it is', async () => {
  const setFieldValue = open();
  await userEvent.click(box('DD'));
  await userEvent.keyboard('15031990');
  await userEvent.type(box('DD'), '{Backspace}');
  // The second Backspace empties the box. The first left a 1, which isn't padded to 01 because the
  // focus stays in the box.
  await userEvent.type(box('DD'), '{Backspace}');
  expect(setFieldValue).toHaveBeenLastCalledWith('born', null);
  // Forgets the null from the empty box, so that the last check sees only the calls made since the
  // 7 was typed.
  setFieldValue.mockClear();
  await userEvent.type(box('DD'), '7');
  expect(setFieldValue).toHaveBeenLastCalledWith('born', '1990-03-07');
  await userEvent.click(document.body);
  expect(texts()).toEqual(['07', '03', '1990']);
  expect(setFieldValue).not.toHaveBeenCalledWith('born', null);
});

// In the first date the stroke ends a single digit and moves on. In the second, 07 has already
// moved the focus, and the stroke lands in the empty month box, where it is dropped.
test.each(['7/3/1990', '07/03/1990'])('"%s" can be typed with its strokes', async (date) => {
  const setFieldValue = open();
  await userEvent.click(box('DD'));
  await userEvent.keyboard(date);
  expect(texts()).toEqual(['07', '03', '1990']);
  expect(setFieldValue).toHaveBeenLastCalledWith('born', '1990-03-07');
});

// Typed day, day shown after leaving its box, and the message, where null means no alert.
test.each([
  ['5', '05', null],
  ['', '', 'Enter a valid day.'],
  ['32', '32', 'Enter a valid day.'],
])('day "%s" reads "%s" in the month box', async (typed, shown, message) => {
  const setFieldValue = open();
  await userEvent.click(box('DD'));
  if (typed) await userEvent.keyboard(typed);
  await userEvent.click(box('MM'));
  expect(box('DD').value).toBe(shown);
  expect(screen.queryByRole('alert')?.textContent ?? null).toBe(message);
  expect(setFieldValue).toHaveBeenLastCalledWith('born', null);
});

test('Backspace in an empty box goes back to the one before', async () => {
  open();
  await userEvent.click(box('DD'));
  await userEvent.keyboard('1503{Backspace}');
  // The focus moves in a timer of its own, set during the key press, so the test has to let that
  // one run first.
  await new Promise((later) => setTimeout(later));
  expect(document.activeElement).toBe(box('MM'));
});

// Day first or year first, with or without separators: the whole date is read at once, whichever
// box it is pasted into.
test.each(['15/3/1990', '1990-03-15', ' 15 03 1990 ', '15031990'])(
  'the date "%s" pasted into a box fills all three',
  async (date) => {
    const setFieldValue = open();
    await userEvent.click(box('DD'));
    await userEvent.paste(date);
    expect(texts()).toEqual(['15', '03', '1990']);
    expect(setFieldValue).toHaveBeenLastCalledWith('born', '1990-03-15');
    expect(screen.queryByRole('alert')).toBeNull();
  },
);

test('a full box takes no further digit', async () => {
  open();
  await userEvent.type(box('DD'), '15');
  // Typing clicks back into the day box. The text would become 157, which is too long for a day,
  // so the change is ignored.
  await userEvent.type(box('DD'), '7');
  expect(texts()).toEqual(['15', '', '']);
});
