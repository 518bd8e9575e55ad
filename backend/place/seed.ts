/*
 * Gives three seeded members their saved addresses, by turning short rows into full address
 * records and setting them on the member objects passed in.
 */
import type { Address } from 'App/services/records';
import { idOf } from 'backend/base/ids';
import type { People } from 'backend/person/seed';

type AddressRow = readonly [
  name: string,
  unit: string,
  street: string,
  state: string,
  postalCode: string,
  lng: number,
  lat: number,
];

const KL = 'Kuala Lumpur';

/**
 * The keys are those that `seedAddresses` reads, so a further member needs a change there too.
 */
const ADDRESSES: Record<'aina' | 'putri' | 'farid', AddressRow[]> = {
  aina: [
    ['Home', 'B-12-3, Pantai Hillpark', 'Jalan Pantai Permai', KL, '59200', 101.6638, 3.1075],
    ['Office', 'Level 18, Menara UOA', 'Jalan Bangsar Utama 1', KL, '59000', 101.6784, 3.1276],
    ['Mak and Abah', 'No. 27', 'Jalan SS 2/24', 'Selangor', '47300', 101.6212, 3.1186],
  ],
  farid: [['Home', 'No. 9', 'Lorong Maarof', KL, '59000', 101.6712, 3.1303]],
  putri: [
    ['Rumah', 'No. 14', 'Jalan Tebet Barat Dalam III', 'DKI Jakarta', '12810', 106.8483, -6.2367],
    ['Kantor', 'Lantai 9, Menara Thamrin', 'Jalan M.H. Thamrin', 'DKI Jakarta', '10250', 106.8229, -6.1867],
    ['Rumah Nenek', 'No. 8', 'Jalan Tukad Badung, Denpasar', 'Bali', '80226', 115.2302, -8.6811],
  ],
};

/**
 * The id is made from name and street together, because "Home" occurs for two members. `placeId`
 * depends on the street alone, so two addresses in one street share it.
 */
const saved = ([name, unit, street, state, postalCode, lng, lat]: AddressRow): Address => ({
  id: idOf(`${name} ${street}`),
  placeId: idOf(street),
  name,
  addressLine1: unit,
  addressLine2: street,
  stateRegionProvince: state,
  postalCode,
  geo: { type: 'Point', coordinates: [lng, lat] },
});

export function seedAddresses({ aina, putri, farid }: People): void {
  // This replaces whatever list the member had. `map` makes a new array, so addresses that a
  // member adds or deletes later leave the rows above as they are.
  aina.addresses = ADDRESSES.aina.map(saved);
  farid.addresses = ADDRESSES.farid.map(saved);
  putri.addresses = ADDRESSES.putri.map(saved);
}
