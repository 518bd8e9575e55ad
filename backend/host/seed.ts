import type { World } from 'backend/base/world';
import type { People } from 'backend/person/seed';
import { payoutAccounts } from './payouts';

/** Only Farid and Agus have said to which bank account their earnings go. */
export function seedPayoutAccounts(world: World, { farid, agus }: People): void {
  const accounts = payoutAccounts(world);
  accounts.set(farid.user.uuid, {
    ...{ bank: 'Maybank Berhad', bankCode: 'MBBEMYKL', accountNumber: '164021884307' },
    ...{ name: 'Farid bin Ismail', accountType: 'savings' },
  });
  accounts.set(agus.user.uuid, {
    ...{ bank: 'BCA', bankCode: 'BCA', accountNumber: '5270381946' },
    ...{ name: 'Agus Santoso', accountType: 'savings' },
  });
}
