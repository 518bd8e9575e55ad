import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { FormButton } from 'App/ui/FormButton';
import { showFlashMessage } from 'App/ui/flashMessage';
import { PasswordInput } from 'App/ui/PasswordInput';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { StyleSheet } from 'react-native';
import { FormPage } from './FormPage';
import { EMPTY_RESET, resetFailure, resetPasswordSchema } from './resetPasswordForm';
import { SubmitButton } from './SubmitButton';
import { FormHeader } from './shared/FormHeader';
import { SignUpStyles } from './shared/SignUpStyles';
import { useBackHeader } from './useBackHeader';

export type ResetParams = { data?: { token?: string; uid?: string } } | undefined;

const openLanding = () => openRoute('LandingScreen');

/** The screen may be opened by a link, on top of anything: its arrow always leads to the same place. */
function ToLanding() {
  const label = useT()('back_label');
  return (
    <Tappable reach={40} onPress={openLanding} accessibilityLabel={label} style={styles.arrow}>
      <PictureView picture={Images.leftArrow} />
    </Tappable>
  );
}

const arrow = () => <ToLanding />;

export default function ResetPasswordScreen({ route }: ScreenProps<ResetParams>) {
  useBackHeader(arrow);
  const { token, uid } = route.params?.data ?? {};
  return token && uid ? <NewPassword token={token} uid={uid} /> : <IncompleteLink />;
}

function IncompleteLink() {
  return (
    <FormPage
      button={<FormButton title="forgot_password_title" onPress={() => openRoute('ForgetPasswordScreen')} />}
    >
      <PictureView picture={Images.fbError} width={240} height={200} style={styles.picture} />
      <AppText tKey="reset_password_bad_link" accessibilityRole="header" title bold dark centered />
      <AppText tKey="reset_password_bad_link_hint" centered lh={20} style={styles.hint} />
    </FormPage>
  );
}

function NewPassword({ token, uid }: { token: string; uid: string }) {
  const t = useT();
  const form = useFormik({
    initialValues: EMPTY_RESET,
    validationSchema: () => resetPasswordSchema(t),
    onSubmit: async (values) => {
      const password = values.password.trim();
      const answer = await api.passwordResetConfirm({ token, uid, password, confirmPassword: password });
      if (!answer.ok) return showFlashMessage(t(resetFailure(answer.problem, answer.data?.errors)), 'danger');
      showFlashMessage(t('reset_password_done'), 'success');
      openLanding();
    },
  });
  const { password, confirmPassword } = form.values;

  return (
    <FormPage
      button={
        <SubmitButton
          form={form}
          title="reset_password_btn"
          isValid={password !== '' && confirmPassword !== ''}
        />
      }
    >
      <FormHeader title="reset_password_title" />
      <PasswordInput
        formikProps={form}
        formikKey="password"
        label="form_label_password"
        placeholder="*********"
      />
      <Guide />
      <PasswordInput
        formikProps={form}
        formikKey="confirmPassword"
        label="reset_password_confirm_label"
        placeholder="*********"
      />
    </FormPage>
  );
}

/** What counts stands between stars in the text. */
function Guide() {
  const parts = useT()('reset_password_guide').split('*');
  return (
    <AppText lh={20} style={[SignUpStyles.passwordGuide, styles.guide]}>
      {parts.map((part, index) => (
        <AppText key={part} semiBold={index % 2 === 1}>
          {part}
        </AppText>
      ))}
    </AppText>
  );
}

const styles = StyleSheet.create({
  arrow: { marginLeft: Metrics.section },
  picture: { alignSelf: 'center', marginBottom: Metrics.section },
  hint: { marginTop: Metrics.halfSection },
  guide: { marginBottom: Metrics.doubleSection },
});
