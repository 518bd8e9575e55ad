/*
 * Holds the values of the payout account form, from its first state to the record that is sent.
 */
import type { Translate } from 'App/base/translations/Translator';
import type { CountryCode, PayoutAccount } from 'App/services/records';
import { type Bank, BankTable } from '../banks/BankTable';

/**
 * The first type is the one preselected. Each needs a translation under its name plus `_account`,
 * such as `savings_account`.
 */
const ACCOUNT_TYPES = ['savings', 'current'] as const;

/**
 * Makes new objects at each call, so compare choices by `type`, not by identity.
 */
export const accountTypes = (t: Translate) =>
  ACCOUNT_TYPES.map((type) => ({ type, name: t(`${type}_account`) }));

export interface PayoutForm {
  bank: Bank | undefined;
  accountType: ReturnType<typeof accountTypes>[number] | undefined;
  accountNumber: string;
  name: string;
}

/**
 * Preselects the country's first bank, so the order in `BankTable` matters.
 */
export const emptyPayoutForm = (country: CountryCode, t: Translate): PayoutForm => ({
  bank: BankTable[country][0],
  accountType: accountTypes(t)[0],
  accountNumber: '',
  name: '',
});

/**
 * "1234 5678-90" becomes "1234567890". A missing bank gives empty strings, but a missing account
 * type stays undefined.
 */
export const payoutAccount = ({ bank, accountType, accountNumber, name }: PayoutForm): PayoutAccount => ({
  bank: bank?.name ?? '',
  bankCode: bank?.code ?? '',
  accountType: accountType?.type,
  // Bank cards show it in groups.
  accountNumber: accountNumber.replace(/[\s-]/g, ''),
  name,
});
