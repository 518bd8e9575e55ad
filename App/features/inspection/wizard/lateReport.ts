import { OWN_REASON, REPORT_OPTIONS, type ReportDraft } from 'App/features/carDetails/sheets/report';
import type { InspectionNotes } from './notes';

/** What was added since the inspection was sent, as a report that the guest can complete. */
export function lateReport(notes: InspectionNotes): ReportDraft {
  const isNew = (part: unknown) => !notes.sent.includes(JSON.stringify(part));
  const parts = notes.damages
    .filter(isNew)
    .map(({ label, side }) => `${label.replaceAll('\n', ' ')} (${side})`);
  const words = [notes.condition, ...(isNew(notes.mileage) ? [`${notes.mileage} km`] : [])].filter(isNew);
  return {
    chosen: REPORT_OPTIONS.find(({ key }) => key === OWN_REASON),
    own: [...words, ...parts].join('\n'),
    media: Object.values(notes.photos).filter(isNew),
  };
}
