/*
 * Offers the banks for a virtual account transfer as a list under a heading. Banks are picked from
 * the table once, when the module loads; on render they get their translated name, logo and
 * instructions and go to `PayByList`. The choice itself is held by the parent, which is told the
 * code of the bank.
 */
import { useT } from 'App/base/translations/Translator';
import { AppText } from 'App/ui/text/AppText';
import { StyleSheet, View } from 'react-native';
import { BankTable } from '../banks/BankTable';
import { bankLogo } from '../banks/bankLogo';
import { bankName } from '../banks/findBank';
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from '../instructions/texts';
import { PayByList } from '../PayByList';

/** Transfers from any other bank go to one of these too. */
const OFFERED = BankTable.ID.filter(
  ({ code, virtual_account }) => virtual_account || code === 'BCA' || code === 'OTHERS',
);

/**
 * Typed by plain string so that a bank's logo name can serve as the key.
 */
const TEXTS: Readonly<Record<string, readonly PaymentInstruction[]>> = PAYMENT_INSTRUCTIONS.internet_banking;

interface BankListProps {
  /** Code of the chosen bank. */
  chosen: string | undefined;
  disabled: boolean;
  onChoose: (code: string) => void;
}

export function BankList({ chosen, disabled, onChoose }: BankListProps) {
  const t = useT();
  // Instructions are found by `logo`, while `code` identifies the choice, so the two must not be
  // swapped.
  const options = OFFERED.map((bank) => ({
    code: bank.code,
    name: bankName(bank, t),
    logo: bankLogo(bank.logo),
    instructions: TEXTS[bank.logo ?? ''],
  }));
  // The heading lies outside the list and has to be dimmed separately.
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
