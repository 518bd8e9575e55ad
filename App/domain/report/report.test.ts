/*
 * Checks reportOf against a table. Each row names a case and gives the part of a draft that
 * matters, a position and the expected report, or null where nothing may be sent.
 */
import { sample } from 'App/base/translations/sample';
import type { Draft } from 'App/requests/drafts';
import { REPORT_OPTIONS, reportOf } from './report';

/**
 * The additional row acts as a caller's own reason: its label "Too late", not its key, must end up
 * as the comment.
 */
const options = [...REPORT_OPTIONS, { key: 'late', label: sample('Too late') }];
const photo = (id: number) => ({ id, url: `/photo/${id}` });
/**
 * GeoJSON puts the longitude first, so the expected coordinates are the reverse of this order.
 */
const kl = { lat: 3.139, lng: 101.6869 };

// An empty `media` list differs from none: it is truthy, so it goes into the report as [].
test.each<[string, Partial<Draft>, typeof kl | null, ReturnType<typeof reportOf>]>([
  ['a usual reason', { choice: 'spam' }, null, { comment: 'report_popup_spam_option' }],
  ['a caller’s own list', { choice: 'late', words: 'x' }, null, { comment: 'Too late' }],
  [
    'own words, photos and a place',
    { choice: 'other', words: 'Scratched door\n', media: [photo(1), photo(2)] },
    kl,
    {
      comment: 'Scratched door',
      media: [photo(1), photo(2)],
      location: { type: 'Point', coordinates: [101.6869, 3.139] },
    },
  ],
  [
    'photos that were all removed',
    { choice: 'spam', media: [] },
    null,
    { comment: 'report_popup_spam_option', media: [] },
  ],
  ['nothing chosen', { words: 'kept from before', media: [photo(1)] }, kl, null],
  ['no words', { choice: 'other', words: ' ' }, kl, null],
])('a report is sent with all that the person gave, or not at all: %s', (_, draft, position, report) => {
  expect(reportOf({ words: '', stars: 0, ...draft }, options, position)).toEqual(report);
});
