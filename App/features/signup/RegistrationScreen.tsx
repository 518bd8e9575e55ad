/*
 * Takes the email, password and optional referral code that begin a sign-up. The event from the
 * route first goes through `useDeal`, which gives the deal to show and the event to hand on to
 * `useAccountStep`. That hook owns the form and the agreement to the terms, so both are at hand
 * when the form is submitted.
 */
import { initSupportChat } from 'App/context/supportChat';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { logEvent as reportEvent } from 'App/services/analytics';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { PasswordInput } from 'App/ui/forms/PasswordInput';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import { type SignUpEvent, useDeal } from './deal';
import { SignUpDealCard } from './SignUpDealCard';
import { SignUpSteps } from './SignUpSteps';
import { SignUpStyles } from './styles';
import { TermsRow } from './TermsRow';
import { useAccountStep } from './useAccountStep';

export type RegistrationParams = { logEvent?: SignUpEvent; isAxiataXL?: boolean } | undefined;

/**
 * Opens support without contact details, as nothing typed on this screen is passed along.
 */
function openChat() {
  reportEvent({ key: 'signup_screen_livechat' }, ['firebase']);
  initSupportChat();
}

export default function RegistrationScreen({ route }: ScreenProps<RegistrationParams>) {
  useScreenView('RegistrationScreen');
  // The route may have no parameters, in which case both values are undefined and the screen still
  // works.
  const { isAxiataXL, ...params } = route.params ?? {};
  // From here on, the event returned by `useDeal` is the one in use, not the one in the route.
  const { deal, logEvent } = useDeal(params.logEvent);
  // `isAxiataXL` has two uses: it goes into the account step and it changes the example in the
  // referral code field.
  const { form, checked, toggle } = useAccountStep({ logEvent, isAxiataXL });
  // The button's look needs three things: the agreement, an email and a password. The referral
  // code is not among them, so it can stay empty.
  const { email, password } = form.values;

  return (
    <FormPage
      form={form}
      button={
        // No `SubmitButton`, which would stop the Enter key: that tells whoever has forgotten to agree to the terms.
        <SendingPlace isSending={form.isSubmitting}>
          <FormButton
            title="submit_btn"
            isValid={checked && email !== '' && password !== ''}
            onPress={form.handleSubmit}
          />
        </SendingPlace>
      }
    >
      <SignUpSteps step={1} />
      <FormHeader title="signup_title" subtitle="signup_subtitle" />
      <FormTextInput
        formikProps={form}
        formikKey="email"
        label="form_label_email"
        placeholder="aina@example.com"
        keyboardType="email-address"
      />
      <PasswordInput
        formikProps={form}
        formikKey="password"
        label="form_label_password"
        placeholder="*********"
      />
      <AppText tKey="signup_password_guide" style={[SignUpStyles.passwordGuide, styles.guide]} />
      {deal !== '' && <SignUpDealCard uuid={deal} />}
      <FormTextInput
        formikProps={form}
        formikKey="referralCode"
        label="form_label_refferal"
        placeholder={isAxiataXL ? 'KORVIXL' : 'AINA25'}
      />
      <LiveChatButton tKey="kyc_need_help" onPress={openChat} containerStyle={styles.chat} />
      <TermsRow checked={checked} onToggle={toggle} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  guide: { marginBottom: Metrics.section },
  chat: { alignSelf: 'flex-end' },
});
