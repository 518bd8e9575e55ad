/*
 * Lists the extras as `Feature` records whose slugs are also keys of `featureIcons`, and whose
 * types `splitFeatures` puts among `others`.
 */
import type { TextKey } from 'App/base/translations/en';
import type { Feature } from 'App/services/records';

/**
 * Without a `transKey`, as for "GPS", the field is undefined and the record carries only its plain
 * `name`.
 */
const feature = (featureType: string, slug: string, name: string, transKey?: TextKey): Feature => ({
  slug,
  name,
  featureType,
  transKey,
});

/** What a host can add to the description of a car, beside its specifications. */
export const OPTIONAL_FEATURES: readonly Feature[] = [
  feature('card', 'card-tng', 'TNG'),
  feature('card', 'card-smarttag', 'Smart tag', 'car_feature_smart_tag'),
  feature('connectivity', 'connect-bt', 'Bluetooth'),
  feature('connectivity', 'connect-aux', 'Aux'),
  feature('location', 'loc-gps', 'GPS'),
  feature('additional', 'child-seat', 'Child Seat', 'car_feature_child_seat'),
  feature('additional', 'pet-fr', 'Pet friendly', 'car_feature_pet_friendly'),
  feature('additional', 'no-smoking', 'No smoking', 'car_feature_no_smoking'),
];
