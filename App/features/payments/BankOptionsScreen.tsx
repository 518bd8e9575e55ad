import { useT } from 'App/base/translations/Translator';
import type { BankOptionsParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { PaymentIntent } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankTable, bankName, findBank } from './banks/BankTable';
import { bankLogo } from './banks/bankLogo';
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from './instructions/texts';
import { LoadedPart } from './LoadedPart';
import { PayByList, PayByPage } from './PayByPage';
import { requestBooking } from './requestBooking';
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

/**
 * The guest chooses the bank from which they transfer the money. The next page names the account for it, which is made for
 * this one booking.
 */
export default function BankOptionsScreen({ route }: ScreenProps<BankOptionsParams>) {
  const payout = useFreshlyLoaded(api.getPayout);
  const account = findBank(payout.data?.bankCode) && (payout.data ?? undefined);
  const [chosen, setChosen] = useState<string>();
  const bankCode = account && (chosen ?? account.bankCode);
  const { submit, isSending } = usePay(route.params);

  return (
    <PayByPage
      title="internet_banking"
      isLoading={payout.isLoading || isSending}
      canPay={Boolean(bankCode)}
      onPay={() => bankCode && void submit(bankCode)}
    >
      <LoadedPart of={payout} none={<RefundAccount account={undefined} />}>
        {() => <RefundAccount account={account} />}
      </LoadedPart>
      <Divider />
      <BankList chosen={bankCode} disabled={!account} onChoose={setChosen} />
    </PayByPage>
  );
}

const OFFERED = BankTable.ID.filter(
  ({ code, virtual_account }) => virtual_account || code === 'BCA' || code === 'OTHERS',
);

const INSTRUCTIONS: Readonly<Record<string, readonly PaymentInstruction[]>> =
  PAYMENT_INSTRUCTIONS.internet_banking;

interface BankListProps {
  /** Code of the chosen bank. */
  chosen: string | undefined;
  disabled: boolean;
  onChoose: (code: string) => void;
}

function BankList({ chosen, disabled, onChoose }: BankListProps) {
  const t = useT();
  const options = OFFERED.map((bank) => ({
    code: bank.code,
    name: bankName(bank, t),
    logo: bankLogo(bank.logo),
    instructions: INSTRUCTIONS[bank.logo ?? ''],
  }));
  return (
    <View style={styles.part}>
      <AppText
        tKey="virtual_account_transfer"
        accessibilityRole="header"
        bold
        dark
        style={disabled && styles.disabled}
      />
      <PayByList
        options={options}
        chosen={chosen}
        disabled={disabled}
        onChoose={({ code }) => onChoose(code)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 12 },
  disabled: { opacity: 0.3 },
});
