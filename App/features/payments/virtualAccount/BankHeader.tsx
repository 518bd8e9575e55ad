import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Bank } from '../banks/BankTable';
import { PaymentInstructionsModal } from '../instructions/PaymentInstructionsModal';
import { PAYMENT_INSTRUCTIONS } from '../instructions/texts';
import { BankTitle } from './BankTitle';
import { HowToPaySheet } from './HowToPaySheet';

export function BankHeader({ bank }: { bank: Bank }) {
  const [isExplaining, setExplaining] = useState(false);
  const isForOthers = bank.code === 'OTHERS';
  return (
    <View style={styles.row}>
      <BankTitle bank={bank} white />
      {(bank.virtual_account_instructions || isForOthers) && (
        <Tappable reach={12} onPress={() => setExplaining(true)}>
          <AppText tKey="how_to_pay" white underline />
        </Tappable>
      )}
      {isForOthers ? (
        // It names the bank that the account is at.
        <PaymentInstructionsModal
          instructions={PAYMENT_INSTRUCTIONS.internet_banking.OTHERS}
          visible={isExplaining}
          toggle={() => setExplaining(false)}
        />
      ) : (
        <HowToPaySheet bank={bank} visible={isExplaining} hide={() => setExplaining(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: Metrics.section,
    paddingTop: 0,
    backgroundColor: Colors.primary,
  },
});
