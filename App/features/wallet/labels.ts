/*
 * Turns the words that describe a transaction, its type, entity and status, into text keys and
 * icons for the wallet's pages. The tables hold the known words, and labelOf is the one way to
 * read the text tables, so an unknown word gives undefined and not a wrong text. Titles may stay
 * undefined, while the label of an id and the icon have a fallback.
 */
import type { TextKey } from 'App/base/translations/en';
import type { WalletTransaction } from 'App/services/records';
import type { Picture } from 'App/ui/theme/images/picture';
import { pictures } from './pictures';

type Labels = Readonly<Record<string, TextKey>>;

export const TRANSACTION_TYPES: Labels = {
  transfer_in: 'wallet_type_transfer_in',
  transfer_out: 'wallet_type_transfer_out',
  payment: 'wallet_type_payment',
  refund: 'wallet_type_refund',
  reimbursement: 'wallet_type_reimbursement',
  payout: 'wallet_type_payout',
  reverse: 'wallet_type_reverse',
  top_up: 'wallet_type_top_up',
};

export const ENTITIES: Labels = {
  reimbursement: 'wallet_for_reimbursement',
  booking: 'wallet_for_booking',
  bookingLine: 'wallet_for_booking_line',
  transaction: 'wallet_for_transaction',
  addon: 'wallet_for_addon',
  topUp: 'wallet_for_top_up',
  invoice: 'wallet_for_invoice',
};

/**
 * The filter page has its own STATUS list in filters.ts, which gives "completed" another title.
 */
export const STATUS: Labels = {
  completed: 'wallet_status_completed',
  pending: 'wallet_status_pending',
  failed: 'wallet_status_failed',
};

/** Undefined for a word that the table lacks, also for one such as "constructor". */
export const labelOf = (labels: Labels, word = '') =>
  Object.hasOwn(labels, word) ? labels[word] : undefined;

/**
 * Kept out of ENTITIES, so both functions below must handle it themselves.
 */
const CHAUFFEUR_BOOKING = 'wheelmate-booking';

type Subject = Pick<WalletTransaction, 'type' | 'entity'>;

/** The text key of what a transaction is called. */
export function transactionTitle({ type, entity }: Subject): TextKey | undefined {
  // A refund keeps its own name whatever it was for: with the entity "booking" it is
  // "wallet_type_refund", while a payment for the same entity is "wallet_for_booking". An unknown
  // entity gives undefined and does not fall back to the type.
  if (!entity || type === 'refund') return labelOf(TRANSACTION_TYPES, type);
  return entity === CHAUFFEUR_BOOKING ? 'wallet_for_chauffeur' : labelOf(ENTITIES, entity);
}

/** The text key for the id of what a transaction was for. */
export function entityIdLabel({ entity }: Subject): TextKey {
  const ids: Labels = {
    reimbursement: 'wallet_id_reimbursement',
    booking: 'wallet_id_booking',
    bookingLine: 'wallet_id_booking_line',
    transaction: 'wallet_id_transaction',
    addon: 'wallet_id_addon',
    topUp: 'wallet_id_top_up',
    invoice: 'wallet_id_invoice',
    [CHAUFFEUR_BOOKING]: 'wallet_id_chauffeur',
  };
  // A missing entity ends here as well, so there is a label in each case.
  return labelOf(ids, entity) ?? 'wallet_id_reference';
}

const ICONS: Readonly<Record<string, Picture>> = {
  transfer_in: pictures.fuel,
  reimbursement: pictures.fuel,
  top_up: pictures.topUp,
  refund: pictures.refund,
};

/**
 * The check for an own key comes first, so that a type named like an inherited property gets the
 * car, as does any type that the table lacks.
 */
export const transactionIcon = ({ type }: Pick<WalletTransaction, 'type'>): Picture =>
  (Object.hasOwn(ICONS, type) && ICONS[type]) || pictures.car;
