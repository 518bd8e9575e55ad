/*
 * Checks both modes of the group by mouse and keyboard: ticks joined to one string, and a single
 * choice kept as a whole option. A small host component plays the form and prints its value as
 * JSON, which the tests read back after each press.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { FormikCheckboxGroup } from './FormikCheckboxGroup';

const OPTIONS = [
  { slug: 'cash-rebate', text: 'Cash rebate' },
  { slug: 'concierge', text: 'Concierge' },
];

function Group({ start, isMulti }: { start: unknown; isMulti?: boolean }) {
  const [values, setValues] = useState({ benefits: start });
  // The group needs only `values` and `setFieldValue`, so plain state can stand for a form. The
  // field name is ignored, as there is just one field.
  const setFieldValue = async (_: string, benefits: unknown) => setValues({ benefits });
  return (
    <>
      <FormikCheckboxGroup
        options={OPTIONS}
        checkBoxKey="slug"
        checkBoxText="text"
        formikProps={{ values, setFieldValue }}
        formikKey="benefits"
        isMulti={isMulti}
      />
      <output>{JSON.stringify(values.benefits)}</output>
    </>
  );
}

/**
 * An `output` element has the role "status". Going through JSON keeps null, '' and objects apart.
 */
const value = () => JSON.parse(screen.getByRole('status').textContent ?? '');

// Each row has a start value, the options pressed in turn and the value after each press. From '',
// the presses tick both and then untick both: 'cash-rebate', 'cash-rebate,concierge', 'concierge',
// ''. A newly ticked slug goes to the end.
test.each([
  [
    '',
    ['Cash rebate', 'Concierge', 'Cash rebate', 'Concierge'],
    ['cash-rebate', 'cash-rebate,concierge', 'concierge', ''],
  ],
  ['towing', ['Concierge', 'Concierge'], ['towing,concierge', 'towing']],
])('several choices from "%s" on are kept joined', (start, presses, kept) => {
  render(<Group start={start} isMulti />);
  expect(
    presses.map((name) => {
      fireEvent.click(screen.getByRole('checkbox', { name }));
      return value();
    }),
  ).toEqual(kept);
});

test('one choice is kept as the whole option and cannot be taken back', () => {
  render(<Group start={null} />);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  fireEvent.click(screen.getByRole('radio', { name: 'Concierge' }));
  // The second press on the same option must leave it chosen, unlike a checkbox.
  fireEvent.click(screen.getByRole('radio', { name: 'Concierge' }));
  expect(value()).toEqual(OPTIONS[1]);
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
});

test('arrow keys choose the neighbour and go round', async () => {
  render(<Group start={null} />);
  await userEvent.click(screen.getByRole('radio', { name: 'Cash rebate' }));
  // With two options, ArrowRight on the last one goes round to the first, and ArrowUp on the first
  // goes round to the last. Focus has to move along with the choice.
  for (const [key, chosen] of [
    ['{ArrowDown}', 'Concierge'],
    ['{ArrowRight}', 'Cash rebate'],
    ['{ArrowUp}', 'Concierge'],
  ] as const) {
    await userEvent.keyboard(key);
    expect(screen.getByRole('radio', { checked: true })).toBe(document.activeElement);
    expect(value().text).toBe(chosen);
  }
});
