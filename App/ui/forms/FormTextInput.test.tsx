/*
 * Checks when a text field shows its error and when it counts the characters left. The first test
 * drives the input through a real formik form, the second renders it without a form, by `value`
 * alone.
 */
import { sample } from 'App/base/translations/sample';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useFormik } from 'formik';
import { FormTextInput } from './FormTextInput';

const MESSAGE = 'Please enter your name.';

function Name() {
  const validate = ({ name }: { name: string }) => (name ? {} : { name: MESSAGE });
  const form = useFormik({ initialValues: { name: '' }, validate, onSubmit: () => undefined });
  return <FormTextInput formikProps={form} formikKey="name" label={sample('Name')} />;
}

test('a field complains once it was left, and the message belongs to its box', async () => {
  render(<Name />);
  const box = screen.getByRole('textbox', { name: 'Name' });
  await act(async () => fireEvent.change(box, { target: { value: 'A' } }));
  // Formik validates on each change by default, so the error exists from here on. It stays hidden
  // because the field has not been left yet.
  await act(async () => fireEvent.change(box, { target: { value: '' } }));
  expect(screen.queryByText(MESSAGE)).toBeNull();

  await act(async () => fireEvent.blur(box));
  expect(document.getElementById(box.getAttribute('aria-describedby') ?? '')?.textContent).toBe(MESSAGE);

  await act(async () => fireEvent.change(box, { target: { value: 'Aina' } }));
  expect(screen.queryByText(MESSAGE)).toBeNull();
  expect(box.getAttribute('aria-describedby')).toBeNull();
});

// The note starts at 25 characters left: 255 - 229 = 26 shows nothing, 255 - 230 = 25 does. The
// pattern below finds both keys, as "no_characters_left" contains "characters_left".
test.each([
  [229, false, null],
  [230, false, 'characters_left'],
  [255, false, 'no_characters_left'],
  [255, true, null],
])('%i of 255 characters, disabled: %s', (length, disabled, note) => {
  render(
    <FormTextInput
      multiline
      label={sample('Note')}
      value={'x'.repeat(length)}
      maxLength={255}
      disabled={disabled}
    />,
  );
  expect(screen.queryByText(/characters_left/)?.textContent ?? null).toBe(note);
});
