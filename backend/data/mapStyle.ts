/*
 * Builds a map style from the local land, road, street, city and place data. Small helpers wrap
 * coordinates as GeoJSON sources and describe the layers that draw them. Layers are painted in
 * list order, from water at the bottom to the labels on top, so moving one changes what it covers.
 */
import { cities } from './cities';
import { islands } from './land';
import { places } from './places';
import { roads } from './roads';
import { streets } from './streets';

const source = (features: object[]) => ({ type: 'geojson', data: { type: 'FeatureCollection', features } });
const feature = (type: string, coordinates: unknown, properties: object = {}) => ({
  type: 'Feature',
  properties,
  geometry: { type, coordinates },
});

const roadLines = (kind: keyof typeof roads) =>
  source(roads[kind].map((line) => feature('LineString', line)));

/**
 * The stops alternate zoom and width, with zooms rising. Base 1.5 keeps lines thin for longer:
 * with 11, 0.6, 14, 3 the width at zoom 12.5 is about 1.4, where a straight line would give 1.8.
 */
const width = (...stops: number[]) => ['interpolate', ['exponential', 1.5], ['zoom'], ...stops];

/**
 * The id doubles as the name of the source, so it must be a key of sources in the style.
 */
const road = (id: string, colour: string, ...stops: number[]) => ({
  id,
  type: 'line',
  source: id,
  layout: { 'line-join': 'round', 'line-cap': 'round' },
  paint: { 'line-color': colour, 'line-width': width(...stops) },
});

/**
 * Here too the id names the source, and its features need a name property, which becomes the text.
 */
const label = (id: string, size: number, colour: string, minzoom: number) => ({
  id,
  type: 'symbol',
  source: id,
  minzoom,
  layout: { 'text-field': ['get', 'name'], 'text-size': size, 'text-font': ['Rubik'] },
  paint: { 'text-color': colour, 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.5 },
});

/** A plain map of both countries that asks no other server for anything. */
export const createMapStyle = () => ({
  version: 8,
  name: 'Korvi',
  glyphs: '/map/glyphs/{fontstack}/{range}.pbf',
  sources: {
    land: source(islands.map((ring) => feature('Polygon', [ring]))),
    street: source([feature('MultiLineString', streets())]),
    motorway: roadLines('motorway'),
    main: roadLines('main'),
    city: source(cities.map(({ name, centre }) => feature('Point', centre, { name }))),
    place: source(places.map(({ name, geo }) => feature('Point', geo.coordinates, { name }))),
  },
  layers: [
    { id: 'water', type: 'background', paint: { 'background-color': '#CFE4F5' } },
    { id: 'land', type: 'fill', source: 'land', paint: { 'fill-color': '#EFEBE3' } },
    { ...road('street', '#FFFFFF', 11, 0.6, 14, 3, 17, 12), minzoom: 11 },
    road('main', '#FFE9B8', 6, 0.6, 12, 4, 16, 16),
    road('motorway', '#F7CF8A', 5, 0.5, 12, 5, 16, 18),
    label('city', 16, '#555555', 5),
    label('place', 12, '#777777', 11),
  ],
});
