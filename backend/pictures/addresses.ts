import type { CarBody, CarView } from 'tools/pictures/car';
import type { Place } from 'tools/pictures/cars/places';

// The addresses of drawn pictures say what is on them: `drawings.ts` draws it from the address alone.

export const PAINTS = {
  red: 'F25B55',
  white: 'FFFFFF',
  grey: 'A4ABC0',
  blue: '4C8BF5',
  yellow: 'FFCF33',
  purple: '8552F2',
  black: '3A3A48',
  teal: '12B5AE',
} as const;

export type Paint = keyof typeof PAINTS;

export const carPicture = (body: CarBody, paint: Paint, view: CarView, place: Place) =>
  `/picture/car/${[body, PAINTS[paint], view, place].join('-')}.svg`;

export const INSIDES = ['dashboard', 'frontSeats', 'backSeats'] as const;

export type InsideName = (typeof INSIDES)[number];

export const insidePicture = (part: InsideName) => `/picture/inside/${part}.svg`;

export type DocumentName = 'selfie' | 'mykad' | 'ktp' | 'licence-my' | 'licence-id';

export const documentPicture = (name: DocumentName) => `/picture/document/${name}.svg`;

/** A place with a car in it. */
export type Scene = readonly [place: Place, body: CarBody, paint: Paint];

export const scenePicture = (shape: 'wide' | 'tall' | 'square', ...[place, body, paint]: Scene) =>
  `/picture/scene/${[shape, place, body, PAINTS[paint]].join('-')}.svg`;
