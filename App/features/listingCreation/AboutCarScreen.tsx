import { settings } from 'App/base/settings';
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { PaperField } from 'App/domain/car/PaperField';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { UploadsNote } from 'App/domain/photo/UploadsNote';
import { openRoute } from 'App/navigation/openRoute';
import { openAddress } from 'App/platform/address';
import type { AppSettings, Media } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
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
import { useListingPage, useTyped } from './useListingPage';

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
  const { listing, joined, enter, handOn, isUploading } = useListingPage('car');
  const options = specificationOptions(offered, t, local().year());
  const form = useFormik({
    initialValues: specificationsOf(options, listing),
    validate: ({ model }) => (model.trim() ? {} : { model: t('car_model_required') }),
    onSubmit: async (values) => {
      handOn(withChoices(values));
      openRoute('InsuranceScreen');
    },
  });
  const withChoices = (values: typeof form.values) => listingWith(values, options, joined);
  useTyped(form.values, (values) => enter(withChoices(values)));
  return { form, options, listing, isUploading };
}

function CarForm({ offered }: { offered: AppSettings }) {
  const { code } = useCountry();
  const { form, options, listing, isUploading } = useCarForm(offered);
  const needed =
    code === 'MY' ? [listing.carGrant, listing.roadTax] : [listing.registrationNumberCertificate];
  const isValid = needed.every((list) => list?.length) && form.values.model !== '' && !isUploading;
  const select = (key: keyof typeof LABELS) => (
    <SelectField
      formikProps={form}
      formikKey={key}
      label={`form_label_${LABELS[key]}`}
      options={options[key]}
    />
  );
  return (
    <FormPage
      form={form}
      button={
        <>
          <UploadsNote areUnderWay={isUploading} />
          <SubmitButton form={form} title="next_btn" isValid={isValid} />
        </>
      }
    >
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
  year: 'year',
  brand: 'brand',
  transmission: 'transmission',
  drivetrain: 'drivetrain',
  seats: 'seats',
  type: 'type',
  fuel: 'fuel_type',
  mileage: 'mileage',
} as const;

type PaperKind = 'carGrant' | 'roadTax' | 'ownershipBook' | 'registrationNumberCertificate';

/** One kind of papers, for a `PaperField`. */
function usePapers() {
  const { listing, enterFiles, onUploading } = useListingPage('car');
  return (kind: PaperKind) => ({
    papers: listing[kind],
    onUploading,
    onChange: (papers: Media[], mode?: 'remove') =>
      enterFiles((held) => ({ [kind]: changePhotos(held[kind], papers, mode) }), mode),
  });
}

function MalaysianPapers() {
  const papersOf = usePapers();
  return (
    <>
      <PaperField
        title="upload_car_grant"
        {...papersOf('carGrant')}
        sample={{ title: 'car_grant_sample', picture: Images.carGrant }}
      />
      <PaperField
        title="upload_road_tax"
        {...papersOf('roadTax')}
        sample={{ title: 'roadtax_sample', picture: Images.taxSample }}
      />
    </>
  );
}

const explainPowerOfAttorney = () => void openAddress(settings.POWER_OF_ATTORNEY_URL).catch(console.warn);

function IndonesianPapers() {
  const papersOf = usePapers();
  return (
    <>
      <PaperField
        title="form_label_ownership_book"
        {...papersOf('ownershipBook')}
        onHintPress={explainPowerOfAttorney}
      />
      <PaperField
        title="form_label_registration_cert"
        {...papersOf('registrationNumberCertificate')}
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
