import { local } from 'App/base/time';
import type { AddonValue, InsuranceAddon, InsuranceCoverage } from 'App/services/records/insurance';
import type { VehicleSearch } from 'App/services/records/insuranceVehicles';

/** In calendar years. Undefined when the register names no year. */
export function carAge({ vehicleData }: VehicleSearch): number | undefined {
  const year = Number.parseInt(String(vehicleData.yearOfManufacture ?? ''), 10);
  return year ? local().year() - year : undefined;
}

/** From this age on, no car gets a comprehensive cover. */
const OLD = 10;

export const isTooOld = (age: number | undefined, { refCode }: InsuranceCoverage) =>
  refCode === 'CP' && age !== undefined && age >= OLD;

/** The add-ons that go with the cover and with a car of this age. */
export const offeredAddons = (
  addons: readonly InsuranceAddon[],
  { refCode: cover, type }: InsuranceCoverage,
  age: number | undefined,
) =>
  addons.filter(({ refCode, meta }) => {
    if (!meta?.coverage.includes(cover)) return false;
    // The insurer's online quotation knows add-ons by their code.
    if (type === 'api' && refCode === '') return false;
    return !meta.year.some(
      ({ action, lessthan }) => action === 'hide' && age !== undefined && age > lessthan,
    );
  });

export const isForced = ({ meta }: InsuranceAddon) => meta?.forceSelected === true;

export const answerTo = ({ additional = [] }: InsuranceAddon, key: string) =>
  additional.find((answer) => answer.key === key)?.value ?? '';

/** Puts the answer in place of an earlier one to the same question. */
export function answerAddon(addon: InsuranceAddon, answer: Omit<AddonValue, 'addonId'>): InsuranceAddon {
  const { additional = [] } = addon;
  const given = { ...answer, addonId: addon.id };
  const isKnown = additional.some(({ key }) => key === answer.key);
  return {
    ...addon,
    additional: isKnown
      ? additional.map((one) => (one.key === answer.key ? given : one))
      : [...additional, given],
  };
}

/** Whether each question of the add-on that must be answered is. An insured amount is a number. */
export function isAnswered(addon: InsuranceAddon): boolean {
  const { selectable = [], sumInsured } = addon.meta ?? {};
  const hasSum = sumInsured?.rule !== 'required' || Number(answerTo(addon, sumInsured.key)) > 0;
  return hasSum && selectable.every(({ rule, key }) => rule !== 'required' || answerTo(addon, key) !== '');
}
