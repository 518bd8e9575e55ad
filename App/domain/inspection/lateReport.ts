/*
 * Builds a draft report from whatever the notes hold that the text of the last sending does not,
 * and tells whether there is any such thing.
 */
import { t } from 'App/base/translations/Translator';
import { OWN_REASON } from 'App/domain/report/report';
import type { Draft } from 'App/requests/drafts';
import type { InspectionNotes } from './notes';
import { type InspectionType, textOf } from './submission';

/** What was added since the inspection was sent, as a report that the guest can complete. */
export function lateReport(type: InspectionType, notes: InspectionNotes): Draft {
  // Compares by JSON text, so a part is known only if it is written with the same properties in
  // the same order. The quotes around a string belong to the comparison: "Wet" is not found in
  // "Wet, and more".
  const isNew = (part: unknown) => !notes.sent.includes(JSON.stringify(part));
  const parts = notes.damages
    .filter(isNew)
    .map(({ label, side }) => `${label.replaceAll('\n', ' ')} (${side})`);
  // The mileage is looked up before its unit is added, since "100 km" would not be found in a text
  // that holds "100".
  const words = [
    notes.condition,
    ...(notes.mileage && isNew(notes.mileage) ? [`${notes.mileage} km`] : []),
  ].filter(isNew);
  const media = Object.values(notes.photos).filter(isNew);
  return {
    choice: OWN_REASON,
    stars: 0,
    words: [...words, ...parts].join('\n') || (media.length ? t('late_photos') : ''),
    media,
    about: textOf(type, notes),
  };
}

export function hasNews(type: InspectionType, notes: InspectionNotes): boolean {
  // New photos alone count too, as the draft then takes its words from `late_photos`.
  return lateReport(type, notes).words !== '';
}
