import { FormButton } from 'App/ui/FormButton';
import { SendingIndicator } from './shared/SendingIndicator';

interface SubmitButtonProps {
  form: { isSubmitting: boolean; handleSubmit: () => void };
  title: string;
  isValid: boolean;
}

/** Gives way to a spinner while the form is being sent. */
export const SubmitButton = ({ form, title, isValid }: SubmitButtonProps) =>
  form.isSubmitting ? (
    <SendingIndicator />
  ) : (
    <FormButton title={title} isValid={isValid} onPress={form.handleSubmit} />
  );
