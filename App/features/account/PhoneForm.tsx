/*
 * Takes a new phone number, checks it with the service, asks for a code to be sent and opens the
 * page where that code is typed. Formik holds the number while the dial code lives in state of its
 * own, and the two are joined on submit. A refused check is told as phone_exists, whereas a
 * refused code request shows its own message above the fields.
 */
import { useT } from 'App/base/translations/Translator';
import { phoneRule } from 'App/domain/signIn/phoneRule';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { outcomeOf } from 'App/services/refusal';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { FormPage } from 'App/ui/forms/FormPage';
import { PhoneNumberInput } from 'App/ui/forms/PhoneNumberInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { useFormik } from 'formik';
import { useState } from 'react';
import { object } from 'yup';
import { FormFault } from './FormFault';

/** The phone field keeps a number, or an empty text. */
const EMPTY: { mobileNumber: number | '' } = { mobileNumber: '' };

function usePhoneForm() {
  const t = useT();
  // Kept outside Formik, so phoneRule sees the number without its dial code.
  const [code, setCode] = useState('+60');
  const [error, setError] = useState<string>();

  const { submit } = useSubmit({
    send: async ({ mobileNumber }: typeof EMPTY) => {
      // Clears the message of the last try, so that it does not stand over a new one.
      setError(undefined);
      // With code "+60" and number 123456789 this is "+60123456789".
      const phoneNumber = `${code}${mobileNumber}`;
      const free = outcomeOf(await api.validatePhone({ phoneNumber }));
      // Stops before a code is requested. A refusal goes back to useSubmit, for onRefused to
      // report.
      if (free.kind !== 'done') return free;
      const owner = { mobileNumber: Number(mobileNumber), phoneNumber, phoneCountryCode: code };
      const sent = outcomeOf(await api.getOtp(owner));
      // Handled here and returned as cancelled, because onRefused would call this refusal
      // phone_exists too.
      if (sent.kind === 'refused') {
        setError(sent.refusal.message || t('something_went_wrong'));
        return { kind: 'cancelled' };
      }
      if (sent.kind !== 'done') return sent;
      // phoneNumber changes its form here: the requests carry it with the dial code, the next page
      // gets the bare number with the code beside it. Both stand after the spread, so they win
      // over fields of the same name in sent.data.
      return {
        kind: 'done',
        data: { ...sent.data, phoneNumber: owner.mobileNumber, phoneCountryCode: code },
      };
    },
    onDone: (params) => openRoute('AccountOtpScreen', params),
    onRefused: (_, say) => say(t('phone_exists')),
  });
  const form = useFormik({
    initialValues: EMPTY,
    validationSchema: () => object({ mobileNumber: phoneRule(t) }),
    onSubmit: submit,
  });
  return { form, error, setCode };
}

/** Sends a code to the new number. The next page stores the number once the code has been typed. */
export function PhoneForm() {
  const { form, error, setCode } = usePhoneForm();
  return (
    <FormPage form={form} button={<SubmitButton form={form} title="confirm_btn" />}>
      <FormHeader title="change_phone_title" />
      <FormFault text={error} />
      <PhoneNumberInput
        formikProps={form}
        formikKey="mobileNumber"
        label="form_label_phone"
        setPhoneCode={({ dial_code }) => setCode(dial_code)}
      />
      <AppText tKey="changing_phone_number_require" />
    </FormPage>
  );
}
