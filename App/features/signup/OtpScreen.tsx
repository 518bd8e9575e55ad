import { firebase } from 'App/platform/analytics';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { goBack } from 'App/shell/navigation/openRoute';
import { initSupportChat } from 'App/shell/supportChat';
import { AppText } from 'App/ui/AppText';
import { Button } from 'App/ui/Button';
import { FormTextInput } from 'App/ui/FormTextInput';
import { LiveChatButton } from 'App/ui/LiveChatButton';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Tappable } from 'App/ui/Tappable';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountReady } from './AccountReady';
import { Countdown } from './Countdown';
import { FormPage } from './FormPage';
import { OtpNotice } from './OtpNotice';
import { OtpStyles } from './shared/OtpStyles';
import { SendingIndicator } from './shared/SendingIndicator';
import { SignUpSteps } from './shared/SignUpSteps';
import type { OtpParams } from './useAccountCreation';
import { useBackHeader } from './useBackHeader';
import { useOtpStep } from './useOtpStep';

/** Analytics and the event stream know this screen by different names. */
function useOpenedEvents() {
  useEffect(() => {
    firebase.logScreenView('SignUpScreen');
    streamEvent({ data: { type: 'set_screen', screen: 'OtpScreen' } });
  }, []);
}

export default function OtpScreen({ route: { params } }: ScreenProps<OtpParams>) {
  useBackHeader();
  useOpenedEvents();
  const step = useOtpStep(params);
  const { email, phoneNumber, notice, codeUntil, isCreating, verify } = step;

  const openChat = () => {
    logEvent({ key: 'otp_screen_livechat' }, ['firebase']);
    initSupportChat({ email, phone: phoneNumber });
  };

  // The sign-up's data is gone once the account is signed in.
  if (step.isLoggingIn || !phoneNumber) return <LoadingIndicator />;
  if (step.isLoginRefused) return <AccountReady onLogIn={step.logIn} />;
  return (
    <FormPage
      button={!isCreating && <Button large title="otp_verify_btn" disabled={!verify} onPress={verify} />}
    >
      <SignUpSteps step={3} />
      <AppText tKey="otp_title" accessibilityRole="header" style={[Fonts.style.title, styles.title]} />
      {codeUntil !== null && <Explanation phoneNumber={phoneNumber} />}
      <Tappable reach={14} onPress={goBack} style={styles.link}>
        <AppText tKey="otp_not_your_number" style={OtpStyles.notYourNumber} />
      </Tappable>
      {isCreating ? (
        <SendingIndicator height={80} />
      ) : (
        <FormTextInput
          {...step.field}
          label="form_label_otp"
          keyboardType="numeric"
          maxLength={4}
          autoFocus
        />
      )}
      {notice && <OtpNotice {...notice} />}
      <View style={styles.row}>
        {codeUntil !== null && (
          <>
            <Countdown until={codeUntil} onExpiry={step.expire} />
            <AppText> | </AppText>
          </>
        )}
        <Tappable reach={14} onPress={step.resend}>
          <AppText tKey="otp_resend_code" style={OtpStyles.resendCode} />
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

const styles = StyleSheet.create({
  title: { marginBottom: Metrics.halfSection },
  link: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', marginTop: Metrics.section },
  chat: { alignSelf: 'flex-end', marginVertical: Metrics.section },
});
