import type { Draft } from 'App/requests/drafts';
import type { Position, Report } from 'App/services/records';
import type { RadioOption } from 'App/ui/forms/RadioOptions';

/** Lets people write a reason of their own. */
export const OWN_REASON = 'other';

/** The back end is told these by their labels, whatever the language. */
export const REPORT_OPTIONS: readonly RadioOption[] = [
  { key: 'inaccurate', label: 'report_popup_inaccurate_option' },
  { key: 'spam', label: 'report_popup_spam_option' },
  { key: OWN_REASON, label: 'report_popup_other_option' },
];

/** What can be handed over, or null while there is no reason. */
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
