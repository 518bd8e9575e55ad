import type { ActiveSearch } from 'App/services/records';

const BOTH = 'Both';

/** What the member has chosen in the window of filters. Null: the member has not touched this switch. */
export interface FilterChoice {
  withDriver: boolean | null;
  allowBookingWithoutDriver: boolean | null;
  korviShield: boolean | null;
  instantBooking: boolean | null;
  allowDelivery: boolean | null;
  isNew: boolean | null;
  isLongTermBooking: boolean | null;
  tranmissionType: string;
  vehicleType: string;
  categorizeRegistrationNo: string;
  /** Names from `typesOf`, in small letters. */
  selectedCarTypes: readonly string[];
  /** Slugs of brands. */
  selectedCarBrands: readonly string[];
  /** The lowest and the highest price of a day. */
  multiSliderValue: readonly number[];
}

/**
 * The filter as the search sends it. The order of the fields counts: the app compares two searches by their JSON texts.
 */
export type FilterData = Pick<
  ActiveSearch,
  | 'isInstant'
  | 'isFireDeal'
  | 'isKorviShield'
  | 'minPrice'
  | 'maxPrice'
  | 'transmission'
  | 'vehicleType'
  | 'categorizeRegistrationNo'
  | 'modelTypes'
  | 'brands'
  | 'isHybridElectric'
  | 'allowDelivery'
  | 'allowDriver'
  | 'allowBookingWithoutDriver'
  | 'isNew'
  | 'isLongTermBooking'
>;

const PRICES = {
  MY: { minimumValue: 0, maximumValue: 1500, step: 50 },
  ID: { minimumValue: 40_000, maximumValue: 2_000_000, step: 10_000 },
};

export const pricesOf = (countryCode: string) => (countryCode === 'ID' ? PRICES.ID : PRICES.MY);

const wholeRange = (countryCode: string) => {
  const { minimumValue, maximumValue } = pricesOf(countryCode);
  return [minimumValue, maximumValue];
};

const MOTORBIKES = ['Scooter', 'Naked bike', 'Sports bike', 'Trail bike', 'Cruiser', 'Adventure', 'EV bike'];
const CARS = ['Sedan', 'SUV', 'MPV', 'Pickup', 'Wagon', 'Coupe', 'Convertible', 'Hatchback'];

export const typesOf = (countryCode: string) => [
  ...CARS.filter((name) => countryCode !== 'ID' || name !== 'Wagon'),
  ...MOTORBIKES,
];

export const noFilter = (countryCode: string): FilterChoice => ({
  withDriver: null,
  allowBookingWithoutDriver: null,
  korviShield: null,
  instantBooking: null,
  allowDelivery: null,
  isNew: null,
  isLongTermBooking: null,
  tranmissionType: BOTH,
  vehicleType: BOTH,
  categorizeRegistrationNo: BOTH,
  selectedCarTypes: [],
  selectedCarBrands: [],
  multiSliderValue: wholeRange(countryCode),
});

/** The two switches about drivers: turning one on turns the other off. */
export const withDriver = (isOn: boolean) => ({ withDriver: isOn, allowBookingWithoutDriver: false });
export const withoutDriver = (isOn: boolean) => ({ withDriver: false, allowBookingWithoutDriver: isOn });

const exceptBoth = (choice: string) => (choice === BOTH ? null : choice);

export function filterDataOf(choice: FilterChoice, countryCode: string): Required<FilterData> {
  const highest = pricesOf(countryCode).maximumValue;
  const [minPrice = 0, maxPrice = highest] = choice.multiSliderValue;
  return {
    isInstant: choice.instantBooking || null,
    isFireDeal: null,
    isKorviShield: choice.korviShield || null,
    minPrice,
    maxPrice: maxPrice === highest ? `${highest}+` : maxPrice,
    transmission: exceptBoth(choice.tranmissionType),
    vehicleType: exceptBoth(choice.vehicleType),
    categorizeRegistrationNo: exceptBoth(choice.categorizeRegistrationNo),
    modelTypes: choice.selectedCarTypes.map((name) => name.replace(' ', '-')),
    brands: choice.selectedCarBrands.map((slug) => slug.toLowerCase()),
    isHybridElectric: null,
    allowDelivery: choice.allowDelivery || null,
    allowDriver: choice.withDriver,
    allowBookingWithoutDriver: choice.allowBookingWithoutDriver,
    isNew: choice.isNew,
    isLongTermBooking: choice.isLongTermBooking,
  };
}

/** The choices that led to a filter: the reverse of `filterDataOf`. */
export function choiceOf(applied: FilterData | null, countryCode: string): FilterChoice {
  const none = noFilter(countryCode);
  if (!applied) return none;
  const [lowest = 0, highest = 0] = none.multiSliderValue;
  const { maxPrice } = applied;
  return {
    withDriver: applied.allowDriver ?? null,
    allowBookingWithoutDriver: applied.allowBookingWithoutDriver ?? null,
    korviShield: applied.isKorviShield ?? null,
    instantBooking: applied.isInstant ?? null,
    allowDelivery: applied.allowDelivery ?? null,
    isNew: applied.isNew ?? null,
    isLongTermBooking: applied.isLongTermBooking ?? null,
    tranmissionType: applied.transmission ?? BOTH,
    vehicleType: applied.vehicleType ?? BOTH,
    categorizeRegistrationNo: applied.categorizeRegistrationNo ?? BOTH,
    selectedCarTypes: (applied.modelTypes ?? []).map((slug) => slug.replace('-', ' ')),
    selectedCarBrands: applied.brands ?? [],
    multiSliderValue: [applied.minPrice ?? lowest, typeof maxPrice === 'number' ? maxPrice : highest],
  };
}

/** How many kinds of filters a search uses. */
export function countFilters(applied: FilterData | null, countryCode: string): number {
  const choice = choiceOf(applied, countryCode);
  const [lowest, highest] = wholeRange(countryCode);
  const [from, to] = choice.multiSliderValue;
  return [
    choice.instantBooking,
    choice.korviShield,
    choice.tranmissionType !== BOTH,
    choice.selectedCarBrands.length > 0,
    choice.selectedCarTypes.length > 0,
    choice.allowDelivery,
    choice.isNew,
    choice.isLongTermBooking,
    from !== lowest || to !== highest,
  ].filter(Boolean).length;
}

/** Whether a search uses any filter, also one that is not counted. */
export function isFiltered(applied: FilterData, countryCode: string): boolean {
  const none = noFilter(countryCode);
  const choice = choiceOf(applied, countryCode);
  // A switch that was turned off again is false, where it was null before.
  return Object.entries(none).some(
    ([name, untouched]) =>
      JSON.stringify(choice[name as keyof FilterChoice] || null) !== JSON.stringify(untouched),
  );
}

/** Turns "land-rover" into "Land Rover". */
export const nameFromSlug = (slug: string) =>
  slug.replaceAll('-', ' ').replace(/(^|\s)\S/g, (start) => start.toUpperCase());
