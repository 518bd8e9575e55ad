/*
 * Renders the two insurance inputs of a form that the caller owns: checkboxes for the type and a
 * numeric field for the amount. Both are bound to the form handle by the names of its fields. The
 * country changes how the amount is presented, not the field it belongs to.
 */
import { useT } from 'App/base/translations/Translator';
import type { CountryCode } from 'App/services/records';
import { FormCheckboxGroup } from 'App/ui/forms/FormikCheckboxGroup';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import type { FormHandle } from 'App/ui/forms/formHandle';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { type InsuranceType, insuranceTypes, writeRupiah } from './insurance';

export interface InsuranceForm {
  insuranceType: InsuranceType | null;
  /** As it was typed. */
  insuredAmount: string;
}

interface InsuranceFieldsProps {
  form: FormHandle<InsuranceForm>;
  country: CountryCode;
}

/** What the host's insurance covers, and up to which amount. */
export function InsuranceFields({ form, country }: InsuranceFieldsProps) {
  const t = useT();
  // Only ID is set apart. Any other country gets the shorter placeholder and RM beside the field.
  const isRupiah = country === 'ID';
  // In rupiah the field shows what writeRupiah makes of this text. Otherwise no value is passed,
  // and the field has just the form and its key to go by.
  const { insuredAmount } = form.values;
  return (
    <>
      <View style={styles.group}>
        <AppText tKey="insurance_type" bold />
        <AppText tKey="insurance_type_hints" lh={21} />
        <FormCheckboxGroup
          formikProps={form}
          formikKey="insuranceType"
          options={insuranceTypes(t)}
          checkBoxKey="slug"
          checkBoxText="text"
        />
        {form.errors.insuranceType && <AppText error>{String(form.errors.insuranceType)}</AppText>}
      </View>
      <View style={styles.amount}>
        <FormTextInput
          formikProps={form}
          formikKey="insuredAmount"
          label="form_label_insured_amount"
          placeholder={isRupiah ? '150000000' : '100000'}
          keyboardType="numeric"
          value={isRupiah ? writeRupiah(insuredAmount) : undefined}
          style={styles.field}
        />
        {!isRupiah && <AppText style={styles.currency}>RM</AppText>}
      </View>
    </>
  );
}

/**
 * The amount's row is reversed, so the currency, though second in the tree, stands to the left of
 * the field in a left-to-right layout. In a reversed row, flex-end packs towards that left side.
 */
const styles = StyleSheet.create({
  group: { gap: Metrics.halfSection, marginBottom: Metrics.doubleSection },
  amount: {
    flexDirection: 'row-reverse',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: Metrics.halfSection,
  },
  field: { flexGrow: 1, flexShrink: 1 },
  currency: { marginTop: 14 },
});
