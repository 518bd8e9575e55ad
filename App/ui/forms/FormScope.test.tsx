import { fireEvent, render, screen } from '@testing-library/react';
import { BottomModal } from '../windows/BottomModal';
import { FormScope } from './FormScope';
import { FormTextInput } from './FormTextInput';

const handleSubmit = jest.fn();
const form = { isSubmitting: false, handleSubmit };
const pressEnter = () => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });

test('the Enter key in a window does not send the form below it', () => {
  render(
    <FormScope form={form}>
      <BottomModal visible>
        <FormTextInput label="Search" />
      </BottomModal>
    </FormScope>,
  );
  pressEnter();
  expect(handleSubmit).not.toHaveBeenCalled();
});
