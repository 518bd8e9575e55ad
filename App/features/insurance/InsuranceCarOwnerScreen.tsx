/*
 * Asks for the name and date of birth of the car's owner, the step between confirming the car and
 * choosing a product. The identity number was given earlier and is only shown, in a disabled
 * field. Formik holds the two answers, and on submit they are joined with that number into one
 * person and passed on with the search.
 */
import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { DateOfBirthInput } from 'App/ui/dates/DateOfBirthInput';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { useFormik } from 'formik';
import { object, string } from 'yup';
import type { CarParams } from './params';

interface OwnerForm {
  name: string;
  /** Null as long as the date is odd, or the owner under age. */
  dob: string | null;
}

/**
 * An empty string means not filled in yet, and null a date that was refused. Both are falsy, so
 * the checks below treat them alike.
 */
const EMPTY: OwnerForm = { name: '', dob: '' };

export default function InsuranceCarOwnerScreen({ route: { params } }: ScreenProps<CarParams>) {
  const { search, identityNumber } = params;
  useScreenView('ZG_personal_details');
  const t = useT();
  const form = useFormik({
    initialValues: EMPTY,
    // Built by a function because the message has to be translated first. Only the name has a rule
    // here; a missing date is caught by the button and by onSubmit.
    validationSchema: () => object({ name: string().required(t('insurance_owner_name_missing')) }),
    onSubmit: ({ name, dob }) => {
      if (name && dob) openRoute('InsuranceProductScreen', { search, person: { name, dob, identityNumber } });
    },
  });
  const { name, dob } = form.values;
  return (
    <TitledPage title="insurance_owner_title">
      <FormPage
        button={
          <FormButton title="next_btn" isValid={Boolean(name && dob)} onPress={() => form.handleSubmit()} />
        }
      >
        <FormTextInput
          formikProps={form}
          formikKey="name"
          label="insurance_owner_name"
          placeholder={t('insurance_owner_name_hint')}
          autoCapitalize="characters"
          maxLength={40}
        />
        <FormTextInput disabled label="insurance_owner_identity" value={identityNumber} />
        <DateOfBirthInput formikProps={form} formikKey="dob" label="form_label_dob" />
      </FormPage>
    </TitledPage>
  );
}
