/*
 * Tests when the Enter key in a text box sends the form around it. The key has to respect the
 * state of the submit button, and it must not reach through a window.
 */
import { sample } from 'App/base/translations/sample';
import { fireEvent, render, screen } from '@testing-library/react';
import { BottomModal } from '../windows/BottomModal';
import { FormScope } from './FormScope';
import { FormTextInput } from './FormTextInput';
import { SubmitButton } from './SubmitButton';

const handleSubmit = jest.fn();
const form = { isSubmitting: false, handleSubmit };
const pressEnter = () => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });

// All cases share one mock, so calls counted in one would spoil the next.
beforeEach(() => jest.clearAllMocks());

test.each([
  [true, 1],
  [false, 0],
])('with a button that can be pressed: %s, the Enter key sends a form %i times', (isValid, times) => {
  render(
    <FormScope form={form}>
      <FormTextInput label={sample('Model')} />
      <SubmitButton form={form} title={sample('Save')} isValid={isValid} />
    </FormScope>,
  );
  pressEnter();
  expect(handleSubmit).toHaveBeenCalledTimes(times);
});

test('the Enter key in a window does not send the form below it', () => {
  // The window is a child of the scope in the React tree, so the form's context would reach its
  // text box unless something on the way stops it.
  render(
    <FormScope form={form}>
      <BottomModal visible>
        <FormTextInput label={sample('Search')} />
      </BottomModal>
    </FormScope>,
  );
  pressEnter();
  expect(handleSubmit).not.toHaveBeenCalled();
});
