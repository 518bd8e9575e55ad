import { type Translate, useT } from 'App/base/translations/Translator';
import type { EWalletPhoneParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import type { BookingRequest, User } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { FormScope } from 'App/ui/forms/FormScope';
import { PhoneNumberInput } from 'App/ui/forms/PhoneNumberInput';
import { readPhoneNumber } from 'App/ui/forms/phoneNumber';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Countdown } from 'App/ui/text/Countdown';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { requestByWallet } from '../requestBooking';

const INDONESIA = '+62';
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
  phoneNumber: [undefined, '', INDONESIA].includes(phoneCountryCode)
    ? readPhoneNumber(phoneNumber ?? '', INDONESIA)
    : '',
});

/** The number as wallets expect it: one zero in place of all zeros and the country's code. */
export const walletPhone = (phone: number | string) =>
  `0${String(phone)
    .replace(/\D/g, '')
    .replace(/^0*(62)?0*/, '')}`;

/** Seconds. */
const TIME_TO_PAY = 30 * 60;

interface PhonePaymentProps extends EWalletPhoneParams {
  booking: BookingRequest;
}

/** Books the car, and charges the wallet of a phone number. From the payment's page, back leads to the tabs. */
function usePayByPhone({ wallet, booking, ...params }: PhonePaymentProps) {
  const isOvo = wallet.channelCode === E_WALLET_CODE.OVO;
  return useSubmit({
    send: ({ phoneNumber }: PhoneForm) =>
      requestByWallet(booking, wallet.channelCode, walletPhone(phoneNumber)),
    onDone: (made) => {
      openRoute('AppTab');
      if (isOvo) openRoute('EWalletOVOScreen', { ...params, wallet, booking: made, checkPayment: true });
      else openRoute('EWalletPaymentWeb', { booking: made });
    },
  });
}

export function PhonePayment(props: PhonePaymentProps) {
  const t = useT();
  const info = useAppSelector((state) => state.user.info);
  const { submit } = usePayByPhone(props);
  const form = useFormik<PhoneForm>({
    initialValues: initialPhone(info ?? {}),
    enableReinitialize: true,
    validationSchema: phoneSchema(t),
    onSubmit: (values) => submit(values),
  });
  const { totalAmount, currency } = props.pricing;
  return (
    <FormScope form={form}>
      <View style={styles.row}>
        <AppText tKey="virtual_account_total_payable" />
        <AppText subheader bold color={Colors.accepted}>
          {formatPrice(totalAmount, currency)}
        </AppText>
      </View>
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
        countryDisabled
      />
      <SubmitButton form={form} title="ewallet_pay_now" isValid={!form.errors.phoneNumber} />
    </FormScope>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
