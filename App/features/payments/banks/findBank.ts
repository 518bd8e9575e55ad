import type { Translate } from 'App/base/translations/Translator';
import { type Bank, BankTable } from './BankTable';

/** An Indonesian one, by the code that the back end has for it. */
export const findBank = (bankCode: string | undefined): Bank | undefined =>
  BankTable.ID.find(({ code }) => code === bankCode);

/** All banks go by their own names but the last row, which stands for those that are not named. */
export const bankName = ({ code, name }: Bank, t: Translate) => (code === 'OTHERS' ? t('other_banks') : name);
