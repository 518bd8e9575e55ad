/*
 * Holds the marketing content of both countries: banners with their pages, collections of cars,
 * and deals. The builders campaign and collection derive the picture addresses from an entry's id
 * or scene, so an entry states only its own facts. A collection also carries a predicate that
 * decides which listed cars belong to it. The lists are built once, when the module loads.
 */
import type { BannerPage, Collection, CountryCode, Deal } from 'App/services/records';
import type { CarBody } from 'tools/pictures/car';
import type { Place } from 'tools/pictures/cars/places';
import type { ListedCar } from '../car';
import { type Paint, scenePicture, titledPicture } from '../pictures';

/**
 * The texts go into the HTML as they stand, which is what lets a line carry bold markup. A literal
 * ampersand or angle bracket therefore has to be written as an HTML entity.
 */
const page = (picture: string, title: string, ...lines: string[]) => `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<style>body{font:16px/1.5 sans-serif;color:#333;margin:16px}img{width:100%;border-radius:12px}h1{color:#5f56be;font-size:24px}</style></head>
<body><img src="${picture}" alt=""><h1>${title}</h1>${lines.map((line) => `<p>${line}</p>`).join('')}</body></html>`;

/**
 * The order matters: collection spreads a scene straight into the arguments of scenePicture.
 */
type Scene = readonly [place: Place, body: CarBody, paint: Paint];

interface Campaign extends BannerPage {
  id: string;
  country: CountryCode;
  scene: Scene;
  /** On the picture, line by line. */
  words: readonly string[];
}

/**
 * The first of the texts becomes the heading of the page and the others a paragraph each. The id
 * names the picture both for the banner itself and for the top of its page, so the two show the
 * same image.
 */
const campaign = (
  country: CountryCode,
  id: string,
  scene: Scene,
  words: readonly string[],
  ...texts: readonly [title: string, ...lines: string[]]
): Campaign => ({
  ...{ country, id, scene, words },
  url: titledPicture('banner', id),
  content: page(titledPicture('banner', id), ...texts),
});

export const banners: Campaign[] = [
  campaign(
    'MY',
    'weekend-away',
    ['beach', 'suv', 'purple'],
    ['Weekend away', '20% off'],
    'A weekend away, 20% off',
    'Book any car from Friday to Sunday and pay a fifth less.',
    'The discount is taken off at checkout with the code <b>WEEKEND20</b>.',
  ),
  campaign(
    'MY',
    'share-your-car',
    ['house', 'sedan', 'teal'],
    ['Share your car,', 'earn more'],
    'Your car can earn while it waits',
    'List your car this month and keep all of your first booking.',
    'Every trip is covered, from the first photo to the last.',
  ),
  campaign(
    'ID',
    'liburan-bali',
    ['beach', 'mpv', 'yellow'],
    ['Liburan di Bali', 'hemat 15%'],
    'Liburan di Bali, hemat 15%',
    'Sewa mobil minimal tiga hari dan bayar lebih hemat.',
    'Pakai kode <b>BALI15</b> saat checkout.',
  ),
];

interface CollectionRule extends Collection {
  id: string;
  country: CountryCode;
  scene: Scene;
  /**
   * Tested against one car at a time; it looks at the car only, so the country has to be matched
   * separately.
   */
  holds: (car: ListedCar) => boolean;
}

/**
 * The cover is the bare scene, shared by any entry with the same scene, while the thumbnail is
 * addressed by id.
 */
const collection = (
  country: CountryCode,
  id: string,
  title: string,
  scene: Scene,
  holds: CollectionRule['holds'],
): CollectionRule => ({
  ...{ country, id, title, scene, holds },
  coverImage: scenePicture('wide', ...scene),
  thumbnailImage: titledPicture('collection', id),
});

/**
 * A model without a type falls back to a text that is neither 'mpv' nor 'suv', so such a car is
 * not a family car.
 */
const isFamilyCar = ({ model }: ListedCar) => ['mpv', 'suv'].includes(model.type ?? '');

/**
 * The price limit includes its bound: a basePrice of 150 is in, 151 is out.
 */
export const collections: CollectionRule[] = [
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

export const deals: Deal[] = [
  {
    uuid: 'first-trip',
    name: 'RM50 off your first trip',
    description: 'Sign up today and the discount waits for you in your promos.',
    thumbnailImage: scenePicture('square', 'street', 'city', 'purple'),
  },
  {
    uuid: 'free-delivery',
    name: 'Free delivery',
    description: 'We bring your first car to your doorstep.',
    thumbnailImage: scenePicture('square', 'house', 'hatchback', 'red'),
  },
];
