import { useT } from 'App/base/translations/Translator';
import type { EWalletPhoneParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import type { BookingRequest } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { FormScope } from 'App/ui/forms/FormScope';
import { PhoneNumberInput } from 'App/ui/forms/PhoneNumberInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Countdown } from 'App/ui/text/Countdown';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { firstPhone, type PhoneForm, phoneSchema, walletPhone } from './phoneForm';
import { requestByWallet } from './requestByWallet';

const TIME_TO_PAY = 30 * 60;

interface PhonePaymentProps extends EWalletPhoneParams {
  booking: BookingRequest;
}

/** Books, and has the wallet charged that belongs to a phone number. Only the tabs lead back from there. */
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
    initialValues: firstPhone(info ?? {}),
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
