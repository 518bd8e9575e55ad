/*
 * Leads the member through a survey in three steps: an introduction, the questions and a thank-you
 * page. The form sends its answers through `sendSurvey`, which stores them and then asks for a
 * promo in return. Whether the promo was granted travels back through `onSent` to the screen,
 * which keeps it and hands it to the last page. That page words its text and button by it, and
 * opens the promo list if there is one. Analytics events mark the start of the questions and the
 * sending of the answers.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { FormPage } from 'App/ui/forms/FormPage';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SurveyQuestions } from './survey/SurveyQuestions';
import { answersOf, EMPTY_SURVEY, findGaps, isComplete, type SurveyForm } from './survey/surveyRules';

/**
 * The steps run one way: nothing sets 'intro' again, and the back arrow uses the same action
 * during the questions as in the introduction.
 */
type Step = 'intro' | 'questions' | 'thanks';

/** Asks members about their car and its insurance, and thanks them with a promo. */
export default function InsuranceSurveyScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  const [step, setStep] = useState<Step>('intro');
  const [isRewarded, setRewarded] = useState(false);
  // The event is tied to this press, not to the opening of the screen, so members who turn away at
  // the introduction aren't counted.
  const start = () => {
    setStep('questions');
    streamEvent({ data: { type: 'insurance_survey_view' } });
  };
  const thank = (hasPromo: boolean) => {
    setRewarded(hasPromo);
    setStep('thanks');
  };

  // The last page is drawn apart from the others, since it has its own full background and no
  // header with a back arrow. The form is unmounted at this point, so its answers are gone.
  if (step === 'thanks') return <Thanks isRewarded={isRewarded} />;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      {step === 'questions' ? (
        <Survey onSent={thank} />
      ) : (
        <View style={[styles.page, { paddingBottom: bottom + Metrics.section }]}>
          <View style={styles.content}>
            <PictureView picture={Images.consentForm} size={180} />
            <AppText
              tKey="insurance_survey_cover_note"
              accessibilityRole="header"
              subheader
              bold
              dark
              centered
              lh={24}
            />
            <AppText tKey="insurance_survey_privacy" italic centered lh={20} />
          </View>
          <Button large outline title="insurance_survey_later_btn" onPress={goBack} />
          <Button large title="insurance_survey_ready_btn" onPress={start} />
        </View>
      )}
    </View>
  );
}

/** Sends the answers. Says whether the member has got the promo for them. */
async function sendSurvey(form: SurveyForm): Promise<Outcome<boolean>> {
  const sent = await api.postInsuranceSurvey(answersOf(form));
  // If the answers weren't accepted, the failure is returned here: no promo is asked for and no
  // event is sent.
  if (!sent.ok) return outcomeOf<boolean>(sent);
  // Has to follow the first request, because the promo refers to the id that the stored survey was
  // given.
  const promo = await api.addPromoWithReference({ type: 'insurance-survey', reference: sent.data.id });
  streamEvent({ data: { type: 'insurance_survey_submit' } });
  // A refused promo still counts as done, with false as its data. The answers are already stored
  // by then, and reporting a failure would invite the member to send them twice.
  return { kind: 'done', data: promo.ok };
}

function Survey({ onSent }: { onSent: (isRewarded: boolean) => void }) {
  const t = useT();
  const isVerified = useAppSelector(({ user }) => user.info?.kycStatus === 'approved');
  // Kept in state without a setter, so the first value holds for the life of the form. If the
  // member's status becomes 'approved' meanwhile, the questions about identity don't vanish from
  // under them.
  const [asksForIdentity] = useState(!isVerified);
  const { submit } = useSubmit({ send: sendSurvey, onDone: onSent });
  const form = useFormik({ initialValues: EMPTY_SURVEY, onSubmit: submit });
  // Gaps are found in all the values, but just those of touched fields are kept, so that a fresh
  // form isn't full of errors. With two gaps and one of those fields touched, one error is shown.
  const gaps = Object.entries(findGaps(form.values)).filter(([field]) => field in form.touched);
  // A copy of the form with two parts replaced: `errors` holds the translated gaps instead of
  // Formik's own, and `setFieldValue` also marks the field as touched. The questions get this
  // copy, while the page and the button get the original.
  const fields = {
    ...form,
    errors: Object.fromEntries(gaps.map(([field, text]) => [field, t(text)])),
    setFieldValue: (field: string, value: unknown) => {
      // The last argument tells Formik not to validate at this point, when the new value isn't in
      // yet. The promise is dropped on purpose; callers get the one from `setFieldValue`.
      void form.setFieldTouched(field, true, false);
      return form.setFieldValue(field, value);
    },
  };
  // The button checks the values themselves, not the errors shown, because a gap in an untouched
  // field is hidden but still has to block sending.
  return (
    <FormPage
      form={form}
      button={
        <SubmitButton form={form} title="insurance_survey_done_btn" isValid={isComplete(form.values)} />
      }
    >
      <View style={styles.heading}>
        <PictureView picture={Images.carShield} size={72} />
        <AppText tKey="insurance_survey_title" accessibilityRole="header" bold title dark shrink />
      </View>
      <SurveyQuestions form={fields} asksForIdentity={asksForIdentity} />
    </FormPage>
  );
}

/**
 * The promo shows in three places that must agree: the extra text, the button's title and where
 * the button leads.
 */
function Thanks({ isRewarded }: { isRewarded: boolean }) {
  const { top, bottom } = useSafeAreaInsets();
  const leave = () => {
    // The main tabs are opened in both cases. The promo list has to come second, so that a
    // rewarded member ends up on it rather than on the tabs.
    openRoute('AppTab');
    if (isRewarded) openRoute('AllPromoScreen', { type: 'profile' });
  };
  return (
    <GradientView style={[styles.page, { paddingTop: top, paddingBottom: bottom + Metrics.section }]}>
      <View style={styles.content}>
        <PictureView picture={Images.happyFriends} size={240} />
        <AppText tKey="insurance_survey_thanks" accessibilityRole="header" headline bold white centered />
        {isRewarded && (
          <MarkedText tKey="insurance_survey_reward" mark={{ semiBold: true }} white centered lh={20} />
        )}
      </View>
      <Button large title={isRewarded ? 'insurance_survey_promo_btn' : 'claim_okay_btn'} onPress={leave} />
    </GradientView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  page: { flex: 1, gap: Metrics.section, paddingHorizontal: Metrics.section },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Metrics.section },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    marginBottom: Metrics.section,
  },
});
