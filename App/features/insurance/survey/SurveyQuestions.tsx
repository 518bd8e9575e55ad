/*
 * Draws the questions of the insurance survey as a numbered list, bound to a form that the parent
 * owns. The fields read and write that form by their `formikKey`, so no answers are kept here.
 * Which answers are needed and what is finally sent is decided in `surveyRules`, which also
 * supplies the options for insurers, expiry months and discounts; the car brands come from the
 * app's state.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useAppSelector } from 'App/state';
import { SettingSelectors } from 'App/state/setting';
import { FormikCheckboxGroup } from 'App/ui/forms/FormikCheckboxGroup';
import { FormikRadioGroup } from 'App/ui/forms/FormikRadioGroup';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import type { FormHandle } from 'App/ui/forms/formHandle';
import { FormSelectField } from 'App/ui/forms/SelectField';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { asksForOthers, expiryMonths, INSURERS, NO_CLAIM_DISCOUNTS, type SurveyForm } from './surveyRules';

/**
 * The key is what the form keeps as `carAge`, and the text is merely shown, so a new wording does
 * not change the answers.
 */
const AGES: [key: string, text: TextKey][] = [
  ['1-5', 'insurance_survey_age_1'],
  ['6-10', 'insurance_survey_age_6'],
  ['10+', 'insurance_survey_age_10'],
];

/**
 * The form keeps the ticked slugs in one string with commas between them, as in
 * 'replacement-car,cash-rebate', so a slug may not contain a comma. Ticking 'others' makes its
 * text field appear.
 */
const BENEFITS: [slug: string, text: TextKey][] = [
  ['cash-rebate', 'insurance_survey_rebate'],
  ['concierge', 'insurance_survey_concierge'],
  ['replacement-car', 'insurance_survey_car'],
  ['partner-benefits', 'insurance_survey_partners'],
  ['others', 'insurance_survey_others'],
];

interface SurveyQuestionsProps {
  form: FormHandle<SurveyForm>;
  /** Members whose identity card was checked are not asked for its number. */
  asksForIdentity: boolean;
}

export function SurveyQuestions({ form: formikProps, asksForIdentity }: SurveyQuestionsProps) {
  const t = useT();
  const brands = useAppSelector(({ setting }) => SettingSelectors.getBrands(setting));
  const placeholder = t('insurance_survey_select');
  // A question that is not asked stands here as `false` and is dropped before the numbering. With
  // the identity number there are eight questions and the age of the car is number 2; without it
  // there are seven and the age is number 1.
  const questions: ReactNode[] = [
    asksForIdentity && (
      <FormTextInput
        {...{ formikProps, formikKey: 'icnumber', label: 'insurance_survey_ic' }}
        placeholder="123456-12-1234"
        maxLength={100}
      />
    ),
    <FormikRadioGroup
      key="age"
      {...{ formikProps, formikKey: 'carAge', label: 'insurance_survey_age' }}
      options={AGES.map(([key, text]) => ({ key, text: t(text) }))}
    />,
    <FormSelectField
      key="brand"
      {...{ formikProps, formikKey: 'brand', label: 'insurance_survey_brand', placeholder }}
      options={brands}
    />,
    <FormTextInput
      key="model"
      {...{ formikProps, formikKey: 'model', label: 'insurance_survey_model' }}
      placeholder={t('insurance_survey_model_example')}
      maxLength={100}
    />,
    <FormSelectField
      key="insurer"
      {...{ formikProps, formikKey: 'currentInsurance', label: 'insurance_survey_insurer', placeholder }}
      options={INSURERS}
    />,
    <FormSelectField
      key="expiry"
      {...{ formikProps, formikKey: 'currentInsuranceExpiry', label: 'insurance_survey_expiry' }}
      placeholder="MM / YYYY"
      options={expiryMonths()}
    />,
    <FormSelectField
      key="ncd"
      {...{ formikProps, formikKey: 'ncd', label: 'insurance_survey_ncd', placeholder }}
      options={NO_CLAIM_DISCOUNTS}
    />,
    <BenefitQuestion key="benefits" form={formikProps} />,
  ];
  // Filtering has to come before `map`, or the numbers would have a gap. Should `asksForIdentity`
  // change while the survey is open, the later questions would move to other keys and be mounted
  // anew.
  return questions.filter(Boolean).map((question, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the questions stay while the survey is open
    <View key={index} style={styles.question}>
      <AppText tKey="insurance_survey_number" value={{ value: index + 1 }} caption lighter />
      {question}
    </View>
  ));
}

/**
 * Shows the error for the ticked benefits itself, between the boxes and the text field. Unticking
 * 'others' hides the field but does not clear its text here; `answersOf` leaves that text out of
 * what is sent.
 */
function BenefitQuestion({ form }: { form: FormHandle<SurveyForm> }) {
  const t = useT();
  return (
    <>
      <FormikCheckboxGroup
        {...{ formikProps: form, formikKey: 'benefits', label: 'insurance_survey_benefits' }}
        isMulti
        options={BENEFITS.map(([slug, text]) => ({ slug, text: t(text) }))}
        checkBoxKey="slug"
        checkBoxText="text"
      />
      {form.errors.benefits && <AppText error>{form.errors.benefits}</AppText>}
      {asksForOthers(form.values) && (
        <FormTextInput
          {...{ formikProps: form, formikKey: 'others' }}
          placeholder={t('insurance_survey_others_hint')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ question: { gap: 4, marginBottom: Metrics.section } });
