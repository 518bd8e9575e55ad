/*
 * Checks the pure rules behind the search: how changes add up to a query, when the member's
 * position fills in, and which page comes next. Changes are merged as the hook merges them, with
 * later keys winning.
 */
import type { Place } from 'App/services/records';
import { atPlace, IN_ANOTHER_COUNTRY, inCity, nextPage, type PageRequest, searchFrom } from './exploreQuery';

const HERE = { lat: 3.139, lng: 101.6869 };
/**
 * Longitude comes first here, so the searches below expect 5.437 as latitude and 100.31 as
 * longitude.
 */
const PENANG: Place = { name: 'Gurney Drive', geo: { type: 'Point', coordinates: [100.31, 5.437] } };
const near = (lat: number, lng: number) => ({ lat, lng, radius: 10_000_000 });

test.each([
  ['at first', [], { city: null, ...near(3.139, 101.6869) }],
  ['in a place', [atPlace(PENANG)], { city: null, ...near(5.437, 100.31) }],
  [
    'in a city after a place',
    [atPlace(PENANG), inCity({ slug: 'klang-valley' })],
    { city: 'klang-valley', ...near(5.437, 100.31) },
  ],
  [
    'with both cleared',
    [atPlace(PENANG), inCity(null), atPlace(null)],
    { city: null, ...near(3.139, 101.6869) },
  ],
  [
    'in another country',
    [inCity({ slug: 'penang' }), { minPrice: 50, isNew: true }, IN_ANOTHER_COUNTRY],
    { city: null, minPrice: null, maxPrice: null, isNew: true, ...near(3.139, 101.6869) },
  ],
])('%s the search names the right place', (_, changes, search) => {
  // Merged from left to right. A city after a place sets the city alone, so the place's position
  // stays; a cleared place sets lat and lng to null, and the position of HERE takes over.
  expect(searchFrom(Object.assign({ city: null }, ...changes), HERE)).toEqual(search);
});

test('clearing a place that was never chosen does not change the search, so nothing loads again', () => {
  const search = searchFrom(inCity(null), HERE);
  // Compared as text, because the hook loads again when the JSON of the search differs. There the
  // order of the keys counts too, which toEqual would not notice.
  expect(JSON.stringify(searchFrom({ ...inCity(null), ...atPlace(null) }, HERE))).toBe(
    JSON.stringify(search),
  );
});

test('without a position the search names no place', () => {
  expect(searchFrom({ ...inCity(null), ...atPlace(null) }, null)).toEqual({
    city: null,
    lat: null,
    lng: null,
    radius: null,
  });
});

const done = (page: number): PageRequest => ({ page, state: 'done' });
const failed = (page: number): PageRequest => ({ page, state: 'failed' });

// The list ends at page 5 in each case. After two loaded pages, page 3 follows only if the latest
// request is done.
test.each<[string, number, PageRequest, number | null]>([
  ['the one after the loaded ones', 2, done(2), 3],
  ['none at the end', 5, done(5), null],
  ['none while one loads', 2, { page: 3, state: 'loading' }, null],
  ['none after a failure', 2, failed(3), null],
  ['none of a search whose first page failed', 2, failed(1), null],
])('the next page is %s', (_, currentPage, request, next) => {
  expect(nextPage({ currentPage, lastPage: 5 }, request)).toBe(next);
});
