import type { Media } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { CustomImagePicker } from 'App/ui/CustomImagePicker';
import { FormButton } from 'App/ui/FormButton';
import { FormTextInput } from 'App/ui/FormTextInput';
import { showFlashMessage } from 'App/ui/flashMessage';
import { SelectField } from 'App/ui/SelectField';
import { useFormik } from 'formik';
import { Section } from './Section';

const BANKS = ['Bank Simpanan Nasional', 'Bank Mandiri Syariah Indonesia (Persero)'].map((name) => ({
  name,
}));
const PAYOUT = { bank: null as (typeof BANKS)[number] | null, type: '', account: '', name: '' };
const PHOTOS = { exterior: [] as Media[], interior: [] as Media[] };

function validatePayout({ bank, type, account }: typeof PAYOUT) {
  return {
    ...(!bank && { bank: 'Pilih bank tempat penghasilan Anda akan dikirim setiap akhir pekan.' }),
    ...(!type && { type: 'Please choose an account type.' }),
    ...(!/^\d{8,}$/.test(account) && { account: 'An account number has at least 8 digits.' }),
  };
}

const sent = () => showFlashMessage('Sent', 'success');

/** Controls in real company: what lies on top of what shows here, not where each stands alone. */
export function FormsInUse() {
  return (
    <>
      <PayoutForm />
      <PhotoForm />
    </>
  );
}

function PayoutForm() {
  const form = useFormik({ initialValues: PAYOUT, validate: validatePayout, onSubmit: sent });
  return (
    <Section name="A form: payout details">
      <SelectField formikProps={form} formikKey="bank" label="Bank" options={BANKS} />
      <SelectField
        formikProps={form}
        formikKey="type"
        label="Account type"
        options={['Savings', 'Current']}
      />
      <FormTextInput formikProps={form} formikKey="account" label="Account number" keyboardType="numeric" />
      <FormTextInput formikProps={form} formikKey="name" label="Name of the account's holder" />
      <FormButton title="submit_btn" onPress={() => form.handleSubmit()} />
    </Section>
  );
}

function PhotoForm() {
  const form = useFormik({ initialValues: PHOTOS, onSubmit: sent });
  const update = (name: string | undefined, items: Media[], mode?: 'remove') => {
    const key = name as keyof typeof PHOTOS;
    form.setFieldValue(key, mode ? items : [...form.values[key], ...items]);
  };
  return (
    <Section name="A form: photos of a car">
      <AppText bold>Outside</AppText>
      <CustomImagePicker name="exterior" items={form.values.exterior} updateItems={update} />
      <AppText bold>Inside</AppText>
      <CustomImagePicker name="interior" items={form.values.interior} updateItems={update} />
      <FormButton title="submit_btn" onPress={() => form.handleSubmit()} />
    </Section>
  );
}
