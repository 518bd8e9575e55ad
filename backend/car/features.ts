/*
 * Holds the fixed catalogue of car features and brands, and the helper that turns names into
 * slugs. Cars name their features by slug, and featuresOf looks these up in the catalogue to get
 * full records with name, type and translation key. Brand records are worked out once, when the
 * module loads, from two lists of names.
 */
import type { TextKey } from 'App/base/translations/en';
import type { Brand, Feature } from 'App/services/records';

/**
 * Without a translation key the property is left out altogether, rather than set to undefined.
 */
const feature = (featureType: string, slug: string, name: string, transKey?: TextKey): Feature => ({
  slug,
  name,
  featureType,
  ...(transKey && { transKey }),
});

/**
 * Seeds refer to these slugs in plain strings, which the type checker can't compare with this
 * list. Whoever renames a slug must change it there too, or the feature drops out of a car's
 * featuresList without an error.
 */
export const features: Feature[] = [
  feature('transmission', 'trans-auto', 'Auto', 'car_feature_automatic'),
  feature('transmission', 'trans-manual', 'Manual'),
  feature('drive', 'dr-2w', '2WD'),
  feature('drive', 'dr-4w', '4WD'),
  feature('seating', 'seat-4', '4 seats', 'car_feature_seats_4'),
  feature('seating', 'seat-6', '6 seats', 'car_feature_seats_6'),
  feature('seating', 'seat-6-plus', '6+ seats', 'car_feature_seats_6_plus'),
  feature('seating', 'seat-2', '2 seats', 'car_feature_seats_2'),
  feature('fuel', 'fuel-p95', 'Petrol 95', 'car_feature_petrol_95'),
  feature('fuel', 'fuel-p97', 'Petrol 97', 'car_feature_petrol_97'),
  feature('fuel', 'fuel-d', 'Diesel'),
  feature('fuel', 'fuel-hybrid', 'Hybrid', 'car_feature_hybrid'),
  feature('fuel', 'fuel-electric', 'Electric', 'car_feature_electric'),
  feature('mileage', 'mileage-0-50', '0 - 50,000 km', 'car_feature_mileage_50'),
  feature('mileage', 'mileage-50-100', '50,000 - 100,000 km', 'car_feature_mileage_100'),
  feature('mileage', 'mileage-100-150', '100,000 - 150,000 km', 'car_feature_mileage_150'),
  feature('mileage', 'mileage-150-plus', 'Over 150,000 km', 'car_feature_mileage_more'),
  feature('car-type', 'sedan', 'Sedan'),
  feature('car-type', 'suv', 'SUV'),
  feature('car-type', 'mpv', 'MPV'),
  feature('car-type', 'pickup', 'Pickup'),
  feature('car-type', 'wagon', 'Wagon'),
  feature('car-type', 'coupe', 'Coupe'),
  feature('car-type', 'convertible', 'Convertible'),
  feature('car-type', 'hatchback', 'Hatchback'),
  feature('motorbike-type', 'scooter', 'Scooter', 'car_feature_scooter'),
  feature('motorbike-type', 'naked-bike', 'Naked bike'),
  feature('motorbike-type', 'sports-bike', 'Sports bike', 'car_feature_sports_bike'),
  feature('motorbike-type', 'trail-bike', 'Trail bike', 'car_feature_trail_bike'),
  feature('motorbike-type', 'cruiser', 'Cruiser'),
  feature('motorbike-type', 'adventure', 'Adventure'),
  feature('motorbike-type', 'ev-bikes', 'EV bike', 'car_feature_electric_bike'),
  feature('card', 'card-tng', 'TNG'),
  feature('card', 'card-smarttag', 'Smart tag', 'car_feature_smart_tag'),
  feature('connectivity', 'connect-bt', 'Bluetooth'),
  feature('connectivity', 'connect-aux', 'AUX'),
  feature('location', 'loc-gps', 'GPS'),
  feature('additional', 'child-seat', 'Child seat', 'car_feature_child_seat'),
  feature('additional', 'pet-fr', 'Pet friendly', 'car_feature_pet_friendly'),
  feature('additional', 'no-smoking', 'No smoking', 'car_feature_no_smoking'),
];

/**
 * The result follows the order of the catalogue, not that of the slugs asked for. Unknown slugs
 * are skipped, and a slug given twice still yields one feature.
 */
export const featuresOf = (slugs: readonly string[]): Feature[] =>
  features.filter(({ slug }) => slugs.includes(slug));

const FEATURED = ['Perodua', 'Proton', 'Toyota', 'Honda', 'Daihatsu', 'Suzuki', 'Mitsubishi', 'Nissan'];
const OTHERS = [
  'BMW',
  'Citroën',
  'Ford',
  'Hyundai',
  'Isuzu',
  'Kia',
  'Mazda',
  'Mercedes-Benz',
  'Volkswagen',
  'Yamaha',
];

/**
 * NFD splits an accented letter into its base and a mark, which is then removed: "Citroën" becomes
 * "citroen". Without these two steps the ë would turn into a hyphen, as in "citro-n".
 */
export const slugOf = (name: string) =>
  name
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-');

/**
 * Ids count on through both lists: Perodua is 1, Nissan 8, BMW 9. A name put in anywhere but at
 * the end shifts the ids after it.
 */
export const brands: Brand[] = [...FEATURED, ...OTHERS].map((name, index) => ({
  id: index + 1,
  slug: slugOf(name),
  name,
  isFeatured: index < FEATURED.length,
}));
