import { useT } from 'App/base/translations/Translator';
import { useAppSelector } from 'App/state';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { useFormik } from 'formik';
import { StyleSheet } from 'react-native';
import { StepTitles } from './StepTitles';
import { useKeepTyped } from './useKeepTyped';
import { useSaveStep } from './useSaveStep';

/** What the host says of the car. With it the listing is saved for the first time. */
export default function DescriptionScreen() {
  const t = useT();
  const description = useAppSelector(({ car }) => car.activeData?.description) ?? '';
  const { submit } = useSaveStep('details');
  const form = useFormik({ initialValues: { description }, onSubmit: submit });
  useKeepTyped(form.values, (values) => values);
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
