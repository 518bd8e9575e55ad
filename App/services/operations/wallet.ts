import { number, record } from 'App/base/shape';
import type { Clients } from '../clients';

export const walletOperations = ({ wallet }: Clients) => ({
  getWalletBalance: () => wallet.get(record({ walletBalance: number }), 'balance'),
});
