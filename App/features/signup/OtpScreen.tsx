import { initSupportChat } from 'App/context/supportChat';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { firebase } from 'App/platform/analytics';
import { logEvent, streamEvent } from 'App/services/analytics';
import { Button } from 'App/ui/buttons/Button';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeTimer } from './CodeTimer';
import { SignUpSteps } from './SignUpSteps';
import { OtpStyles } from './styles';
import type { OtpParams } from './useAccountCreation';
import { type Notice, useOtpStep } from './useOtpStep';

/** Analytics and the event stream know this screen by different names. */
function useScreenEvents() {
  useEffect(() => {
    firebase.logScreenView('SignUpScreen');
    streamEvent({ data: { type: 'set_screen', screen: 'OtpScreen' } });
  }, []);
}

export default function OtpScreen({ route: { params } }: ScreenProps<OtpParams>) {
  useScreenEvents();
  const step = useOtpStep(params);
  const { email, phoneNumber, notice, codeUntil, isCreating, verify, resend } = step;

  const openChat = () => {
    logEvent({ key: 'otp_screen_livechat' }, ['firebase']);
    initSupportChat({ email, phone: phoneNumber });
  };

  // The sign-up's data is gone once the account is signed in.
  if (step.isLoggingIn || !phoneNumber) return <LoadingIndicator />;
  return (
    <FormPage
      // Never "submitting": support and the back button work while the code is checked.
      form={{ isSubmitting: false, handleSubmit: () => verify?.() }}
      button={!isCreating && <Button large title="otp_verify_btn" disabled={!verify} onPress={verify} />}
    >
      <SignUpSteps step={3} />
      <AppText tKey="otp_title" accessibilityRole="header" style={[Fonts.style.title, styles.title]} />
      {codeUntil !== null && <Explanation phoneNumber={phoneNumber} />}
      <Tappable reach={14} disabled={isCreating} onPress={goBack} style={styles.link}>
        <AppText tKey="otp_not_your_number" style={[OtpStyles.notYourNumber, isCreating && styles.resting]} />
      </Tappable>
      <SendingPlace isSending={isCreating} height={94}>
        <FormTextInput
          {...step.field}
          label="form_label_otp"
          keyboardType="numeric"
          maxLength={4}
          autoFocus
        />
      </SendingPlace>
      {notice && <OtpNotice {...notice} />}
      <View style={styles.row}>
        {codeUntil !== null && (
          <>
            <CodeTimer until={codeUntil} onExpiry={step.expire} />
            <AppText> | </AppText>
          </>
        )}
        <Tappable reach={14} disabled={!resend} onPress={resend}>
          <AppText tKey="otp_resend_code" style={[OtpStyles.resendCode, !resend && styles.resting]} />
        </Tappable>
      </View>
      <LiveChatButton
        tKey="kyc_need_help"
        text="Need help?"
        onPress={openChat}
        containerStyle={styles.chat}
      />
    </FormPage>
  );
}

const Explanation = ({ phoneNumber }: { phoneNumber: string }) => (
  <AppText lh={21} style={OtpStyles.formHeaderText}>
    <AppText tKey="otp_we_have_sent" />{' '}
    <AppText tKey="otp_four_digit_verification" style={OtpStyles.boldText} />{' '}
    <AppText tKey="otp_number" value={{ value: phoneNumber }} style={OtpStyles.numberText} />{' '}
    <AppText tKey="otp_enter_below" />
  </AppText>
);

const OtpNotice = ({ text, tKey, value, isError }: Notice) => (
  <AppText
    tKey={text ? undefined : tKey}
    value={{ value }}
    error={isError}
    accessibilityLiveRegion={isError ? 'assertive' : 'polite'}
  >
    {text}
  </AppText>
);

const styles = StyleSheet.create({
  title: { marginBottom: Metrics.halfSection },
  link: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', marginTop: Metrics.section },
  resting: { color: Colors.lightGreyDarker },
  chat: { alignSelf: 'flex-end', marginVertical: Metrics.section },
});
