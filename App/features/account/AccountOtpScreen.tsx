/*
 * Connects the code entry to the phone change: `usePhoneChange` holds the typed code and its
 * state, and this screen just passes them on. Typing goes to `enterCode`, and the outcome comes
 * back as checking, refused or accepted.
 */
import { CodeEntry } from 'App/domain/signIn/CodeEntry';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { OtpCodeInput } from './OtpCodeInput';
import { type PhoneCodeParams, usePhoneChange } from './usePhoneChange';

/** Asks for the code that was sent to the member's new phone number. */
export default function AccountOtpScreen({ route: { params } }: ScreenProps<PhoneCodeParams>) {
  // Without a `retry` from the hook, the page has no button. Once the code is accepted, the input
  // is locked.
  const change = usePhoneChange(params);
  const { isChecking, isAccepted, retry } = change;
  return (
    <FormPage button={retry && <FormButton title="try_again_btn" onPress={retry} />}>
      <CodeEntry {...change}>
        <SendingPlace isSending={isChecking} height={60}>
          <OtpCodeInput
            value={change.enteredCode}
            onChangeText={change.enterCode}
            isWrong={change.isRefused}
            disabled={isAccepted}
          />
        </SendingPlace>
      </CodeEntry>
    </FormPage>
  );
}
