/*
 * Collects the name, birth date, phone number and nationality for a sign-up. `usePersonalStep`
 * owns the form and what belongs to it, such as the dial code and the nationality, and the fields
 * report back to it. People who came by a social sign-in see more fields here, because they have
 * not been through `RegistrationScreen`. The notes under the name depend on the country and on
 * where the name came from.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { PhoneNumberInput } from 'App/ui/forms/PhoneNumberInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { BirthDateField } from './BirthDateField';
import { NationalityPicker } from './NationalityPicker';
import { isFilledIn } from './personalForm';
import { SignUpDealCard } from './SignUpDealCard';
import { SignUpSteps } from './SignUpSteps';
import { type PersonalParams, usePersonalStep } from './usePersonalStep';

/**
 * Derived from the hook, so the props of the parts below follow it when it changes.
 */
type Step = ReturnType<typeof usePersonalStep>;

export default function PersonalDetailScreen({ route: { params } }: ScreenProps<PersonalParams>) {
  const step = usePersonalStep(params);
  const { form, deal, country } = step;
  // Adds the email, the referral code and the deal card, which the other path has already shown on
  // `RegistrationScreen`. The card also needs a deal that isn't empty.
  const { isSocial } = params;

  return (
    <FormPage
      form={form}
      button={<SubmitButton form={form} title="submit_btn" isValid={isFilledIn(form.values, country)} />}
    >
      <SignUpSteps step={2} />
      <FormHeader title="personal_details_title" />
      <NameFields form={form} />
      <NameNotes country={country} isFromApple={params.socialData?.provider === 'apple'} />
      <BirthDateField formikProps={form} formikKey="dob" label="form_label_dob" />
      {isSocial && (
        <FormTextInput
          formikProps={form}
          formikKey="email"
          label="form_label_email"
          placeholder="aina@example.com"
          keyboardType="email-address"
        />
      )}
      <PhoneNumberInput
        formikProps={form}
        formikKey="phoneNumber"
        label="form_label_phone"
        firstCode={step.firstPhoneCode}
        setPhoneCode={step.setPhoneCode}
        onEndEditing={step.onPhoneEntered}
      />
      <NationalityPicker
        label="form_label_nationality"
        first={step.nationality}
        setCountryCode={step.setNationality}
      />
      {isSocial && (
        <FormTextInput
          formikProps={form}
          formikKey="referralCode"
          label="form_label_refferal"
          placeholder="AINA25"
        />
      )}
      {isSocial && deal !== '' && <SignUpDealCard uuid={deal} />}
    </FormPage>
  );
}

function NameFields({ form }: Pick<Step, 'form'>) {
  const t = useT();
  // `as const` keeps `'words'` as a literal type; as a plain string it would not fit
  // `autoCapitalize`. The shared style gives both fields the same width.
  const shared = { formikProps: form, autoCapitalize: 'words', style: styles.name } as const;
  return (
    <View style={styles.names}>
      <FormTextInput
        {...shared}
        formikKey="firstName"
        label="form_label_name"
        placeholder={t('form_label_first_name')}
      />
      <FormTextInput
        {...shared}
        formikKey="lastName"
        label="empty_key"
        placeholder={t('form_label_last_name')}
      />
    </View>
  );
}

/**
 * There are four cases. A name from Apple gets no note about matching an identity document, so for
 * `ID` only the single-word note remains. Any other name gets the matching note, and for `ID`
 * both.
 */
function NameNotes({ country, isFromApple }: { country?: string; isFromApple: boolean }) {
  // A country that isn't known yet counts as not Indonesian, so the `details_should_match_my` text
  // is the default.
  const isIndonesian = country === 'ID';
  // Returns early because an empty `View` would still take up the margin below the notes.
  if (isFromApple && !isIndonesian) return null;
  return (
    <View style={styles.notes}>
      {!isFromApple && (
        <AppText tKey={isIndonesian ? 'details_should_match_id' : 'details_should_match_my'} small error />
      )}
      {isIndonesian && <AppText tKey="details_single_word_name_notes" small error />}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', gap: Metrics.section },
  name: { flex: 1 },
  notes: { gap: Metrics.halfSection, marginBottom: Metrics.section },
});
