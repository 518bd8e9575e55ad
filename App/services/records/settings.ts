import { flag, id, list, maybe, number, type Of, or, record, text, word } from 'App/base/shape';

export const Brand = record({ id, slug: text, name: text, isFeatured: maybe(flag) });
export type Brand = Of<typeof Brand>;

export const Feature = record({
  slug: text,
  name: or(text, ''),
  featureType: or(text, ''),
  /** The key of the feature's name in the translation tables. */
  transKey: maybe(text),
});
export type Feature = Of<typeof Feature>;

export const City = record({
  id,
  name: text,
  slug: text,
  country: word<'Malaysia' | 'Indonesia'>(),
  /** JSON text of a GeoJSON geometry. */
  boundaries: maybe(text),
  coverUrl: maybe(text),
  imageUrl: maybe(text),
  available_listings: or(number, 0),
});
export type City = Of<typeof City>;

const protection = { slug: text, name: or(text, ''), description: maybe(text) };

/** Protection for a trip, as the checkout offers it in Indonesia. */
export const InsurancePackage = record({
  ...protection,
  /** In per cent of the trip's price. */
  serviceCharge: number,
});
export type InsurancePackage = Of<typeof InsurancePackage>;

export const Bank = record({ code: text, name: text, payout: maybe(flag) });
export type Bank = Of<typeof Bank>;

export const AppSettings = record({
  brands: list(Brand),
  features: list(Feature),
  insurancePackages: list(record(protection)),
  banksList: list(Bank),
  cities: list(City),
  bookingBufferMinutes: maybe(number),
  /** Texts such as "6:00am". */
  bookingTimePicker: maybe(record({ start: text, end: text })),
  minimumAppVersion: maybe(text),
  latestAppVersion: maybe(text),
  specialToggles: list(record({ slug: text, status: maybe(text) })),
});
export type AppSettings = Of<typeof AppSettings>;
