import { REASON_TABLES, type ReasonRow } from 'App/features/rentals/reasonTables';

/** Lets the host write a reason of their own. */
export const OWN_REASON = 'others';

/** The back end knows these reasons by exactly these texts. */
const USUAL: readonly ReasonRow[] = [
  {
    key: 'trip_delayed',
    label: 'trip_delayed',
    reason: 'Car is not available - previous trip delayed',
  },
  {
    key: 'under maintenance',
    label: 'under_maintenance',
    reason: 'Car is not available - under maintenance',
  },
  {
    key: 'changed_mind',
    label: 'changed_mind_regarding_availability',
    reason: 'I change my mind regarding my car’s availability',
  },
  { key: 'contact', label: 'unable_to_contact_the_guest', reason: 'Unable to contact the guest' },
  { key: 'delivery', label: 'unable_to_arrange_delivery', reason: 'Unable to arrange delivery' },
  {
    key: 'not_comfortable',
    label: 'not_comfortable_with_the_booking',
    reason: 'I’m not comfortable with the booking.',
  },
  { key: OWN_REASON, label: 'others', reason: 'Others' },
];

export const rejectReasons = (country: string | undefined): readonly ReasonRow[] =>
  REASON_TABLES.reject[country ?? ''] ?? USUAL;

/** The reason to hand on, or what is missing. */
export function chosenReason(
  row: ReasonRow | null,
  typed: string,
): { reason: string } | { missing: 'choice' | 'text' } {
  if (!row) return { missing: 'choice' };
  if (row.key !== OWN_REASON) return { reason: row.reason };
  return typed ? { reason: typed } : { missing: 'text' };
}
