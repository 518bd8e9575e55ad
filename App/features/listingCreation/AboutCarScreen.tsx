import { settings } from 'App/base/settings';
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { PaperField } from 'App/domain/car/PaperField';
import { openRoute } from 'App/navigation/openRoute';
import { openAddress } from 'App/platform/address';
import type { AppSettings } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import SettingActions from 'App/state/setting';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SelectField } from 'App/ui/forms/SelectField';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { HintRow } from 'App/ui/lists/HintRow';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTitles } from './StepTitles';
import { listingWith, specificationOptions, specificationsOf } from './specifications';
import { useKeepTyped } from './useKeepTyped';
import { useListingPapers } from './useListingPapers';

/** The car's papers, and what kind of car it is. */
export default function AboutCarScreen() {
  const dispatch = useAppDispatch();
  const { list, fetching } = useAppSelector(({ setting }) => setting);
  if (list) return <CarForm offered={list} />;
  if (fetching) return <LoadingIndicator />;
  return <LoadFailure onRetry={() => dispatch(SettingActions.settingRequest())} />;
}

function useCarForm(offered: AppSettings) {
  const t = useT();
  const dispatch = useAppDispatch();
  const listing = useAppSelector(({ car }) => car.activeData) ?? {};
  const options = specificationOptions(offered, t, local().year());
  const form = useFormik({
    initialValues: specificationsOf(options, listing),
    validate: ({ model }) => (model.trim() ? {} : { model: t('car_model_required') }),
    onSubmit: (values) => {
      dispatch(CarActions.carSet(withChoices(values)));
      openRoute('InsuranceScreen');
    },
  });
  const withChoices = (values: typeof form.values) => listingWith(values, options, listing);
  useKeepTyped(form.values, withChoices);
  return { form, options };
}

function CarForm({ offered }: { offered: AppSettings }) {
  const { code } = useCountry();
  const { form, options } = useCarForm(offered);
  const papers = useAppSelector(({ car }) => car.activeData);
  const needed =
    code === 'MY' ? [papers?.carGrant, papers?.roadTax] : [papers?.registrationNumberCertificate];
  const isValid = needed.every((list) => list?.length) && form.values.model !== '';
  const select = (key: keyof typeof LABELS) => (
    <SelectField
      formikProps={form}
      formikKey={key}
      label={`form_label_${LABELS[key]}`}
      options={options[key]}
    />
  );
  return (
    <FormPage form={form} button={<SubmitButton form={form} title="next_btn" isValid={isValid} />}>
      <StepTitles title="about_your_car_title" />
      {code === 'MY' ? <MalaysianPapers /> : <IndonesianPapers />}
      <SpecificationsTitle />
      <View style={styles.row}>
        {select('year')}
        {select('brand')}
      </View>
      <FormTextInput
        formikProps={form}
        formikKey="model"
        label="form_label_model"
        placeholder="Sonata 2.4G"
      />
      {select('transmission')}
      {select('drivetrain')}
      <View style={styles.row}>
        {select('seats')}
        {select('type')}
      </View>
      {select('fuel')}
      {select('mileage')}
    </FormPage>
  );
}

/** Ends of translation keys that begin with "form_label_". */
const LABELS = {
  ...{ year: 'year', brand: 'brand', transmission: 'transmission', drivetrain: 'drivetrain' },
  ...{ seats: 'seats', type: 'type', fuel: 'fuel_type', mileage: 'mileage' },
} as const;

function MalaysianPapers() {
  return (
    <>
      <PaperField
        title="upload_car_grant"
        {...useListingPapers('carGrant')}
        sample={{ title: 'car_grant_sample', picture: Images.carGrant }}
      />
      <PaperField
        title="upload_road_tax"
        {...useListingPapers('roadTax')}
        sample={{ title: 'roadtax_sample', picture: Images.taxSample }}
      />
    </>
  );
}

const explainPowerOfAttorney = () => void openAddress(settings.POWER_OF_ATTORNEY_URL).catch(console.warn);

function IndonesianPapers() {
  return (
    <>
      <PaperField
        title="form_label_ownership_book"
        {...useListingPapers('ownershipBook')}
        onHintPress={explainPowerOfAttorney}
      />
      <PaperField
        title="form_label_registration_cert"
        {...useListingPapers('registrationNumberCertificate')}
        sample={{ title: 'form_label_registration_cert', picture: Images.newIndoRoadtaxSample }}
      />
    </>
  );
}

function SpecificationsTitle() {
  const [areTipsShown, setTipsShown] = useState(false);
  const close = () => setTipsShown(false);
  return (
    <>
      <HintRow title="specificaiton_title" icon={Images.hint} onHintPress={() => setTipsShown(true)} />
      <ConfirmDialog
        visible={areTipsShown}
        title="tips"
        content="model_sample_hints"
        btnText="CLOSE"
        onConfirmation={close}
        hideModal={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.section },
});
