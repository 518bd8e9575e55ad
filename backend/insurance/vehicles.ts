/*
 * Plays the vehicle register: it invents a car from the plate alone, or repeats the one that the
 * member insured before. lookUp checks the input, asks policies.ts for earlier cover, and has
 * vehicleOf build the record. The result is stored under a random search id, which requestQuote
 * later uses to get the car, its value and its discount.
 */
import type { InsuredCar } from 'App/services/records/insurance';
import type { VehicleSearch } from 'App/services/records/insuranceVehicles';
import { randomUUID } from 'node:crypto';
import { DAY } from 'backend/base/clock';
import { idOf } from 'backend/base/ids';
import { refuse, text } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { lastPolicy, presentEnd } from './policies';

type Variant = readonly [name: string, newPrice: number];

type Model = readonly [make: string, model: string, cc: number, seats: number, variants: Variant[]];

const MYVI: Model = [
  ...(['PERODUA', 'MYVI', 1496, 5] as const),
  [
    ['1.5 AV (AT)', 59_900],
    ['1.5 H (AT)', 54_900],
  ],
];

const MODELS: readonly Model[] = [
  MYVI,
  ['PROTON', 'X50', 1477, 5, [['1.5 TGDI FLAGSHIP', 113_300]]],
  ['CITROËN', 'C3', 1199, 5, [['1.2 PURETECH', 78_800]]],
  [
    ...(['HONDA', 'CITY', 1498, 5] as const),
    [
      ['1.5 V', 94_900],
      ['1.5 E', 89_900],
    ],
  ],
];

/**
 * Takes no spaces: VEA2418 fits, VEA 2418 does not. lastPolicy strips the spaces of stored plates
 * to match.
 */
const PLATE = /^[A-Z]{1,3}\d{1,4}[A-Z]?$/;
/** A car loses so much of its value each year. */
const YEARLY_LOSS = 0.11;
/**
 * The remainder runs from 0 to 13, so an invented car is 1 to 14 years old.
 */
const OLDEST = 14;

const dayText = (instant: string) => instant.slice(0, 10);

interface OwnCover {
  car?: InsuredCar;
  end?: string;
}

/**
 * What the register says of a car. The same plate always has the same car: that of the member's last policy, if they have
 * insured it with us. Its cover ends within the next week, or with that policy.
 */
function vehicleOf({ clock }: World, plate: string, own: OwnCover): Omit<VehicleSearch, 'search_id'> {
  // One number from the plate's id drives the model, year, cover end and engine number, so
  // repeated lookups agree.
  const digits = Number.parseInt(idOf(plate).slice(0, 8), 16);
  const insured = MODELS.find(([, model]) => model === own.car?.model?.toUpperCase());
  const [make, model, cc, seats, variants] = insured ?? MODELS[digits % MODELS.length] ?? MYVI;
  const thisYear = clock.now().getFullYear();
  const year = Number(own.car?.year ?? thisYear - 1 - (digits % OLDEST));
  // At least 1, because the current discount is read at step - 1.
  const age = Math.max(1, thisYear - year);
  // Rounded to whole hundreds: 54,900 after three years is 54,900 × 0.89³, about 38,703, which
  // gives 38,700.
  const valueNow = (price: number) => Math.round((price * (1 - YEARLY_LOSS) ** age) / 100) * 100;
  // The second Myvi variant of 2021 gets PER212. requestQuote finds the chosen variant by this
  // code.
  const codes = variants.map(([name, price], index) => ({
    name,
    code: `${make.slice(0, 3)}${year % 100}${index + 1}`,
    value: valueNow(price),
  }));
  // Without a running policy, the cover ends 1 to 7 days from now.
  const end = own.end ?? clock.in((1 + (digits % 7)) * DAY);
  const start = new Date(Date.parse(end) - 364 * DAY).toISOString();
  const discounts = [0, 25, 30, 38.33, 45, 55];
  // One step up for each year, up to the last: at age 3 the car has 30% now and 38.33% next, from
  // age 5 on 45% and 55%.
  const step = Math.min(age, discounts.length - 1);
  return {
    vehicleData: {
      vehicleLicenseId: plate,
      vehicleMake: make,
      vehicleModel: model,
      yearOfManufacture: year,
      vehicleEngineCC: cc,
      vehicleEngine: own.car?.engineNo ?? `E${digits}`,
      vehicleChassis: own.car?.chasisNo ?? `PM${digits}K${year}`,
      seatingCapacity: seats,
      coverType: 'Comprehensive',
      currInsurer: 'Axa',
      prevPolExpiryDate: dayText(end),
      polEffectiveDate: dayText(start),
      polExpiryDate: dayText(end),
      currNcdPercentage: discounts[step - 1],
      currNcdEffDate: dayText(start),
      ncdPercentage: discounts[step],
      nextNcdEffDate: dayText(end),
      nvicList: codes.map(({ name, code, value }) => ({
        nvic: `NV${code}`,
        vehicleVariant: name,
        vehicleMarketValue: value,
      })),
    },
    avVariantList: {
      VariantGrp: codes.map(({ name, code, value }) => ({
        Variant: name,
        AvCode: code,
        SumInsured: value,
        VehicleEngineCC: cc,
        MakeYear: year,
      })),
    },
  };
}

/** A car that a member has looked up. The owner's identity number is not kept. */
export interface Search extends VehicleSearch {
  /**
   * requestQuote compares this with the caller, so nobody can quote on another member's search.
   */
  member: Member;
  postCode: string;
}

/** By the search's id. */
export const searches = stateOf(() => new Map<string, Search>());

export function lookUp({ world, me, body }: MemberCall): VehicleSearch {
  const plate = text(body, 'vehicleLicenseId');
  const postCode = text(body, 'postalCode');
  if (text(body, 'identityNumber').length < 6) throw refuse(422, 'This identity number is not valid');
  if (!PLATE.test(plate)) throw refuse(404, 'Car not found');
  // Throws before anything is stored if the cover has more than 60 days left. An ended policy
  // gives no end here, but lastPolicy still supplies its car.
  const end = presentEnd(world, me, plate);
  const vehicle = vehicleOf(world, plate, { end, car: lastPolicy(world, me, plate)?.car });
  const search: VehicleSearch = { search_id: randomUUID(), ...vehicle };
  // Only the stored copy has the member and the postcode, which payQuote compares with the billing
  // address.
  searches(world).set(search.search_id, { ...search, member: me, postCode });
  return search;
}
