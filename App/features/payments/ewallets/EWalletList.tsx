import { Divider } from 'App/ui/Divider';
import { RadioGroup } from 'App/ui/RadioGroup';
import { Colors } from 'App/ui/theme/Colors';
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PaymentInstructionsModal } from '../instructions/PaymentInstructionsModal';
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from '../instructions/texts';
import type { EWallet } from './channels';
import { EWalletChannelRow } from './EWalletChannelRow';

const TEXTS: Readonly<Record<string, readonly PaymentInstruction[]>> = PAYMENT_INSTRUCTIONS.e_wallet;

interface EWalletListProps {
  wallets: readonly EWallet[];
  chosen: EWallet | undefined;
  onChoose: (wallet: EWallet) => void;
}

export function EWalletList({ wallets, chosen, onChoose }: EWalletListProps) {
  const [instructions, setInstructions] = useState<readonly PaymentInstruction[]>([]);
  const [isExplained, setExplained] = useState(false);
  const explain = (texts: readonly PaymentInstruction[]) => {
    setInstructions(texts);
    setExplained(true);
  };
  return (
    <>
      <RadioGroup style={styles.list}>
        {wallets.map((wallet, place) => {
          // The provider may list a wallet that the app adds by itself.
          const key = `${wallet.channelCode}${place}`;
          return (
            <Fragment key={key}>
              {place > 0 && <Divider />}
              <EWalletChannelRow
                item={wallet}
                selected={wallet.channelCode === chosen?.channelCode}
                selectOption={onChoose}
                instructions={TEXTS[wallet.channelCode]}
                onSelectInstruction={explain}
              />
            </Fragment>
          );
        })}
      </RadioGroup>
      <PaymentInstructionsModal
        instructions={instructions}
        visible={isExplained}
        toggle={() => setExplained(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: 4 },
});
