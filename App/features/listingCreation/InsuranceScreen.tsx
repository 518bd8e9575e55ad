import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { insuranceOf } from 'App/domain/car/hostListing';
import { InsuranceFields, type InsuranceForm } from 'App/domain/car/InsuranceFields';
import { amountOf, insuranceTypes, LEAST_INSURED } from 'App/domain/car/insurance';
import { PaperField } from 'App/domain/car/PaperField';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { UploadsNote } from 'App/domain/photo/UploadsNote';
import { openRoute } from 'App/navigation/openRoute';
import type { ListingInsurance, Media } from 'App/services/records';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { SwitchRow } from 'App/ui/forms/SwitchRow';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTitles } from './StepTitles';
import { useListingPage, useTyped } from './useListingPage';

/** The car's own insurance. In Indonesia a car without one can be shared, too. */
export default function InsuranceScreen() {
  const { code } = useCountry();
  const { form, insurance, changePolicy, isUploading, onUploading } = useInsuranceForm();
  const [isCovered, setCovered] = useState(code !== 'ID' || insurance !== undefined);
  const { insuranceType, insuredAmount } = form.values;
  const isFilled = Boolean(insurance?.media?.length && insuranceType && insuredAmount) && !isUploading;
  const goOnWithout = () => openRoute('AdditionalProtectionScreen', { insuranceCovered: false });
  return (
    <FormPage
      form={form}
      button={
        isCovered ? (
          <>
            <UploadsNote areUnderWay={isUploading} />
            <SubmitButton form={form} title="next_btn" isValid={isFilled} />
          </>
        ) : (
          <FormButton title="next_btn" onPress={goOnWithout} />
        )
      }
    >
      <StepTitles title="insurance_title" />
      {code === 'ID' && (
        <View style={styles.cover}>
          <SwitchRow title="insurance_my_car_has_insurance" value={isCovered} onSwitch={setCovered} />
        </View>
      )}
      {isCovered && (
        <>
          <PaperField
            title="upload_insurance_policy"
            papers={insurance?.media}
            onChange={changePolicy}
            onUploading={onUploading}
            onlyPhotos
            sample={{ title: 'sample', picture: Images.docsSample }}
          />
          <InsuranceFields form={form} country={code ?? 'MY'} />
        </>
      )}
    </FormPage>
  );
}

function useInsuranceForm() {
  const t = useT();
  const { code: country = 'MY' } = useCountry();
  const { listing, enter, enterFiles, handOn, isUploading, onUploading } = useListingPage('insurance');
  const insurance = insuranceOf(listing);
  const withFields = (fields: ListingInsurance) => ({ listingInsurance: { ...insurance, ...fields } });
  const initialValues: InsuranceForm = {
    insuranceType: insuranceTypes(t).find(({ slug }) => slug === insurance?.type) ?? null,
    insuredAmount: insurance?.insuredAmount ?? '',
  };
  const form = useFormik({
    initialValues,
    validate: ({ insuredAmount }) =>
      (amountOf(insuredAmount, country) ?? 0) < LEAST_INSURED[country]
        ? { insuredAmount: t(country === 'ID' ? 'insured_amount_too_low_id' : 'insured_amount_too_low') }
        : {},
    onSubmit: async ({ insuranceType, insuredAmount }) => {
      handOn(
        withFields({
          type: insuranceType?.slug,
          insuredAmount: String(amountOf(insuredAmount, country)),
          insurancePackage: insurance?.insurancePackage ?? 'extra-protection',
        }),
      );
      openRoute('AdditionalProtectionScreen', country === 'ID' ? { insuranceCovered: true } : undefined);
    },
  });
  useTyped(form.values, ({ insuranceType, insuredAmount }) =>
    enter(withFields({ type: insuranceType?.slug, insuredAmount })),
  );
  const changePolicy = (photos: Media[], mode?: 'remove') =>
    enterFiles((now) => {
      const held = insuranceOf(now);
      return { listingInsurance: { ...held, media: changePhotos(held?.media, photos, mode) } };
    }, mode);
  return { form, insurance, changePolicy, isUploading, onUploading };
}

const styles = StyleSheet.create({ cover: { marginBottom: Metrics.doubleSection } });
