/*
 * Shows two complete forms, one for payout details and one for photos, that can be filled in and
 * submitted. Formik holds the values, and on submit they go through `useSubmit` to a sender that
 * answers with success after two seconds and stores nothing. `FormScope` encloses the fields
 * together with the submit button of each form. The photo form can also ask the test server to
 * delay the next upload.
 */
import { sample } from 'App/base/translations/sample';
import { CustomImagePicker } from 'App/domain/photo/CustomImagePicker';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { useSubmit } from 'App/requests/useSubmit';
import type { Media } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { Button } from 'App/ui/buttons/Button';
import { FormScope } from 'App/ui/forms/FormScope';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { SelectField } from 'App/ui/forms/SelectField';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useFormik } from 'formik';
import { Section } from './Section';

/**
 * A short name and a long one, to show how the list and the field deal with both. The names become
 * objects because `PAYOUT` takes its type for the bank from this array.
 */
const BANKS = ['Bank Simpanan Nasional', 'Bank Mandiri Syariah Indonesia (Persero)'].map((name) => ({
  name,
}));
/**
 * The cast lets `bank` start empty and later hold one of the options.
 */
const PAYOUT = { bank: null as (typeof BANKS)[number] | null, type: '', account: '', name: '' };
const PHOTOS = { exterior: [] as Media[], interior: [] as Media[] };

/**
 * Bank, type and account are required, while the holder's name may stay empty. The pattern accepts
 * digits only, from the first character to the last: '12345678' passes, but '1234567' is too short
 * and '1234 5678' fails for its space.
 */
function validatePayout({ bank, type, account }: typeof PAYOUT) {
  return {
    ...(!bank && { bank: 'Pilih bank tempat penghasilan Anda akan dikirim setiap akhir pekan.' }),
    ...(!type && { type: 'Please choose an account type.' }),
    ...(!/^\d{8,}$/.test(account) && { account: 'An account number has at least 8 digits.' }),
  };
}

/** Makes the next upload take 5 seconds. */
const slowDown = () =>
  fetch('/test/next', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ request: 'POST /core/v1/media', delay: 5000 }),
  });

const sent = () => showFlashMessage('Sent', 'success');

/** Takes as long as on a slow line. */
const send = (_: object) =>
  new Promise<Outcome>((answer) => setTimeout(() => answer({ kind: 'done', data: null }), 2000));

/** Two whole forms. They show what controls do to each other, such as a list that opens below the next field. */
export function FormsInUse() {
  return (
    <>
      <PayoutForm />
      <PhotoForm />
    </>
  );
}

/**
 * Names the controls in use, so that a reader can find them in the code.
 */
const Controls = ({ names }: { names: string }) => (
  <AppText small lighter>
    {names}
  </AppText>
);

function PayoutForm() {
  const { submit } = useSubmit({ send, onDone: sent });
  const form = useFormik({ initialValues: PAYOUT, validate: validatePayout, onSubmit: submit });
  return (
    <Section name="A form: payout details">
      <Controls names="FormScope, SelectField, FormTextInput, SubmitButton" />
      <FormScope form={form}>
        <SelectField formikProps={form} formikKey="bank" label={sample('Bank')} options={BANKS} />
        <SelectField
          formikProps={form}
          formikKey="type"
          label={sample('Account type')}
          options={['Savings', 'Current']}
        />
        <FormTextInput
          formikProps={form}
          formikKey="account"
          label={sample('Account number')}
          keyboardType="numeric"
        />
        <FormTextInput
          formikProps={form}
          formikKey="name"
          label={sample('Nama pemilik rekening, persis seperti tertulis di buku tabungan')}
        />
        <SubmitButton form={form} title="submit_btn" />
      </FormScope>
    </Section>
  );
}

/**
 * Both pickers share one form and one update function. The form has no validation, so it can be
 * sent without photos.
 */
function PhotoForm() {
  const { submit } = useSubmit({ send, onDone: sent });
  const form = useFormik({ initialValues: PHOTOS, onSubmit: submit });
  // The picker passes its own `name` back, which tells the two lists apart.
  const update = (name: string | undefined, items: Media[], mode?: 'remove') => {
    // The cast hides a wrong name from the type checker: the `name` of each picker must be a key
    // of `PHOTOS`.
    const key = name as keyof typeof PHOTOS;
    // Only the list under that key is replaced; the other keeps its photos.
    form.setFieldValue(key, changePhotos(form.values[key], items, mode));
  };
  return (
    <Section name="A form: photos of a car">
      <Controls names="FormScope, CustomImagePicker, SubmitButton" />
      <FormScope form={form}>
        <Button
          small
          outline
          title={sample('The next upload takes 5 seconds')}
          onPress={() => void slowDown()}
        />
        <AppText bold>Outside</AppText>
        <CustomImagePicker name="exterior" items={form.values.exterior} updateItems={update} />
        <AppText bold>Inside</AppText>
        <CustomImagePicker name="interior" items={form.values.interior} updateItems={update} />
        <SubmitButton form={form} title="submit_btn" />
      </FormScope>
    </Section>
  );
}
