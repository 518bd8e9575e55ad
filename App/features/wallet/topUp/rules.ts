import type { PaymentMethod, TopUpLimits } from 'App/services/records';

/** "1,000" becomes "1000". Other commas stay, as "50,50" is no sum of thousands. */
export const withoutCommas = (typed: string) => typed.trim().replace(/,(?=\d{3}(?!\d))/g, '');

/** 0 for what is no sum of money. A browser's keyboard can type "1e2" and "-5", too. */
export const amountOf = (typed: string): number => (/^\d+(\.\d{1,2})?$/.test(typed) ? Number(typed) : 0);

export interface Typed {
  text: string;
  /** False until something is typed: an empty field is no fault yet. */
  hasBegun: boolean;
}

/** Without limits, any sum will do. */
export function checkAmount(
  { text, hasBegun }: Typed,
  limits: TopUpLimits | null,
): 'below' | 'over' | 'good' | 'none' {
  const amount = amountOf(text);
  if (limits && hasBegun && amount < limits.min) return 'below';
  if (limits && amount > limits.dailyLimit) return 'over';
  return amount > 0 ? 'good' : 'none';
}

/**
 * The card that is charged: the primary one. Where the member pays from the wallet by default, it is the card that they
 * have saved last.
 */
export function chargedCard(methods: readonly PaymentMethod[] | null): PaymentMethod | undefined {
  const cards = methods?.filter(({ type }) => type === 'card') ?? [];
  return cards.find(({ isPrimary }) => isPrimary) ?? cards.at(-1);
}

export const maskedNumber = ({ metadata }: PaymentMethod) => `**** **** **** ${metadata?.last4 ?? ''}`;

const BRANDS: Record<string, string> = { visa: 'Visa', mastercard: 'Mastercard', amex: 'Amex', jcb: 'JCB' };

export const cardName = ({ metadata: { brand = '', last4 = '' } = {} }: PaymentMethod) =>
  `${(Object.hasOwn(BRANDS, brand) && BRANDS[brand]) || brand} ${last4}`.trim();
