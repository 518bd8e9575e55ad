import { type Translate, useT } from 'App/base/translations/Translator';
import type { EWalletPhoneParams } from 'App/domain/payment/params';
import type { User } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { FormScope } from 'App/ui/forms/FormScope';
import { INDONESIA, PhoneNumberInput } from 'App/ui/forms/PhoneNumberInput';
import { readPhoneNumber } from 'App/ui/forms/phoneNumber';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Countdown } from 'App/ui/text/Countdown';
import { useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { TotalToPay } from '../TotalToPay';
import { usePayLater } from '../usePayLater';
import { wayByWallet } from './channels';

/** Digits of an Indonesian number after its first zero. */
const MAX_DIGITS = 12;

interface PhoneForm {
  /** Without the first zero, as `PhoneNumberInput` reads it. */
  phoneNumber: number | '';
}

const phoneSchema = (t: Translate) =>
  object({
    phoneNumber: string()
      .min(7, t('phone_invalid'))
      .max(MAX_DIGITS, t('phone_invalid'))
      .required(t('phone_required')),
  });

/**
 * Starts the form with the member's own number, unless it is of another country: in Indonesia the same digits may belong
 * to a stranger, whose wallet would be charged.
 */
export const initialPhone = ({ phoneNumber, phoneCountryCode }: Partial<User>): PhoneForm => ({
  phoneNumber: [undefined, '', INDONESIA.dial_code].includes(phoneCountryCode)
    ? readPhoneNumber(phoneNumber ?? '', INDONESIA.dial_code)
    : '',
});

/** The number as wallets expect it: one zero in place of all zeros and the country's code. */
export const walletPhone = (phone: number | string) =>
  `0${String(phone)
    .replace(/\D/g, '')
    .replace(/^0*(62)?0*/, '')}`;

/** Seconds. */
const TIME_TO_PAY = 30 * 60;

type PhonePaymentProps = Exclude<EWalletPhoneParams, { checkPayment: true }>;

/** Books the car, and charges the wallet of a phone number. */
export function PhonePayment({ wallet, ...params }: PhonePaymentProps) {
  const t = useT();
  const info = useAppSelector((state) => state.user.info);
  const paying = usePayLater(params);
  const form = useFormik<PhoneForm>({
    initialValues: initialPhone(info ?? {}),
    enableReinitialize: true,
    validationSchema: phoneSchema(t),
    onSubmit: ({ phoneNumber }) => paying.payBy(wayByWallet(wallet.channelCode, walletPhone(phoneNumber))),
  });
  const sent = { ...form, isSubmitting: paying.isPaying };
  return (
    <FormScope form={sent}>
      <TotalToPay {...paying} />
      <Divider />
      <View style={styles.row}>
        <AppText tKey="virtual_account_payment_deadline" />
        <Countdown seconds={TIME_TO_PAY} />
      </View>
      <PhoneNumberInput
        label="phone_number_label"
        formikProps={form}
        formikKey="phoneNumber"
        setPhoneCode={() => {}}
        firstCode={INDONESIA}
        countryDisabled
      />
      <SubmitButton form={sent} title="ewallet_pay_now" isValid={!form.errors.phoneNumber} />
    </FormScope>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
