/** Keys without Indonesian wording: a lookup falls back to the English text. */
type EnglishInIndonesian =
  | 'amt'
  | 'continue'
  | 'enter_preferred_amt'
  | 'filters'
  | 'recent_trans'
  | 'reset'
  | 'select_topup_method'
  | 'show'
  | 'show_all'
  | 'top_up'
  | 'total_balance';

export type Indonesian<English> = Record<Exclude<keyof English, EnglishInIndonesian>, string>;
export type Malay<English> = Record<keyof English, string>;
