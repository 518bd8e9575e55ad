import { list, number, pair, readAs, record } from 'App/base/shape';
import { ringHolds } from 'App/context/country';
import type { City, Position } from 'App/services/records';

const Geometry = record({ coordinates: list(list(pair(number))) });

/** The outline of a city, as rings of points. Empty if the back end's text can't be read. */
function ringsOf({ boundaries }: City) {
  try {
    const reading = readAs(Geometry, JSON.parse(boundaries ?? 'null'));
    return reading.ok ? reading.data.coordinates : [];
  } catch {
    return [];
  }
}

const containsPosition = (city: City, position: Position) =>
  ringsOf(city).some((ring) => ringHolds(ring, position));

/** The rough middle of a city, for a map that opens there. */
export function middleOf(city: City): Position | undefined {
  const points = ringsOf(city).flat();
  const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;
  return points.length
    ? { lat: middle(points.map(([, lat]) => lat)), lng: middle(points.map(([lng]) => lng)) }
    : undefined;
}

/** The city in which a position lies. Where outlines overlap, the last city of the list counts. */
export const cityAt = (cities: readonly City[], position: Position | null): City | undefined =>
  position ? cities.findLast((city) => containsPosition(city, position)) : undefined;

interface Country {
  name: string;
  defaultCity: string;
}

/** The city that the heading above the cars names. `isForced`: the country's main city, as the member's own is not known. */
export function headingCity(cities: readonly City[], position: Position | null, country: Country) {
  const own = cities.filter((city) => city.country === country.name);
  const isFallback = (city: City) => city.slug === country.defaultCity && !(position && city.boundaries);
  const city = own.findLast((one) => isFallback(one) || (position && containsPosition(one, position)));
  return { city, isForced: own.some(isFallback) };
}
