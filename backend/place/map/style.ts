import { cities } from '../cities';
import { places } from '../places';
import { islands, isOnLand, type Spot } from './land';
import { roads } from './roads';

/** The length of a block in degrees, and how many blocks there are from the centre to the edge. */
const BLOCK = 0.006;
const REACH = 18;

const rounded = (degrees: number) => Math.round(degrees * 10_000) / 10_000;

/** Invented side streets around a city's centre: without them, nothing would move when somebody moves a near view. */
function streetsAround([lng, lat]: Spot): Spot[][] {
  const corner = (column: number, row: number): Spot => {
    const bend = (a: number, b: number) => 0.3 * Math.sin(a * 0.9 + b * 0.35);
    const [x, y] = [column + bend(row, column), row + bend(column, row)];
    return [rounded(lng + BLOCK * (x * 0.96 - y * 0.28)), rounded(lat + BLOCK * (x * 0.28 + y * 0.96))];
  };
  const steps = Array.from({ length: 2 * REACH + 1 }, (_, index) => index - REACH);
  const isOpen = (column: number, row: number) => Math.sin(column * 12.9 + row * 78.2) > -0.75;
  return steps
    .flatMap((column) =>
      steps
        .filter((row) => Math.hypot(column, row) < REACH && isOpen(column, row))
        .flatMap((row) => [
          [corner(column, row), corner(column + 1, row)],
          [corner(column, row), corner(column, row + 1)],
        ]),
    )
    .filter((ends) => ends.every(isOnLand));
}

const streets = (): Spot[][] => cities.flatMap(({ centre }) => streetsAround(centre));

const source = (features: object[]) => ({ type: 'geojson', data: { type: 'FeatureCollection', features } });
const feature = (type: string, coordinates: unknown, properties: object = {}) => ({
  type: 'Feature',
  properties,
  geometry: { type, coordinates },
});

const roadLines = (kind: keyof typeof roads) =>
  source(roads[kind].map((line) => feature('LineString', line)));

const width = (...stops: number[]) => ['interpolate', ['exponential', 1.5], ['zoom'], ...stops];

const road = (id: string, colour: string, ...stops: number[]) => ({
  id,
  type: 'line',
  source: id,
  layout: { 'line-join': 'round', 'line-cap': 'round' },
  paint: { 'line-color': colour, 'line-width': width(...stops) },
});

const label = (id: string, size: number, colour: string, minzoom: number) => ({
  id,
  type: 'symbol',
  source: id,
  minzoom,
  layout: { 'text-field': ['get', 'name'], 'text-size': size, 'text-font': ['Rubik'] },
  paint: { 'text-color': colour, 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.5 },
});

const WORLD: Spot[] = [
  [-180, -85],
  [180, -85],
  [180, 85],
  [-180, 85],
  [-180, -85],
];

/** A plain map of both countries, which needs nothing from any other server. */
export const createMapStyle = () => ({
  version: 8,
  name: 'Korvi',
  glyphs: '/map/glyphs/{fontstack}/{range}.pbf',
  sources: {
    sea: source([feature('Polygon', [WORLD, ...islands])]),
    street: source([feature('MultiLineString', streets())]),
    motorway: roadLines('motorway'),
    main: roadLines('main'),
    city: source(cities.map(({ name, centre }) => feature('Point', centre, { name }))),
    place: source(places.map(({ name, geo }) => feature('Point', geo.coordinates, { name }))),
  },
  layers: [
    // The land, as it is there at once: with the sea below it, each map of a city would begin blue.
    { id: 'land', type: 'background', paint: { 'background-color': '#EFEBE3' } },
    { id: 'sea', type: 'fill', source: 'sea', paint: { 'fill-color': '#CFE4F5' } },
    { ...road('street', '#FFFFFF', 11, 0.6, 14, 3, 17, 12), minzoom: 11 },
    road('main', '#FFE9B8', 6, 0.6, 12, 4, 16, 16),
    road('motorway', '#F7CF8A', 5, 0.5, 12, 5, 16, 18),
    label('city', 16, '#555555', 5),
    label('place', 12, '#777777', 11),
  ],
});
