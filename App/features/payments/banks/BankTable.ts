import { INDONESIAN, MALAYSIAN } from './bankNames';
import type { Step } from './steps';

/** The ones whose marks the app has. */
export type BankLogo = 'BCA' | 'BNI' | 'BRI' | 'MANDIRI' | 'PERMATA' | 'BSS' | 'OTHERS';

export interface Bank {
  name: string;
  /** How the back end knows it. */
  code: string;
  logo?: BankLogo;
  /** Bookings can be paid to an account of their own there. */
  virtual_account?: boolean;
  /** How to pay to such an account from one's own account at this bank. */
  virtual_account_instructions?: readonly Step[];
}

const banks = (names: Record<string, string>): Bank[] =>
  Object.entries(names).map(([code, name]) => ({ name, code }));

const KNOWN: readonly Bank[] = [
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

/** By country, in the order in which they are offered. */
export const BankTable: Record<'MY' | 'ID', readonly Bank[]> = {
  MY: banks(MALAYSIAN),
  ID: [...KNOWN, ...banks(INDONESIAN), { name: 'Other Banks', code: 'OTHERS', logo: 'OTHERS' }],
};
