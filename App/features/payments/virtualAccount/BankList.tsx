import { AppText } from 'App/ui/AppText';
import { Divider } from 'App/ui/Divider';
import { RadioGroup } from 'App/ui/RadioGroup';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankTable } from '../banks/BankTable';
import { PaymentInstructionsModal } from '../instructions/PaymentInstructionsModal';
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from '../instructions/texts';
import { BankOptionRow } from './BankOptionRow';

/** Transfers from any other bank go to one of these too. */
const OFFERED = BankTable.ID.filter(
  ({ code, virtual_account }) => virtual_account || code === 'BCA' || code === 'OTHERS',
);

const TEXTS: Readonly<Record<string, readonly PaymentInstruction[]>> = PAYMENT_INSTRUCTIONS.internet_banking;

interface BankListProps {
  /** Code of the chosen bank. */
  chosen: string | undefined;
  disabled: boolean;
  onChoose: (code: string) => void;
}

export function BankList({ chosen, disabled, onChoose }: BankListProps) {
  const [instructions, setInstructions] = useState<readonly PaymentInstruction[]>([]);
  const [isExplaining, setExplaining] = useState(false);
  const explain = (texts: readonly PaymentInstruction[]) => {
    setInstructions(texts);
    setExplaining(true);
  };
  return (
    <View style={styles.part}>
      <AppText
        tKey="virtual_account_transfer"
        accessibilityRole="header"
        bold
        dark
        style={disabled && styles.disabled}
      />
      <RadioGroup style={styles.list}>
        {OFFERED.map((bank, place) => {
          const texts = TEXTS[bank.logo ?? ''] ?? [];
          return (
            <Fragment key={bank.code}>
              {place > 0 && <Divider />}
              <BankOptionRow
                bank={bank}
                isChosen={bank.code === chosen}
                disabled={disabled}
                onChoose={() => onChoose(bank.code)}
                onInstructions={texts.length > 0 ? () => explain(texts) : undefined}
              />
            </Fragment>
          );
        })}
      </RadioGroup>
      <PaymentInstructionsModal
        instructions={instructions}
        visible={isExplaining}
        toggle={() => setExplaining(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 12 },
  disabled: { opacity: 0.3 },
  list: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: Metrics.borderRadius },
});
