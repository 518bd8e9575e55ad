/*
 * Checks the one-time code that ends the sign-up. `useOtpStep` holds the state and the actions;
 * the same object feeds the code entry, the text field and the button. Support is opened with the
 * email and phone number of this sign-up.
 */
import { initSupportChat } from 'App/context/supportChat';
import { CodeEntry } from 'App/domain/signIn/CodeEntry';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { firebase } from 'App/platform/analytics';
import { logEvent, streamEvent } from 'App/services/analytics';
import { Button } from 'App/ui/buttons/Button';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SignUpSteps } from './SignUpSteps';
import type { OtpParams } from './useAccountCreation';
import { useOtpStep } from './useOtpStep';

/** Analytics and the event stream know this screen by different names. */
function useScreenEvents() {
  // The empty dependency list reports the screen once per mount, not at each keystroke that draws
  // it again.
  useEffect(() => {
    firebase.logScreenView('SignUpScreen');
    streamEvent({ data: { type: 'set_screen', screen: 'OtpScreen' } });
  }, []);
}

export default function OtpScreen({ route: { params } }: ScreenProps<OtpParams>) {
  useScreenEvents();
  const step = useOtpStep(params);
  // `verify` is undefined while there is nothing to check. The button is then disabled, and the
  // form's own submit does nothing.
  const { email, phoneNumber, isCreating, verify } = step;

  const openChat = () => {
    logEvent({ key: 'otp_screen_livechat' }, ['firebase']);
    initSupportChat({ email, phone: phoneNumber });
  };

  // The sign-up's data is gone once the account is signed in.
  if (step.isLoggingIn || !phoneNumber) return <LoadingIndicator />;
  // The button is taken away while the account is being created, so the same code can't be sent
  // twice by tapping. The field stays in its place and shows the sending instead.
  return (
    <FormPage
      // Never "submitting": support and the back button work while the code is checked.
      form={{ isSubmitting: false, handleSubmit: () => verify?.() }}
      button={!isCreating && <Button large title="otp_verify_btn" disabled={!verify} onPress={verify} />}
    >
      <SignUpSteps step={3} />
      <CodeEntry {...step} isChecking={isCreating}>
        <SendingPlace isSending={isCreating} height={94}>
          <FormTextInput {...step.field} label="form_label_otp" keyboardType="numeric" autoFocus />
        </SendingPlace>
      </CodeEntry>
      <LiveChatButton tKey="kyc_need_help" onPress={openChat} containerStyle={styles.chat} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  chat: { alignSelf: 'flex-end', marginVertical: Metrics.section },
});
