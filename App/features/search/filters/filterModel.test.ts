/*
 * Tests the way from a choice in the filter window to the filter of the search and back. Most
 * cases go through apply, which starts from an untouched filter, changes a few fields and returns
 * the search data together with both verdicts on it.
 */
import { toggled } from 'App/base/toggled';
import {
  choiceOf,
  countFilters,
  type FilterChoice,
  filterDataOf,
  isFiltered,
  nameFromSlug,
  noFilter,
  withDriver,
} from './filterModel';

/**
 * A case names just the fields that differ from noFilter. The count and isFiltered are put beside
 * the data so that one expected object can check all three.
 */
const apply = (change: Partial<FilterChoice>, country = 'MY') => {
  const data = filterDataOf({ ...noFilter(country), ...change }, country);
  return { ...data, count: countFilters(data, country), isFiltered: isFiltered(data, country) };
};

test('the filter of a member who has chosen nothing is empty, and its fields keep their order', () => {
  // Takes the two added results out again, leaving in data nothing but the fields of the filter.
  const { count, isFiltered: isAny, ...data } = apply({});
  expect([count, isAny]).toEqual([0, false]);
  // Compares text, not objects, because toEqual would ignore the order of the fields, and searches
  // are compared by their JSON.
  expect(JSON.stringify(data)).toBe(
    '{"isInstant":null,"isFireDeal":null,"isKorviShield":null,"minPrice":0,"maxPrice":"1500+","transmission":null,' +
      '"vehicleType":null,"categorizeRegistrationNo":null,"modelTypes":[],"brands":[],"isHybridElectric":null,' +
      '"allowDelivery":null,"allowDriver":null,"allowBookingWithoutDriver":null,"isNew":null,"isLongTermBooking":null}',
  );
});

test.each<[string, Partial<FilterChoice>, object]>([
  ['a lower end', { multiSliderValue: [50, 1500] }, { minPrice: 50, maxPrice: '1500+', count: 1 }],
  ['a switch turned off again', { instantBooking: false }, { isInstant: null, count: 0 }],
  ['a checkbox cleared again', { isNew: false }, { isNew: false, count: 0, isFiltered: false }],
  [
    'the switch for a driver turned off again',
    withDriver(false),
    { allowDriver: false, allowBookingWithoutDriver: false, count: 0, isFiltered: false },
  ],
  ['types', { selectedCarTypes: ['naked bike', 'suv'] }, { modelTypes: ['naked-bike', 'suv'], count: 1 }],
  ['a gearbox', { tranmissionType: 'trans-auto' }, { transmission: 'trans-auto', count: 1 }],
  [
    'a plate, which is not counted',
    { categorizeRegistrationNo: 'odd' },
    { categorizeRegistrationNo: 'odd', count: 0, isFiltered: true },
  ],
])('the search gets the right filter for %s', (_, change, expected) => {
  // toMatchObject checks the listed fields alone, so a row may leave out what it is not about.
  expect(apply(change)).toMatchObject(expected);
});

test('in Indonesia the filter has other prices', () => {
  expect(apply({}, 'ID')).toMatchObject({ minPrice: 40_000, maxPrice: '2000000+', isFiltered: false });
  // 1,990,000 is one step below the top, so it stays a number without a plus, and the narrowed
  // range counts as one filter.
  expect(apply({ multiSliderValue: [40_000, 1_990_000] }, 'ID')).toMatchObject({
    maxPrice: 1_990_000,
    count: 1,
  });
});

test('every choice reaches the search, and is there when the window opens again', () => {
  // Written out, so that the compiler asks for each new choice here.
  const choice: FilterChoice = {
    ...withDriver(true),
    korviShield: true,
    instantBooking: true,
    allowDelivery: true,
    isNew: true,
    isLongTermBooking: true,
    tranmissionType: 'trans-auto',
    vehicleType: 'car',
    categorizeRegistrationNo: 'odd',
    selectedCarTypes: ['naked bike', 'suv'],
    selectedCarBrands: ['land-rover'],
    multiSliderValue: [100, 1500],
  };
  // Covers the conversions that must cancel out: "naked bike" travels as "naked-bike", and 1500 as
  // "1500+", which is no number and so is read back as the maximum.
  expect(choiceOf(filterDataOf(choice, 'MY'), 'MY')).toEqual(choice);
  expect(toggled(toggled([], 'suv'), 'suv')).toEqual([]);
  expect(nameFromSlug('land-rover')).toBe('Land Rover');
});
