import type { Feature } from 'App/services/records';

const MAIN_TYPES = ['seating', 'fuel', 'transmission', 'drive'];

/** What a page shows of a car at once, and what it shows on demand. Listings may name a feature twice. */
export function splitFeatures(features: readonly Feature[]) {
  const bySlug = new Map([...features].reverse().map((feature) => [feature.slug, feature]));
  const once = features.filter((feature) => bySlug.get(feature.slug) === feature);
  return {
    main: once.filter(({ featureType }) => MAIN_TYPES.includes(featureType)),
    others: once.filter(({ featureType }) => featureType !== 'mileage' && !MAIN_TYPES.includes(featureType)),
  };
}
