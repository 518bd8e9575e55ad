/*
 * Lists the notes that go with a way to pay, as bullets in a highlighted box. The payment type
 * picks a set of translation keys from a table, and the country picks the sum to be filled into
 * them. The sum is formatted once and handed to each line, so a text that has a place for `value`
 * shows it.
 */
import type { TextKey } from 'App/base/translations/en';
import { PAYMENT_TYPE, type PaymentType } from 'App/domain/payment/paymentTypes';
import type { CountryCode } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface Notes {
  lines: readonly TextKey[];
  /** The deposit that the first line names; 0 where it is left out. */
  sum?: Partial<Record<CountryCode, number>>;
}

/**
 * Used for each payment type without an entry in NOTES, so a newly added type gets these card
 * texts until it has its own.
 */
const CARD: Notes = {
  lines: [
    'checkout_notes_pre_auth_note',
    'checkout_notes_return_amount_notes',
    'checkout_notes_additional_bank_notes',
  ],
  sum: { MY: 100 },
};

const NOTES: Partial<Record<PaymentType, Notes>> = {
  [PAYMENT_TYPE.VIRTUAL_ACCOUNT]: {
    lines: [
      'checkout_va_notes_security_deposit',
      'checkout_va_payment_made_time',
      'checkout_va_return_payment',
    ],
  },
  [PAYMENT_TYPE.E_WALLET]: {
    lines: ['checkout_ewallet_security_deposit', 'checkout_ewallet_payment_made_time'],
  },
  [PAYMENT_TYPE.WALLET]: { lines: ['checkout_wallet_note_line_one', 'checkout_wallet_note_line_two'] },
};

interface CheckoutNotesProps {
  countryCode: CountryCode;
  paymentType: PaymentType;
}

/** The notes on deposit and refund for the chosen way to pay. */
export function CheckoutNotes({ countryCode, paymentType }: CheckoutNotesProps) {
  // With a card in MY the value is the formatted 100. In another country, or for a set without
  // `sum`, it is the formatted 0, so the texts never receive an undefined value.
  const { lines, sum } = NOTES[paymentType] ?? CARD;
  const value = formatPrice(sum?.[countryCode] ?? 0, countryCode);
  return (
    <View style={styles.box}>
      <AppText tKey="checkout_important_notes" accessibilityRole="header" caption bold />
      {lines.map((line) => (
        <View key={line} style={styles.line}>
          <AppText caption>•</AppText>
          <MarkedText tKey={line} value={{ value }} caption lh={17} style={styles.text} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Metrics.halfSection,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightCritical,
  },
  line: { flexDirection: 'row', gap: Metrics.halfSection },
  text: { flex: 1 },
});
