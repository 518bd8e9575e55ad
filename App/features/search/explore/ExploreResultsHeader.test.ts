/*
 * Checks the two things that the heading of the results says: how many cars there are and which
 * city is named. The count is run through the real English texts, so a renamed key or value fails
 * here as well. The cities are made up, with small square outlines around known points, so that
 * each way of choosing a city can be told apart.
 */
import { addShippedTexts, lookup } from 'App/base/translations/catalogue';
import { en } from 'App/base/translations/en';
import type { City } from 'App/services/records';
import { cityAt, headingCity } from './cityAt';
import { resultCount } from './ExploreResultsHeader';

// Without the texts `lookup` would have nothing to find.
beforeAll(() => addShippedTexts({ en }));

test.each([
  [0, undefined, undefined],
  [1, '1 search result', 'Explore cars in'],
  [2, '2 search results', 'Explore cars in'],
  [100, '100 search results', 'Explore cars in'],
  [150, 'Explore all 100+ car', 'Explore all 100+ car'],
  [250, '200+ search results', 'Explore cars in'],
  [1234, '1200+ search results', 'Explore cars in'],
])('above %i cars stands "%s", or "%s" before the name of a city', (total, ...texts) => {
  // Each total is tried without and then with a city, in the order of the two expected texts. No
  // text at all becomes undefined, as for 0.
  const shown = [false, true].map((hasCity) => {
    const text = resultCount(total, hasCity);
    return text ? lookup(text.tKey, 'en', text.value) : undefined;
  });
  expect(shown).toEqual(texts);
});

const MALAYSIA = { name: 'Malaysia', defaultCity: 'klang-valley' };
const HERE = { lat: 3, lng: 101 };
const AT_SEA = { lat: 20, lng: 90 };

/**
 * Reaches one degree to each side: `square(101, 3)` spans longitudes 100 to 102 and latitudes 2 to
 * 4, with HERE at its centre. Points are written longitude first, as GeoJSON has them.
 */
const square = (lng: number, lat: number) => {
  const [west, east, south, north] = [lng - 1, lng + 1, lat - 1, lat + 1];
  const coordinates = [
    [west, south],
    [east, south],
    [east, north],
    [west, north],
  ];
  return JSON.stringify({ type: 'Polygon', coordinates: [coordinates] });
};
const city = (slug: string, country: City['country'], boundaries?: string) =>
  ({ id: slug, slug, name: slug, country, boundaries, available_listings: 0 }) satisfies City;

const KLANG = city('klang-valley', 'Malaysia', square(101, 3));
/**
 * The outline that isn't JSON stands in the middle on purpose: it must neither throw nor stop the
 * search among the others.
 */
const cities = [KLANG, city('penang', 'Malaysia', 'not JSON'), city('jakarta', 'Indonesia', square(106, -6))];

test.each([
  ['the position', cities, HERE, 'klang-valley', false],
  ['the country, without a position', cities, null, 'klang-valley', true],
  [
    'the country, where its first city has no outline',
    [city('klang-valley', 'Malaysia')],
    HERE,
    'klang-valley',
    true,
  ],
  ['nothing, outside all cities', cities, AT_SEA, undefined, false],
  ['nothing, in a city of another country', cities, { lat: -6, lng: 106 }, undefined, false],
])('the heading names the right city: chosen by %s', (_, known, position, slug, isForced) => {
  // The country is Malaysia in each case, so the position in Jakarta's square finds a city but may
  // not name it.
  const heading = headingCity(known, position, MALAYSIA);
  expect([heading.city?.slug, heading.isForced]).toEqual([slug, isForced]);
});

test('collections come from the last city whose outline contains the position, whatever its country', () => {
  // The added city has the same outline as the first, so only its place at the end can make it
  // win.
  const overlapping = [...cities, city('singapore-side', 'Indonesia', square(101, 3))];
  expect(cityAt(overlapping, HERE)?.slug).toBe('singapore-side');
  expect(cityAt(cities, AT_SEA)).toBeUndefined();
});
