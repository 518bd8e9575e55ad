import { useT } from 'App/base/translations/Translator';
import type { BankOptionsParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { PaymentIntent } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { Button } from 'App/ui/buttons/Button';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { findBank } from './banks/findBank';
import { LoadedPart } from './LoadedPart';
import { requestBooking } from './requestBooking';
import { BankList } from './virtualAccount/BankList';
import { RefundAccount } from './virtualAccount/RefundAccount';

const isTransfer = ({ paymentMethod }: Partial<PaymentIntent>) =>
  Boolean(paymentMethod?.metadata?.accountNumber);

function usePay({ booking }: BankOptionsParams) {
  const t = useT();
  return useSubmit({
    send: async (virtualBankCode: string): Promise<Outcome<string>> => {
      const request = { ...booking, bookingId: booking.listingUUID, virtualBankCode };
      const outcome = await requestBooking(request, isTransfer);
      if (outcome.kind !== 'done') return outcome;
      const { paymentIntentUUID } = outcome.data;
      return paymentIntentUUID ? { kind: 'done', data: paymentIntentUUID } : { kind: 'failed' };
    },
    onDone: (paymentIntentId) => {
      openRoute('AppTab');
      openRoute('VirtualBankProcessingScreen', { paymentIntentId });
    },
    onRefused: (_, say) => say(t('booking_request_failed')),
    onFailed: (_, say) => say(t('booking_request_failed')),
  });
}

/** The guest pays by a transfer to an account made for this one booking: here they say at which bank. */
export default function BankOptionsScreen({ route }: ScreenProps<BankOptionsParams>) {
  const goBack = useGoBack();
  const payout = useFreshlyLoaded(api.getPayout);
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
