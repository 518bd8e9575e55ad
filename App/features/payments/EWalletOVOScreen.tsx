import type { EWalletPhoneParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { PhonePayment } from './ewallets/PhonePayment';
import { PhoneProcessing } from './ewallets/PhoneProcessing';
import { WalletHeader } from './ewallets/WalletHeader';

/** For e-wallets that are charged through the guest's phone number. */
export default function EWalletOVOScreen({ route: { params } }: ScreenProps<EWalletPhoneParams>) {
  const { wallet, booking } = params;
  const back = useGoBack();
  const goBack = () => ('id' in booking ? openRoute('AppTab') : back?.());
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <WalletHeader wallet={wallet} goBack={goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {'id' in booking ? (
          <PhoneProcessing bookingId={booking.id} onPaid={params.onAddPaymentAnalyticEvent} />
        ) : (
          <PhonePayment {...params} booking={booking} />
        )}
        {wallet.channelCode === E_WALLET_CODE.OVO && <OvoNotes />}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const OvoNotes = () => (
  <View style={styles.notes}>
    <AppText tKey="ewallet_notes_text" bold dark />
    <AppText tKey="ewallet_ovo_payment_notes" lh={20} />
    <AppText tKey="ewallet_ovo_payment_notes_one" lh={20} />
    <AppText tKey="ewallet_ovo_payment_notes_two" lh={20} />
    <AppText tKey="ewallet_ovo_payment_notes_three" lh={20} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  notes: { gap: 4 },
});
