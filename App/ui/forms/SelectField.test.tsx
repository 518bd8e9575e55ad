/*
 * Tests both select fields with a made-up form: one test picks another option from the list, the
 * other looks at how a plain text and its error are read out.
 */
import { sample } from 'App/base/translations/sample';
import { fireEvent, render, screen } from '@testing-library/react';
import { FormSelectField, SelectField } from './SelectField';

const BANKS = [
  { name: 'BSN', code: 'MY-1' },
  { name: 'Maybank', code: 'MY-2' },
];

/**
 * `setFieldValue` only records its calls, so `values` keeps the first choice after a pick.
 */
const form = (choice: unknown, error?: string) => ({
  values: { choice },
  errors: error ? { choice: error } : {},
  setFieldValue: jest.fn(),
});

test('the whole option goes into the form, then to the screen', () => {
  const formikProps = form(BANKS[0]);
  const onSelect = jest.fn();
  render(
    <FormSelectField
      label={sample('Bank')}
      options={BANKS}
      formikKey="choice"
      {...{ formikProps, onSelect }}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Bank: BSN' }));
  fireEvent.click(screen.getByText('Maybank'));
  expect(formikProps.setFieldValue).toHaveBeenCalledWith('choice', BANKS[1]);
  expect(onSelect.mock.calls).toEqual([['choice', BANKS[1]]]);
  // The box still says BSN, so "Maybank" could only be found in a list that had stayed open.
  expect(screen.queryByText('Maybank')).toBeNull();
});

test('plain texts show as they are, errors at once', () => {
  const formikProps = form('Savings', 'Not for this bank');
  // Without a label, the button's name begins with the choice.
  render(<SelectField options={['Savings', 'Current']} formikKey="choice" formikProps={formikProps} />);
  expect(screen.getByRole('button', { name: 'Savings: Not for this bank' })).toBeTruthy();
});
