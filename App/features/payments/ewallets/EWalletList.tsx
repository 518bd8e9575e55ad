/*
 * Offers the wallets in a `PayByList`, turning each into an option with its logo and instructions,
 * and reports the choice as a wallet.
 */
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from '../instructions/texts';
import { PayByList } from '../PayByList';
import { type EWallet, eWalletLogo } from './channels';

/**
 * Widened to string keys so that any channel code can be looked up; one without texts yields
 * undefined.
 */
const TEXTS: Readonly<Record<string, readonly PaymentInstruction[]>> = PAYMENT_INSTRUCTIONS.e_wallet;

interface EWalletListProps {
  wallets: readonly EWallet[];
  chosen: EWallet | undefined;
  onChoose: (wallet: EWallet) => void;
}

export function EWalletList({ wallets, chosen, onChoose }: EWalletListProps) {
  // Each option carries its wallet along, so `onChoose` needs no search by code.
  const options = wallets.map((wallet) => ({
    wallet,
    code: wallet.channelCode,
    name: wallet.name,
    logo: eWalletLogo(wallet.channelCode),
    instructions: TEXTS[wallet.channelCode],
  }));
  return (
    <PayByList options={options} chosen={chosen?.channelCode} onChoose={({ wallet }) => onChoose(wallet)} />
  );
}
