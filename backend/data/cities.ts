/*
 * Lists the cities served, each with its centre, its boundary as GeoJSON text and two pictures.
 * The rows hold compact source values, a bounding box and a scene, and the last step expands them
 * into the exported records.
 */
import type { City, CountryCode } from 'App/services/records';
import type { CarBody } from 'tools/pictures/car';
import type { Place } from 'tools/pictures/cars/places';
import { type Paint, scenePicture } from '../pictures';

export interface CityPlace extends Omit<City, 'available_listings' | 'country'> {
  country: CountryCode;
  /**
   * Longitude comes first, as in GeoJSON, so the pair can serve directly as point coordinates.
   */
  centre: readonly [lng: number, lat: number];
}

export const COUNTRY_NAMES = { MY: 'Malaysia', ID: 'Indonesia' } as const;

type Box = readonly [west: number, south: number, east: number, north: number];

/**
 * A GeoJSON ring must end where it began, hence five points for four corners. The box 101.35,
 * 2.85, 101.9, 3.35 starts at [101.35, 2.85], runs counter-clockwise through the south-east corner
 * and closes at [101.35, 2.85].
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
  scene: readonly [place: Place, body: CarBody, paint: Paint];
}

const rows: Row[] = [
  {
    ...{ id: 1, country: 'MY', slug: 'klang-valley', name: 'Klang Valley', centre: [101.6869, 3.139] },
    land: [101.35, 2.85, 101.9, 3.35],
    scene: ['street', 'hatchback', 'purple'],
  },
  {
    ...{ id: 2, country: 'MY', slug: 'penang', name: 'Penang', centre: [100.3288, 5.4141] },
    land: [100.17, 5.24, 100.56, 5.58],
    scene: ['beach', 'coupe', 'teal'],
  },
  {
    ...{ id: 3, country: 'ID', slug: 'jakarta', name: 'Jakarta', centre: [106.8272, -6.1754] },
    land: [106.6, -6.42, 107.05, -6.05],
    scene: ['street', 'mpv', 'white'],
  },
  {
    ...{ id: 4, country: 'ID', slug: 'bali', name: 'Bali', centre: [115.2126, -8.6705] },
    land: [114.43, -8.85, 115.72, -8.06],
    scene: ['beach', 'motorbike', 'red'],
  },
];

/**
 * Taking land and scene out first keeps these two working values off the exported records.
 */
export const cities: CityPlace[] = rows.map(({ land, scene, ...city }) => ({
  ...city,
  boundaries: outline(land),
  coverUrl: scenePicture('wide', ...scene),
  imageUrl: scenePicture('square', ...scene),
}));
