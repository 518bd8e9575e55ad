import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { insuranceOf } from 'App/domain/car/hostListing';
import { InsuranceFields, type InsuranceForm } from 'App/domain/car/InsuranceFields';
import { amountOf, insuranceTypes, LEAST_INSURED } from 'App/domain/car/insurance';
import { PaperField } from 'App/domain/car/PaperField';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { openRoute } from 'App/navigation/openRoute';
import type { ListingInsurance, Media } from 'App/services/records';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { SwitchRow } from 'App/ui/forms/SwitchRow';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { StepTitles } from './StepTitles';
import { useKeepTyped } from './useKeepTyped';

/** The car's own insurance. In Indonesia a car without one can be shared, too. */
export default function InsuranceScreen() {
  const { code } = useCountry();
  const isInsured = useAppSelector(({ car }) => Boolean(insuranceOf(car.activeData ?? {})));
  const [isCovered, setCovered] = useState(code !== 'ID' || isInsured);
  const { form, policy, addPolicy } = useInsuranceForm();
  const isFilled = Boolean(policy?.length && form.values.insuranceType && form.values.insuredAmount);
  const goOnWithout = () => openRoute('AdditionalProtectionScreen', { insuranceCovered: false });
  return (
    <FormPage
      form={form}
      button={
        isCovered ? (
          <SubmitButton form={form} title="next_btn" isValid={isFilled} />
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
            papers={policy}
            onChange={addPolicy}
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
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const insurance = useAppSelector(({ car }) => insuranceOf(car.activeData ?? {}));
  const change = (fields: ListingInsurance) => {
    const held = insuranceOf(store.getState().car.activeData ?? {});
    dispatch(CarActions.carSet({ listingInsurance: { ...held, ...fields } }));
  };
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
    onSubmit: ({ insuranceType, insuredAmount }) => {
      change({
        type: insuranceType?.slug,
        insuredAmount: String(amountOf(insuredAmount, country)),
        insurancePackage: insurance?.insurancePackage ?? 'extra-protection',
      });
      openRoute('AdditionalProtectionScreen', country === 'ID' ? { insuranceCovered: true } : undefined);
    },
  });
  useKeepTyped(form.values, ({ insuranceType, insuredAmount }) => ({
    listingInsurance: { ...insurance, type: insuranceType?.slug, insuredAmount },
  }));
  return {
    form,
    policy: insurance?.media,
    addPolicy: (photos: Media[], mode?: 'remove') => {
      // The host may have removed another photo since the upload began: the new one joins those that are left.
      const held = insuranceOf(store.getState().car.activeData ?? {})?.media;
      change({ media: changePhotos(held, photos, mode) });
    },
  };
}

const styles = StyleSheet.create({ cover: { marginBottom: Metrics.doubleSection } });
