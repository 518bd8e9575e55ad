/*
 * Checks what a report draft turns into: a comment with optional photos and place, or null when
 * there is nothing to send.
 */
import { REPORT_OPTIONS, type ReportDraft, reportOf } from './report';

/**
 * Taken by position, so reordering the options changes what these cases test.
 */
const [, spam, other] = REPORT_OPTIONS;
const photo = (id: number) => ({ id, url: `/photo/${id}` });
/**
 * The report lists the longitude first, so the expected coordinates are the reverse of this order.
 */
const kl = { lat: 3.139, lng: 101.6869 };

// Own words count only with the `other` option: "x" beside "Too late" is dropped.
test.each<[string, ReportDraft, typeof kl | null, ReturnType<typeof reportOf>]>([
  ['a usual reason', { chosen: spam, own: '' }, null, { comment: 'report_popup_spam_option' }],
  [
    'a caller’s own list',
    { chosen: { key: 'late', label: 'Too late' }, own: 'x' },
    null,
    { comment: 'Too late' },
  ],
  [
    'own words, photos and a place',
    { chosen: other, own: 'Scratched door\n', media: [photo(1), photo(2)] },
    kl,
    {
      comment: 'Scratched door',
      media: [photo(1), photo(2)],
      location: { type: 'Point', coordinates: [101.6869, 3.139] },
    },
  ],
  [
    'photos that were all removed',
    { chosen: spam, own: '', media: [] },
    null,
    { comment: 'report_popup_spam_option', media: [] },
  ],
  ['nothing chosen', { own: 'kept from before', media: [photo(1)] }, kl, null],
  ['no words', { chosen: other, own: ' ' }, kl, null],
])('a report of %s', (_, draft, position, report) => {
  expect(reportOf(draft, position)).toEqual(report);
});
