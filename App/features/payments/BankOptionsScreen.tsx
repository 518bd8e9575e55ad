/*
 * Offers the banks from which a guest can pay for a booking by transfer. It reads the payout
 * account of the member afresh, and without a usable one the bank list stays disabled and paying
 * is off. The account's own bank counts as chosen until the guest picks another. The code that
 * results goes with the booking to the pay-later hook, whose state also feeds the total and the
 * loading sign.
 */
import { useT } from 'App/base/translations/Translator';
import type { PayLaterParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankTable, bankName, findBank } from './banks/BankTable';
import { bankLogo } from './banks/bankLogo';
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from './instructions/texts';
import { LoadedPart } from './LoadedPart';
import { PayByList, PayByPage } from './PayByPage';
import { TotalToPay } from './TotalToPay';
import { usePayLater } from './usePayLater';
import { RefundAccount } from './virtualAccount/RefundAccount';

/**
 * The guest chooses the bank from which they transfer the money. The next page names the account for it, which is made for
 * this one booking.
 */
export default function BankOptionsScreen({ route }: ScreenProps<PayLaterParams>) {
  const payout = useFreshlyLoaded(api.getPayout);
  // Stays undefined while the payout loads, when there is none, and when `findBank` does not find
  // its bank code. The list, the choice and the pay button all depend on it.
  const account = findBank(payout.data?.bankCode) && (payout.data ?? undefined);
  const [chosen, setChosen] = useState<string>();
  // Without an account there is no code, whatever was tapped. With one, the guest's tap wins over
  // the account's bank: an account at BCA gives "BCA" until, say, "OTHERS" is tapped.
  const bankCode = account && (chosen ?? account.bankCode);
  const { booking } = route.params;
  const paying = usePayLater(route.params);

  return (
    <PayByPage
      title="internet_banking"
      isLoading={payout.isLoading || paying.isPaying}
      canPay={Boolean(bankCode)}
      onPay={() => void paying.payBy({ bookingId: booking.listingUUID, virtualBankCode: bankCode })}
      total={<TotalToPay {...paying} />}
    >
      <LoadedPart of={payout} none={<RefundAccount account={undefined} />}>
        {() => <RefundAccount account={account} />}
      </LoadedPart>
      <Divider />
      <BankList chosen={bankCode} disabled={!account} onChoose={setChosen} />
    </PayByPage>
  );
}

/**
 * BCA and OTHERS stay in the list even when their entry has no virtual account; other banks
 * without one are left out.
 */
const OFFERED = BankTable.ID.filter(
  ({ code, virtual_account }) => virtual_account || code === 'BCA' || code === 'OTHERS',
);

/**
 * Widened to plain string keys, because a bank's logo name is looked up here and need not have an
 * entry. Such a bank is listed without instructions.
 */
const INSTRUCTIONS: Readonly<Record<string, readonly PaymentInstruction[]>> =
  PAYMENT_INSTRUCTIONS.internet_banking;

interface BankListProps {
  /** Code of the chosen bank. */
  chosen: string | undefined;
  /**
   * True as long as there is no usable refund account; dims the heading too.
   */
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
