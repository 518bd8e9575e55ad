/*
 * Offers ready-made groups of cars, each defined by a rule instead of a stored list. A rule tests
 * the cars that the caller's search already returned, so groups follow the country and the query.
 * The routes send out the plain record of a rule, and a picture route draws its cover by the same
 * id.
 */
import type { Collection, CountryCode } from 'App/services/records';
import { found } from 'backend/base/refusal';
import type { Call } from 'backend/base/route';
import { type ListedCar, listingFor } from 'backend/car/cars';
import { member } from 'backend/person/signIns';
import { type Scene, scenePicture } from 'backend/pictures/addresses';
import { drawCollection, pictureRoute } from 'backend/pictures/drawings';
import { carsFor } from './search';

/**
 * The public record plus what stays on the server: the country, the scene to draw and the test
 * that decides which cars belong.
 */
interface CollectionRule extends Collection {
  id: string;
  country: CountryCode;
  scene: Scene;
  holds: (car: ListedCar) => boolean;
}

/**
 * One scene feeds both the cover address and the drawing. The thumbnail's address carries the id,
 * by which the picture route finds the rule again.
 */
const collection = (
  country: CountryCode,
  id: string,
  title: string,
  scene: Scene,
  holds: CollectionRule['holds'],
): CollectionRule => ({
  country,
  id,
  title,
  scene,
  holds,
  coverImage: scenePicture('wide', ...scene),
  thumbnailImage: `/picture/collection/${id}.svg`,
});

/**
 * A model without a type is no family car.
 */
const isFamilyCar = ({ model }: ListedCar) => ['mpv', 'suv'].includes(model.type ?? '');

/**
 * Ids must differ across countries too, because the lookup by name takes the first match and does
 * not look at the country.
 */
const collections: CollectionRule[] = [
  collection('MY', 'family-trips', 'Family trips', ['beach', 'mpv', 'teal'], isFamilyCar),
  collection(
    'MY',
    'easy-on-the-wallet',
    'Easy on the wallet',
    ['street', 'city', 'yellow'],
    ({ pricing }) => pricing.basePrice <= 150,
  ),
  collection('MY', 'instant-keys', 'Instant keys', ['carPark', 'hatchback', 'purple'], ({ isInstant }) =>
    Boolean(isInstant),
  ),
  collection('ID', 'liburan-keluarga', 'Liburan keluarga', ['beach', 'mpv', 'white'], isFamilyCar),
  collection('ID', 'dengan-sopir', 'Dengan sopir', ['street', 'suv', 'black'], ({ allowDriver }) =>
    Boolean(allowDriver),
  ),
];

/**
 * Picks the public fields one by one, which keeps the test and the scene out of the answer.
 */
const collectionRecord = ({ id, title, coverImage, thumbnailImage }: Collection): Collection => ({
  id,
  title,
  coverImage,
  thumbnailImage,
});

/** The collections of the caller's country, without empty ones. */
export function collectionsFor(call: Call): Collection[] {
  // Searched once and shared by all rules; a collection appears as soon as one of these cars fits.
  const cars = carsFor(call);
  return collections
    .filter(({ country, holds }) => country === call.country && cars.some(holds))
    .map(collectionRecord);
}

const collectionNamed = (name: string) => collections.find(({ id }) => id === name);

export const collectionRoutes = [
  member('getCollections', 'GET', '/core/v1/collections', collectionsFor),
  member('getCollectionDetails', 'GET', '/core/v1/collections/detail/:id', (call) => {
    // Past this line the collection exists, so its test can be applied to the caller's cars.
    const chosen = found(collectionNamed(call.params.id), 'Collection');
    return {
      collection: collectionRecord(chosen),
      listings: carsFor(call).filter(chosen.holds).map(listingFor(call.me)),
    };
  }),
  pictureRoute('collection', (name) => {
    // An unknown name is passed on as undefined and nothing is drawn.
    const named = collectionNamed(name);
    return named && drawCollection(named.scene, named.title);
  }),
];
