/** The means of payment, by the back end's names. */
export const PAYMENT_TYPE = {
  VIRTUAL_ACCOUNT: 'virtual-account',
  CREDIT_CARD: 'credit-card',
  E_WALLET: 'ewallet',
  /** The wallet in this app. */
  WALLET: 'wallet',
  /** Malaysian e-wallets: Touch N Go and GrabPay. */
  DODI: 'dodi',
  GRAB: 'grabPay',
} as const;

export type PaymentType = (typeof PAYMENT_TYPE)[keyof typeof PAYMENT_TYPE];

/** Indonesian e-wallets, by the payment provider's codes. */
export const E_WALLET_CODE = {
  OVO: 'OVO',
  DANA: 'DANA',
  LINKAJA: 'LINKAJA',
  SHOPEEPAY: 'SHOPEEPAY',
  GOPAY: 'GOPAY',
} as const;
