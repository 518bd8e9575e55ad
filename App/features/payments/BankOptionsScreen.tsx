import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { openRoute } from 'App/shell/navigation/openRoute';
import { Button } from 'App/ui/Button';
import { Divider } from 'App/ui/Divider';
import { HeaderBar } from 'App/ui/HeaderBar';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useGoBack } from 'App/ui/useGoBack';
import { useLoadedInView } from 'App/ui/useLoadedInView';
import { useSubmit } from 'App/ui/useSubmit';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { findBank } from './banks/findBank';
import { LoadedPart } from './LoadedPart';
import type { BankOptionsParams } from './params';
import { BankList } from './virtualAccount/BankList';
import { RefundAccount } from './virtualAccount/RefundAccount';
import { requestPayment } from './virtualAccount/requestPayment';

function usePay({ booking }: BankOptionsParams) {
  const t = useT();
  return useSubmit({
    send: (virtualBankCode: string) =>
      requestPayment({ ...booking, bookingId: booking.listingUUID, virtualBankCode }),
    onDone: (paymentIntentId) => {
      openRoute('AppTab');
      openRoute('VirtualBankProcessingScreen', { paymentIntentId });
    },
    onFailed: (_, say) => say(t('booking_request_failed')),
  });
}

/** The guest pays by a transfer to an account made for this one booking: here they say at which bank. */
export default function BankOptionsScreen({ route }: ScreenProps<BankOptionsParams>) {
  const goBack = useGoBack();
  const payout = useLoadedInView(api.getPayout);
  const account = findBank(payout.data?.bankCode) && (payout.data ?? undefined);
  const [chosen, setChosen] = useState<string>();
  const bankCode = account && (chosen ?? account.bankCode);
  const { submit, isSending } = usePay(route.params);
  const isLoading = payout.isLoading || isSending;

  return (
    <View style={styles.screen}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="internet_banking" />
      {isLoading ? (
        <LoadingIndicator type="small" />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <LoadedPart of={payout} none={<RefundAccount account={undefined} />}>
              {() => <RefundAccount account={account} />}
            </LoadedPart>
            <Divider />
            <BankList chosen={bankCode} disabled={!account} onChoose={setChosen} />
          </ScrollView>
          <View style={styles.bottom}>
            <Button title="pay_btn" disabled={!bankCode} onPress={() => bankCode && void submit(bankCode)} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  bottom: { padding: Metrics.section },
});
