import type { TextKey } from 'App/base/translations/en';
import { type ReactNode, useLayoutEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LoadingIndicator } from '../pages/LoadingIndicator';
import { FormButton } from './FormButton';
import { type SentForm, useFormScope } from './FormScope';

interface SubmitButtonProps {
  form: SentForm;
  title: TextKey;
  /** While this is false, the Enter key doesn't send the form either. */
  isValid?: boolean;
  type?: 'secondary';
}

export function SubmitButton({ form, title, isValid = true, type }: SubmitButtonProps) {
  const { setReady } = useFormScope();
  useLayoutEffect(() => setReady(isValid), [isValid, setReady]);
  return (
    <SendingPlace isSending={form.isSubmitting}>
      <FormButton title={title} type={type} isValid={isValid} onPress={form.handleSubmit} />
    </SendingPlace>
  );
}

interface SendingPlaceProps {
  isSending: boolean;
  /** Height of the buttons, so that nothing moves when the spinner takes their place. */
  height?: number;
  /** Style of the spinner, for buttons that stand side by side. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Shows a spinner in place of its buttons while what they have sent is on its way. */
export const SendingPlace = ({ isSending, height = 60, style, children }: SendingPlaceProps) =>
  isSending ? (
    <LoadingIndicator type="small" style={style ?? { flexGrow: 0, flexShrink: 0, flexBasis: height }} />
  ) : (
    children
  );
