import { toggled } from 'App/base/toggled';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { FeatureTile } from 'App/domain/car/FeatureTile';
import { OPTIONAL_FEATURES } from 'App/domain/car/optionalFeatures';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { StepTitles } from './StepTitles';
import { withOptional } from './specifications';
import { useListingPage, useTyped } from './useListingPage';

/** The number plate, which must not be listed yet, and what else the car offers. */
export default function MoreDetailsScreen() {
  const t = useT();
  const { code } = useCountry();
  const { listing, joined, enter, handOn } = useListingPage('details');
  const { submit } = useSubmit({
    send: ({ registrationNo }: { registrationNo: string }) => api.registraionCheck({ registrationNo }),
    onDone: () => {
      handOn({ ...form.values, features: withOptional(form.values.features, joined.features) });
      openRoute('DescriptionScreen');
    },
    onRefused: (_, say) => say(t('number_plate_exists')),
  });
  const form = useFormik({
    initialValues: { registrationNo: listing.registrationNo ?? '', features: listing.features ?? [] },
    validate: (values) =>
      values.registrationNo.trim() ? {} : { registrationNo: t('number_plate_required') },
    onSubmit: submit,
  });
  useTyped(form.values, enter);
  // Toll cards of that kind exist in Malaysia only.
  const offered = OPTIONAL_FEATURES.filter(({ slug }) => code !== 'ID' || slug !== 'card-tng');
  return (
    <FormPage
      form={form}
      button={<SubmitButton form={form} title="next_btn" isValid={form.values.registrationNo !== ''} />}
    >
      <StepTitles title="more_details_title" />
      <FormTextInput
        formikProps={form}
        formikKey="registrationNo"
        label="form_label_number_plate"
        placeholder={code === 'ID' ? 'BP1478HD' : 'WRR7146'}
        autoCapitalize="characters"
      />
      <AppText tKey="form_number_plate_sub" caption lighter style={styles.note} />
      <AppText tKey="feature_title" bold />
      <View style={styles.features}>
        {offered.map((feature) => (
          <FeatureTile
            key={feature.slug}
            item={feature}
            selectedItems={form.values.features}
            selectFeature={({ slug }) =>
              void form.setFieldValue('features', toggled(form.values.features, slug))
            }
            customStyle={styles.feature}
          />
        ))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: Metrics.doubleSection },
  features: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: Metrics.halfSection },
  feature: { margin: 5 },
});
