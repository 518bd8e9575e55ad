import type { Translate } from 'App/base/translations/Translator';
import { brandOf } from 'App/domain/car/hostListing';
import { OPTIONAL_FEATURES } from 'App/domain/car/optionalFeatures';
import type { AppSettings, Feature, ListingPayload } from 'App/services/records';

/** Each stands for one feature of the car, chosen from the features of that type. */
const GROUPS = {
  drivetrain: 'drive',
  seats: 'seating',
  transmission: 'transmission',
  mileage: 'mileage',
  fuel: 'fuel',
} as const;

type Group = keyof typeof GROUPS;

interface Option {
  slug: string;
  name: string;
}

export type SpecificationOptions = Record<Group | 'type' | 'brand' | 'year', Option[]>;

const YEARS = 10;

const yearOption = (year: number | string): Option => ({ slug: String(year), name: String(year) });

/** What the host chooses from, with names in the language of the app. */
export function specificationOptions(
  { brands = [], features = [] }: Partial<AppSettings>,
  t: Translate,
  thisYear: number,
): SpecificationOptions {
  const optionsOf = (...types: string[]): Option[] =>
    types.flatMap((type) =>
      features
        .filter(({ featureType }) => featureType === type)
        .map(({ slug, name, transKey }: Feature) => ({ slug, name: transKey ? t(transKey) : name })),
    );
  return {
    brand: brands,
    type: optionsOf('car-type', 'motorbike-type'),
    year: Array.from({ length: YEARS }, (_, index) => yearOption(thisYear - index)),
    drivetrain: optionsOf(GROUPS.drivetrain),
    seats: optionsOf(GROUPS.seats),
    transmission: optionsOf(GROUPS.transmission),
    mileage: optionsOf(GROUPS.mileage),
    fuel: optionsOf(GROUPS.fuel),
  };
}

export type Specifications = Record<Group | 'type' | 'brand', Option | undefined> & {
  model: string;
  year: Option;
};

const FIRST_YEAR = 2020;
const YEAR_IF_MISSING = 2018;

/** What the form shows at first: what the listing says already, and otherwise the first choice of each list. */
export function specificationsOf(options: SpecificationOptions, listing: ListingPayload): Specifications {
  const { model, features = [] } = listing;
  const brand = brandOf(listing);
  const choose = (list: Option[], isChosen: (option: Option) => boolean) => list.find(isChosen) ?? list[0];
  const featureOf = (group: Group) => choose(options[group], ({ slug }) => features.includes(slug));
  return {
    model: model?.name ?? '',
    year: yearOption(model ? (model.year ?? YEAR_IF_MISSING) : FIRST_YEAR),
    brand: choose(options.brand, ({ slug, name }) => slug === brand || name === brand),
    type: choose(options.type, ({ slug }) => slug === model?.type),
    drivetrain: featureOf('drivetrain'),
    seats: featureOf('seats'),
    transmission: featureOf('transmission'),
    mileage: featureOf('mileage'),
    fuel: featureOf('fuel'),
  };
}

/** The listing's fields. A car has one feature of each group, so those that were chosen before go. */
export function listingWith(
  values: Specifications,
  options: SpecificationOptions,
  { features = [] }: ListingPayload,
): Pick<ListingPayload, 'model' | 'features'> {
  const groups = Object.keys(GROUPS) as Group[];
  const offered = new Set(groups.flatMap((group) => options[group].map(({ slug }) => slug)));
  return {
    model: {
      name: values.model,
      type: values.type?.slug ?? '',
      year: Number(values.year.slug),
      brand: values.brand?.slug ?? '',
    },
    features: [
      ...features.filter((slug) => !offered.has(slug)),
      ...groups.flatMap((group) => values[group]?.slug ?? []),
    ],
  };
}

/** The listing's features with the optional ones as they are `chosen`. All others stay. */
export function withOptional(chosen: readonly string[], features: readonly string[] = []): string[] {
  const isOptional = (slug: string) => OPTIONAL_FEATURES.some((feature) => feature.slug === slug);
  return [...features.filter((slug) => !isOptional(slug)), ...chosen.filter(isOptional)];
}
