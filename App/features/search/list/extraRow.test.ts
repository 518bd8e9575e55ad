/*
 * Checks at which of the first 30 places `extraRow` gives a row, for a list that has both rows and
 * for lists that lack one or both.
 */
import { type ExtraRowsOf, extraRow } from './extraRow';

const explore: ExtraRowsOf = {
  filterCount: 0,
  collectionData: [{ id: 1, title: 'Family trips' }],
  user: { info: { kycStatus: 'approved' } as never },
};

test.each<[string, ExtraRowsOf, object]>([
  ['an open search', explore, { 3: 'collections', 6: 'shareCar' }],
  ['a filter', { ...explore, filterCount: 1 }, { 6: 'shareCar' }],
  ['a start date', { ...explore, startDate: '2026-03-05' }, { 6: 'shareCar' }],
  ['no collections', { ...explore, collectionData: [] }, { 6: 'shareCar' }],
  ['a member who is not verified', { ...explore, user: { info: null } }, { 3: 'collections' }],
  ['a collection', { ...explore, collection: true }, {}],
  ['bookmarks', {}, {}],
])('the right extra rows stand between the cars of %s', (_, list, expected) => {
  // Places without a row give null and are filtered out, so `expected` must name every place that
  // has one.
  const rows = Array.from({ length: 30 }, (__, place) => [place, extraRow(place, list)]);
  expect(Object.fromEntries(rows.filter(([, row]) => row))).toEqual(expected);
});
