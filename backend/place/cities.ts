/*
 * Lists the cities and finds the one that reaches a given position. The box in each row becomes
 * the city's `boundaries` when the module loads, but `cityAround` ignores it and measures the
 * distance to `centre`. Pairs are longitude first, as in GeoJSON.
 */
import type { City, CountryCode, Position } from 'App/services/records';

export interface CityPlace extends Omit<City, 'available_listings' | 'country'> {
  country: CountryCode;
  centre: readonly [lng: number, lat: number];
}

export const COUNTRY_NAMES = { MY: 'Malaysia', ID: 'Indonesia' } as const;

type Box = readonly [west: number, south: number, east: number, north: number];

/**
 * GeoJSON wants a closed ring, so the south-west corner stands both first and last. The result is
 * JSON text, not an object.
 */
const outline = ([west, south, east, north]: Box) =>
  JSON.stringify({
    type: 'Polygon',
    coordinates: [
      [
        [west, south],
        [east, south],
        [east, north],
        [west, north],
        [west, south],
      ],
    ],
  });

interface Row extends Pick<CityPlace, 'id' | 'country' | 'slug' | 'name' | 'centre'> {
  land: Box;
}

const rows: Row[] = [
  {
    id: 1,
    country: 'MY',
    slug: 'klang-valley',
    name: 'Klang Valley',
    centre: [101.6869, 3.139],
    land: [101.35, 2.85, 101.9, 3.35],
  },
  {
    id: 2,
    country: 'MY',
    slug: 'penang',
    name: 'Penang',
    centre: [100.3288, 5.4141],
    land: [100.17, 5.24, 100.56, 5.58],
  },
  {
    id: 3,
    country: 'ID',
    slug: 'jakarta',
    name: 'Jakarta',
    centre: [106.8272, -6.1754],
    land: [106.6, -6.42, 107.05, -6.05],
  },
  {
    id: 4,
    country: 'ID',
    slug: 'bali',
    name: 'Bali',
    centre: [115.2126, -8.6705],
    land: [114.43, -8.85, 115.72, -8.06],
  },
];

/**
 * Taking `land` out of the spread keeps the raw box off the finished cities.
 */
export const cities: CityPlace[] = rows.map(({ land, ...city }) => ({
  ...city,
  boundaries: outline(land),
  coverUrl: `/picture/city/${city.slug}.svg`,
  imageUrl: `/picture/city/${city.slug}.svg`,
}));

const KM_A_DEGREE = 111;

/** Takes the earth for flat, which is good enough within a city. */
export function kilometresBetween(
  from: readonly [lng: number, lat: number],
  to: readonly [lng: number, lat: number],
): number {
  // Degrees of longitude shrink away from the equator: at Jakarta's latitude the cosine is about
  // 0.994, so one is roughly 110.4 km instead of 111. Only the latitude of `from` counts, so
  // swapping the arguments can change the result slightly.
  const eastwards = (to[0] - from[0]) * Math.cos((from[1] * Math.PI) / 180);
  return Math.hypot(eastwards, to[1] - from[1]) * KM_A_DEGREE;
}

/** How far around a city's centre drivers and deliveries go. */
const REACH_KM = 45;

/** The city whose drivers and deliveries reach a place; undefined when none does. */
export const cityAround = ({ lat, lng }: Position): CityPlace | undefined =>
  cities.find(({ centre }) => kilometresBetween(centre, [lng, lat]) <= REACH_KM);
