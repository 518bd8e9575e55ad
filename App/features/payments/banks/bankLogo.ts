import { payments } from 'App/ui/theme/images/payments';
import type { Picture } from 'App/ui/theme/images/picture';
import type { BankLogo } from './BankTable';

const LOGOS: Readonly<Record<BankLogo, Picture>> = {
  BCA: { source: require('../../../Assets/Icons/Banks/BCA.svg') },
  BNI: { source: require('../../../Assets/Icons/Banks/BNI.svg') },
  BRI: { source: require('../../../Assets/Icons/Banks/BRI.svg') },
  MANDIRI: { source: require('../../../Assets/Icons/Banks/MANDIRI.svg') },
  PERMATA: { source: require('../../../Assets/Icons/Banks/PERMATA.svg') },
  BSS: { source: require('../../../Assets/Icons/Banks/BSS.svg') },
  OTHERS: payments.bank,
};

const isLogo = (key: string): key is BankLogo => Object.hasOwn(LOGOS, key);

/** `key` is a `BankLogo` or the code of a bank. All banks without a logo get the same picture. */
export const bankLogo = (key = ''): Picture => LOGOS[isLogo(key) ? key : 'OTHERS'];
