import type { Translate } from 'App/base/translations/Translator';
import { INDONESIAN, MALAYSIAN } from './bankNames';
import type { Step } from './steps';

/** Banks with a logo in the app. */
export type BankLogo = 'BCA' | 'BNI' | 'BRI' | 'MANDIRI' | 'PERMATA' | 'BSS' | 'OTHERS';

export interface Bank {
  name: string;
  /** The back end's name for the bank. */
  code: string;
  logo?: BankLogo;
  /** The bank can open an account for a single booking, to which the guest transfers the money. */
  virtual_account?: boolean;
  /** How a customer of this bank transfers money to such an account. */
  virtual_account_instructions?: readonly Step[];
}

const banksOf = (names: Record<string, string>): Bank[] =>
  Object.entries(names).map(([code, name]) => ({ name, code }));

const WITH_LOGO: readonly Bank[] = [
  {
    name: 'BNI',
    code: 'BNI',
    logo: 'BNI',
    virtual_account: true,
    virtual_account_instructions: [
      ['signIn', 'BNI Mobile Banking'],
      ['menu', 'TRANSFER > VIRTUAL ACCOUNT BILLING > KORVI'],
      ['source'],
      ['number', '8808 xxxx xxxx xxxx'],
      ['amount'],
      ['confirm'],
      ['follow'],
    ],
  },
  {
    name: 'BCA',
    code: 'BCA',
    logo: 'BCA',
    virtual_account_instructions: [
      ['signIn', 'BCA mobile'],
      ['menu', 'M-TRANSFER > BCA VIRTUAL ACCOUNT > KORVI'],
      ['number'],
      ['amount'],
      ['confirm'],
      ['follow'],
    ],
  },
  {
    name: 'BRI',
    code: 'BRI',
    logo: 'BRI',
    virtual_account: true,
    virtual_account_instructions: [
      ['signIn', 'BRI Internet Banking'],
      ['menu', 'PEMBAYARAN > BRIVA > KORVI'],
      ['source'],
      ['number', '26215 xxxx xxxx xxxx'],
      ['amount'],
      ['follow'],
    ],
  },
  {
    name: 'Mandiri',
    code: 'MANDIRI',
    logo: 'MANDIRI',
    virtual_account: true,
    virtual_account_instructions: [
      ['signIn', 'Mandiri Online'],
      ['menu', 'PEMBAYARAN > MULTIPAYMENT'],
      ['biller'],
      ['number', '88908 xxxx xxxx xxxx'],
      ['amount'],
      ['confirm'],
      ['follow'],
    ],
  },
  {
    name: 'Permata',
    code: 'PERMATA',
    logo: 'PERMATA',
    virtual_account: true,
    virtual_account_instructions: [
      ['signIn', 'PermataMobile'],
      ['menu', 'PEMBAYARAN TAGIHAN > VIRTUAL ACCOUNT > KORVI'],
      ['number', '8214 xxxx xxxx xxxx'],
      ['amount'],
      ['confirm'],
      ['follow'],
    ],
  },
  {
    name: 'Bank Sahabat Sampoerna',
    code: 'SAHABAT_SAMPOERNA',
    logo: 'BSS',
    virtual_account_instructions: [
      ['signIn', 'Sampoerna Mobile Banking'],
      ['menu', 'TRANSFER > VIRTUAL ACCOUNT > KORVI'],
      ['source'],
      ['number'],
      ['amount'],
      ['follow'],
    ],
  },
];

/** The banks of each country, in the order in which people see them. */
export const BankTable: Record<'MY' | 'ID', readonly Bank[]> = {
  MY: banksOf(MALAYSIAN),
  ID: [...WITH_LOGO, ...banksOf(INDONESIAN), { name: 'Other Banks', code: 'OTHERS', logo: 'OTHERS' }],
};

/** Looks among the Indonesian banks. */
export const findBank = (bankCode: string | undefined): Bank | undefined =>
  BankTable.ID.find(({ code }) => code === bankCode);

/** Only the last row, which stands for all banks that are not in the list, is translated. */
export const bankName = ({ code, name }: Bank, t: Translate) => (code === 'OTHERS' ? t('other_banks') : name);
