/*
 * Collects the remaining answers for a quote in a Formik form and goes on to the quote's overview
 * once one is given. The car's variants come from the lookup in `params.search`, and the other
 * choices from `quoteRequest`. Each change is also written to `answered`, outside the component,
 * from where a later visit for the same lookup starts. A refusal opens a window whose button
 * leaves the insurance flow, while too many claims replace the submit button before anything is
 * sent.
 */
import { sharedValue } from 'App/base/sharedValue';
import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { FormSelectField } from 'App/ui/forms/SelectField';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { askForQuote } from './askForQuote';
import { CannotProceed } from './CannotProceed';
import { RefusalWindow } from './FullWindow';
import { leaveInsurance } from './leaveInsurance';
import type { AdditionalInfoParams } from './params';
import {
  claimCounts,
  genders,
  type InfoForm,
  isWhole,
  maritalStatuses,
  occupations,
  type WholeInfo,
} from './quoteRequest';

/** With so many claims, the insurer gives no quote online. */
const MOST_CLAIMS = 2;

/**
 * A list of one leaves nothing to choose, so that option is filled in. With none or with two or
 * more, the result is null and the field stays open.
 */
const only = <T,>(options: readonly T[]): T | null => (options.length === 1 ? (options[0] ?? null) : null);

/**
 * The answers for the car that was looked up last. Whoever goes back from the quote to change an add-on finds them again. The
 * next member on this phone does not, even if they ask for the same car: that is another lookup.
 */
const answered = sharedValue<{ lookup: string; info: InfoForm } | null>(null);

/** Asks what the insurer needs to know besides, and requests the quote. */
export default function InsuranceAdditionalInfoScreen({
  route: { params },
}: ScreenProps<AdditionalInfoParams>) {
  useScreenView('ZG_additional_info');
  const t = useT();
  const { search_id: lookup, vehicleData, avVariantList } = params.search;
  // Both lists get a `name` for the select fields and keep all their own fields, so the chosen row
  // can still give its `SumInsured`.
  const variants = avVariantList.VariantGrp.map((row) => ({ ...row, name: row.Variant }));
  const nvics = vehicleData.nvicList.map((row) => ({ ...row, name: row.vehicleVariant }));
  const [reason, setReason] = useState<string>();
  // The form's answers are joined here with what earlier screens chose: `askForQuote` gets both.
  const { submit } = useSubmit({
    send: (info: WholeInfo) => askForQuote(params, info),
    onDone: (quote) => {
      // The selections go along with the quote, for the next screen to use.
      const { selectedProduct, selectedCoverage, selectedAddons } = params;
      openRoute('InsuranceQuoteOverviewScreen', { quote, selectedProduct, selectedCoverage, selectedAddons });
    },
    // `RefusalWindow` opens for anything but undefined, so a refusal without a message needs this
    // general text to be seen at all.
    onRefused: ({ message }) => setReason(message ?? t('something_went_wrong')),
  });
  // Read before the effect below overwrites it. Later renders read it again without effect on the
  // fields, since Formik takes new initial values only with `enableReinitialize`.
  const earlier = answered.get();
  // Null stands for a question not yet answered. The two car fields may be filled from the start,
  // if the lookup found just one row.
  const unanswered: InfoForm = {
    occupation: null,
    maritalStatus: null,
    gender: null,
    noOfClaims: null,
    av: only(variants),
    nvic: only(nvics),
  };
  const form = useFormik({
    initialValues: earlier?.lookup === lookup ? earlier.info : unanswered,
    // `isWhole` also narrows the type: `submit` takes a `WholeInfo`, in which nothing is open any
    // more.
    onSubmit: async (info) => {
      if (isWhole(info)) await submit(info);
    },
  });
  // Runs after the first render too, so the answers of another lookup are replaced as soon as this
  // screen opens.
  useEffect(() => answered.set({ lookup, info: form.values }), [form.values]);
  const { av, noOfClaims } = form.values;
  // Until the question is answered, `Number(undefined)` is NaN, and NaN >= 2 is false, so the
  // normal button shows. A sent value of 1 also passes, while 2 is already too many.
  const hasManyClaims = Number(noOfClaims?.sent) >= MOST_CLAIMS;
  const selectOne = t('insurance_select_one');
  const select = t('insurance_select');
  // The sum insured is no form value but follows from the chosen series: a `SumInsured` of 20110
  // shows as "RM 20110", and without a series the placeholder shows. The claims warning takes the
  // place of the submit button, so changing the answer brings the button back.
  return (
    <TitledPage title="insurance_info_title">
      <FormPage
        form={form}
        button={
          hasManyClaims ? (
            <CannotProceed text="insurance_many_claims" />
          ) : (
            <SubmitButton form={form} title="next_btn" isValid={isWhole(form.values)} />
          )
        }
      >
        <AppText tKey="insurance_info_text" lh={20} style={styles.text} />
        <FormSelectField
          formikProps={form}
          formikKey="occupation"
          label="insurance_occupation"
          placeholder={selectOne}
          options={occupations(t)}
        />
        <FormSelectField
          formikProps={form}
          formikKey="maritalStatus"
          label="insurance_marital"
          placeholder={selectOne}
          options={maritalStatuses(t)}
        />
        <FormSelectField
          formikProps={form}
          formikKey="gender"
          label="insurance_gender"
          placeholder={select}
          options={genders(t)}
        />
        <FormSelectField
          formikProps={form}
          formikKey="av"
          label="insurance_series"
          placeholder={select}
          options={variants}
        />
        <FormTextInput
          disabled
          label="insurance_sum_insured_label"
          placeholder="RM 20110.00"
          value={av ? `RM ${av.SumInsured ?? ''}` : ''}
        />
        <FormSelectField
          formikProps={form}
          formikKey="nvic"
          label="insurance_nvic"
          placeholder={select}
          options={nvics}
        />
        <FormSelectField
          formikProps={form}
          formikKey="noOfClaims"
          label="insurance_claims"
          placeholder={selectOne}
          options={claimCounts(t)}
        />
      </FormPage>
      <RefusalWindow reason={reason} button="insurance_back_home" onPress={leaveInsurance} />
    </TitledPage>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: Metrics.section } });
