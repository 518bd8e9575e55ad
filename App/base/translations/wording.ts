import type { carParts } from './en/carParts';

/** Keys without Indonesian wording: a lookup falls back to the English text. */
type EnglishInIndonesian =
  | 'front_bumper'
  | 'rear_bumper'
  | 'left_rear_window'
  | 'right_rear_window'
  | 'left_skirting'
  | 'right_skirting'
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

/** Keys without Malay wording: a lookup falls back to the English text. */
type EnglishInMalay = keyof typeof carParts;

export type Indonesian<English> = Record<Exclude<keyof English, EnglishInIndonesian>, string>;
export type Malay<English> = Record<Exclude<keyof English, EnglishInMalay>, string>;
