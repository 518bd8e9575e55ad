import { useT } from 'App/base/translations/Translator';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { useFormik } from 'formik';
import { StyleSheet } from 'react-native';
import { StepTitles } from './StepTitles';
import { useListingPage, useTyped } from './useListingPage';
import { useSaveStep } from './useSaveStep';

/** What the host says of the car. With it the listing is saved for the first time. */
export default function DescriptionScreen() {
  const t = useT();
  const { listing, enter } = useListingPage('description');
  const { description = '' } = listing;
  const { submit } = useSaveStep('description');
  const form = useFormik({ initialValues: { description }, onSubmit: submit });
  useTyped(form.values, enter);
  return (
    <FormPage
      form={form}
      button={<SubmitButton form={form} title="save_btn" isValid={form.values.description !== ''} />}
    >
      <StepTitles title="description_title" subtitle="description_subtitle" />
      <FormTextInput
        formikProps={form}
        formikKey="description"
        placeholder={t('create_listing_description_placeholder')}
        autoCapitalize="sentences"
        textAlignVertical="top"
        multiline
        inputStyles={styles.text}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ text: { height: 300 } });
