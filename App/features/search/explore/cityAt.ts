import { list, number, pair, readAs, record } from 'App/base/shape';
import { ringHolds } from 'App/context/country';
import type { City, Position } from 'App/services/records';

const Geometry = record({ coordinates: list(list(pair(number))) });

/** None where the outline can't be read. */
function ringsOf({ boundaries }: City) {
  try {
    const reading = readAs(Geometry, JSON.parse(boundaries ?? 'null'));
    return reading.ok ? reading.data.coordinates : [];
  } catch {
    return [];
  }
}

const holds = (city: City, position: Position) => ringsOf(city).some((ring) => ringHolds(ring, position));

/** Roughly, which is enough to open a map there. */
export function middleOf(city: City): Position | undefined {
  const points = ringsOf(city).flat();
  const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;
  return points.length
    ? { lat: middle(points.map(([, lat]) => lat)), lng: middle(points.map(([lng]) => lng)) }
    : undefined;
}

/** Where outlines overlap, the later city counts. */
export const cityAt = (cities: readonly City[], position: Position | null): City | undefined =>
  position ? cities.findLast((city) => holds(city, position)) : undefined;

interface Country {
  name: string;
  defaultCity: string;
}

/** The city that results are headed with; `isForced` when only the country speaks for it. */
export function headingCity(cities: readonly City[], position: Position | null, country: Country) {
  const own = cities.filter((city) => city.country === country.name);
  const isFallback = (city: City) => city.slug === country.defaultCity && !(position && city.boundaries);
  const city = own.findLast((one) => isFallback(one) || (position && holds(one, position)));
  return { city, isForced: own.some(isFallback) };
}
