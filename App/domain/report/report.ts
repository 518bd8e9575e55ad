import type { Draft } from 'App/requests/drafts';
import type { Position, Report } from 'App/services/records';
import type { RadioOption } from 'App/ui/forms/RadioOptions';

/** The key of the row with which people write a reason of their own. */
export const OWN_REASON = 'other';

/** A report carries the label of the chosen row, untranslated. */
export const REPORT_OPTIONS: readonly RadioOption[] = [
  { key: 'inaccurate', label: 'report_popup_inaccurate_option' },
  { key: 'spam', label: 'report_popup_spam_option' },
  { key: OWN_REASON, label: 'report_popup_other_option' },
];

/** The report to send, or null while the person has given no reason. */
export function reportOf(
  { choice, words, media }: Draft,
  options: readonly RadioOption[],
  position: Position | null,
): Report | null {
  const comment = choice === OWN_REASON ? words.trim() : options.find(({ key }) => key === choice)?.label;
  if (!comment) return null;
  const report: Report = { comment };
  if (media) report.media = media;
  if (position) report.location = { type: 'Point', coordinates: [position.lng, position.lat] };
  return report;
}
