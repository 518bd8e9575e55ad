import type { CountryCode } from 'App/services/records';
import type { World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import type { People } from 'backend/person/seed';
import { addCard, CARDS, offerWallet } from './methods';
import { payoutAccounts } from './payouts';

/** Gives the member the first so many cards of `CARDS`, and the app's wallet. */
function addMethods(world: World, me: Member, country: CountryCode, cards: number): void {
  for (const card of CARDS[country].slice(0, cards)) addCard(world, me, card);
  offerWallet(world, me);
}

/** Kavitha has only the wallet, and Ling has nothing to pay with. */
export function seedPaymentMethods(world: World, { aina, putri, izzat, kavitha, farid }: People): void {
  addMethods(world, aina, 'MY', 1);
  addMethods(world, putri, 'ID', 2);
  addMethods(world, izzat, 'MY', 2);
  addMethods(world, kavitha, 'MY', 0);
  addMethods(world, farid, 'MY', 1);
}

/** Only Farid and Agus have said to which bank account their earnings go. */
export function seedPayoutAccounts(world: World, { farid, agus }: People): void {
  const accounts = payoutAccounts(world);
  accounts.set(farid.user.uuid, {
    bank: 'Maybank Berhad',
    bankCode: 'MBBEMYKL',
    accountNumber: '164021884307',
    name: 'Farid bin Ismail',
    accountType: 'savings',
  });
  accounts.set(agus.user.uuid, {
    bank: 'BCA',
    bankCode: 'BCA',
    accountNumber: '5270381946',
    name: 'Agus Santoso',
    accountType: 'savings',
  });
}
