import type { CarBody, CarView } from 'tools/pictures/car';
import type { Place } from 'tools/pictures/cars/places';

/** Addresses of the drawn pictures: all that a drawing needs to know stands in its name. */

export const PAINTS = {
  red: 'D94F4F',
  white: 'F4F4F7',
  grey: '8C92A3',
  blue: '4A7BD8',
  yellow: 'F2C230',
  purple: '8552F2',
  black: '3A3A48',
  teal: '109999',
} as const;

export type Paint = keyof typeof PAINTS;

export const carPicture = (body: CarBody, paint: Paint, view: CarView, place: Place) =>
  `/picture/car/${[body, PAINTS[paint], view, place].join('-')}.svg`;

export const INSIDES = ['dashboard', 'frontSeats', 'backSeats'] as const;

export type InsideName = (typeof INSIDES)[number];

export const insidePicture = (part: InsideName) => `/picture/inside/${part}.svg`;

export const personPicture = (name: string) => `/picture/person/${name.toLowerCase()}.svg`;

export type DocumentName = 'selfie' | 'mykad' | 'ktp' | 'licence-my' | 'licence-id';

export const documentPicture = (name: DocumentName) => `/picture/document/${name}.svg`;

/** A place with a car in it, for banners, collections, deals and cities. */
export const scenePicture = (shape: 'wide' | 'tall' | 'square', place: Place, body: CarBody, paint: Paint) =>
  `/picture/scene/${[shape, place, body, PAINTS[paint]].join('-')}.svg`;

/** A campaign's or a collection's own picture, with its name written on it. */
export const titledPicture = (kind: 'banner' | 'collection', id: string) => `/picture/${kind}/${id}.svg`;
