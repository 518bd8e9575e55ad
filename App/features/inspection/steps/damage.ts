import type { CarPart } from 'App/services/records';

type Side = CarPart['side'];

/** Parts are told apart by their slugs: the bumpers share a name. */
export const isMarked = (damages: readonly CarPart[], { slug }: CarPart) =>
  damages.some((part) => part.slug === slug);

export const toggled = (damages: readonly CarPart[], part: CarPart): CarPart[] =>
  isMarked(damages, part) ? damages.filter(({ slug }) => slug !== part.slug) : [...damages, part];

/** Sides with a marked part and no photo of it. */
export const unprovenSides = (damages: readonly CarPart[], countPhotos: (side: Side) => number): Set<Side> =>
  new Set(damages.map(({ side }) => side).filter((side) => countPhotos(side) === 0));
