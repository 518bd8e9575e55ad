/*
 * Asks the `wallet` client for the balance, with `WalletBalance` as its shape.
 */
import type { Clients } from '../clients';
import { WalletBalance } from '../records';

export const walletOperations = ({ wallet }: Clients) => ({
  getWalletBalance: () => wallet.get(WalletBalance, 'balance'),
});
