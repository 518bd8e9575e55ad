/*
 * Checks which covers and add-ons a car can get, and when the questions of an add-on count as
 * answered. Small builders make records with plain defaults, and each test overrides the fields it
 * is about.
 */
import { local } from 'App/base/time';
import type { InsuranceAddon, InsuranceCoverage } from 'App/services/records/insurance';
import type { VehicleSearch } from 'App/services/records/insuranceVehicles';
import { answerAddon, answerTo, carAge, isAnswered, isTooOld, offeredAddons } from './addonRules';

const coverage = (refCode: string, type = 'api'): InsuranceCoverage => ({
  id: 1,
  name: '',
  refCode,
  type,
  keyFeatures: [],
});
/**
 * meta comes after the spread, so a meta that is passed in is laid over the defaults. An add-on
 * without any meta cannot be built this way, which is why the sixth one below removes it
 * afterwards.
 */
const addon = (id: number, more: Partial<InsuranceAddon> = {}): InsuranceAddon => ({
  id,
  name: `Add-on ${id}`,
  refCode: 'R',
  ...more,
  meta: { coverage: ['CP'], year: [], selectable: [], ...more.meta },
});
const carOf = (year: unknown) => ({ vehicleData: { yearOfManufacture: year } }) as VehicleSearch;

test('a car of ten calendar years gets no comprehensive cover, and one without a year does', () => {
  // Counting back from the present year keeps the ages at 10 and 9 whenever the test runs.
  const year = local().year();
  const refused = (made: unknown, cover: string) => isTooOld(carAge(carOf(made)), coverage(cover));
  expect([refused(year - 10, 'CP'), refused(String(year - 9), 'CP')]).toEqual([true, false]);
  expect([refused(year - 10, 'TPFT'), refused(undefined, 'CP')]).toEqual([false, false]);
});

test('only add-ons that fit the cover and the age of the car are offered', () => {
  // Hides the add-on above the age of 15, so a car of 15 still gets it and one of 16 does not.
  const upTo15 = { coverage: ['CP'], year: [{ action: 'hide', lessthan: 15 }], selectable: [] };
  const all = [
    addon(1),
    addon(2, { meta: { coverage: ['TPFT'], year: [], selectable: [] } }),
    addon(3, { refCode: '' }),
    addon(4, { refCode: undefined }),
    addon(5, { meta: upTo15 }),
    { ...addon(6), meta: undefined },
  ];
  const offered = (age: number | undefined, type?: string) =>
    offeredAddons(all, coverage('CP', type), age).map(({ id }) => id);
  expect(offered(15)).toEqual([1, 4, 5]);
  expect(offered(16)).toEqual([1, 4]);
  // An unknown age hides nothing, so 5 stays. Only an 'api' cover turns down an empty code, so 3
  // is back. 4 passes each time, because an undefined code is not an empty one.
  expect(offered(undefined, 'manual')).toEqual([1, 3, 4, 5]);
});

test('an answer that nobody needs does not stand in for one that is required', () => {
  const question = (key: string, rule: string) => ({ key, title: key, rule, values: [] });
  const asking = addon(1, {
    meta: {
      coverage: ['CP'],
      year: [],
      selectable: [question('days', 'required'), question('sum', 'optional')],
      sumInsured: { key: 'amount', title: '', rule: 'required' },
    },
  });
  const answered = (answers: Record<string, string>) =>
    Object.entries(answers).reduce(
      (one, [key, value]) => answerAddon(one, { key, title: key, value }),
      asking,
    );
  // Two answers are given and two are required, but the sum is optional, so the days are still
  // open.
  expect(isAnswered(answered({ amount: '500', sum: '50' }))).toBe(false);
  // The empty amount becomes 0 as a number, and a required amount must be above 0.
  expect(isAnswered(answered({ days: '7', sum: '50', amount: '' }))).toBe(false);
  expect(isAnswered(answered({ days: '7', amount: '500' }))).toBe(true);

  // The second answer to the same question replaces the first, so one entry is left, with the
  // value 14.
  const changed = answerAddon(answered({ days: '7' }), { key: 'days', title: 'days', value: '14' });
  expect([changed.additional?.length, answerTo(changed, 'days')]).toEqual([1, '14']);
});
