import { list, maybe, number, or, readAs, record, type Shape, text } from 'App/base/shape';
import {
  AppSettings,
  Booking,
  type BookingStatus,
  ChangedListing,
  HostListing,
  KycDocument,
  Listing,
  PaymentChannels,
  PaymentMethod,
  Reservation,
  User,
  UserPromo,
  UserSetting,
} from 'App/services/records';
import { type RootState, reducers, type SliceName } from './index';
import { freeze } from './kit';

/** How many of the bookings that are over are stored. The service has the others. */
const PAST_BOOKINGS = 20;
const OVER: readonly BookingStatus[] = ['completed', 'cancelled', 'withdrawn'];

/** Members of many years have hundreds of past bookings. */
function withoutOldBookings(list: Booking[]): Booking[] {
  const past = list.filter(({ status }) => OVER.includes(status));
  past.sort((a, b) => b.requestEndAt.localeCompare(a.requestEndAt));
  const old = new Set(past.slice(PAST_BOOKINGS));
  return list.filter((booking) => !old.has(booking));
}

type StoredFields = { [Name in SliceName]?: (slice: RootState[Name]) => Partial<RootState[Name]> };

/** What is stored of slices that also hold tokens, passwords, forms, past bookings or open windows. */
const FIELDS: StoredFields = {
  auth: ({ socialLogin }) => ({ socialLogin: socialLogin && 'earlier' }),
  registration: ({ lostEmail, draft }) => ({ lostEmail, draft }),
  // Without `locationModal`: the window that it opens covers the whole app and can't be closed. Stored, it would come back
  // at each start, though the member may only want to look at cars.
  setting: ({ list, isHmsAvailable }) => ({ list, isHmsAvailable }),
  payment: ({ list, channels }) => ({ list, channels }),
  rent: ({ list, history }) => ({ list, history: withoutOldBookings(history) }),
  reservation: ({ list, pending }) => ({ list: list && withoutOldBookings(list), pending }),
  listingReservation: ({ list }) => ({ list: withoutOldBookings(list) }),
};

/**
 * Fields that tell of uploads and of the latest request. They end with the app: a slice that was stored as "fetching" would
 * show a spinner for ever. What the request has brought stands in the slice's own fields, too.
 */
const OF_REQUEST = /^(data|payload|error|errorDetails|success|patchSuccess|uploads)$|fetching$/i;

function fieldsToStore<Name extends SliceName>(name: Name, slice: RootState[Name]): object {
  const fields = FIELDS[name]?.(slice) ?? slice;
  return Object.fromEntries(Object.entries(fields).filter(([field]) => !OF_REQUEST.test(field)));
}

const orNull = <T>(shape: Shape<T>) => or<T | null>(shape, null);

const SignUpDraft = record({
  email: text,
  firstName: text,
  lastName: text,
  phoneNumber: maybe(number),
  phoneCode: maybe(record({ name: text, code: maybe(text), dial_code: text })),
});

/**
 * The services' records in the stored slices. They are checked when they are read, as the copy may be damaged, or written
 * by an older version of the app. `activeData`, the listing that a host is building, is taken whatever it holds.
 */
const RECORDS: { [Name in SliceName]?: Shape<Partial<RootState[Name]>> } = {
  user: record({ info: orNull(User) }),
  kyc: record({ attachments: orNull(list(KycDocument)) }),
  userSettings: record({ list: orNull(list(UserSetting)) }),
  car: record({ activeData: orNull(record({})), item: orNull(ChangedListing) }),
  setting: record({ list: orNull(AppSettings) }),
  myCars: record({ list: list(HostListing) }),
  payment: record({ list: list(PaymentMethod), channels: or(PaymentChannels, { paymentChannels: [] }) }),
  rent: record({ list: list(Booking), history: list(Booking) }),
  bookmark: record({ list: orNull(list(Listing)) }),
  reservation: record({ list: orNull(list(Reservation)) }),
  listingReservation: record({ list: list(Reservation) }),
  promo: record({ list: orNull(list(UserPromo)) }),
  registration: record({ draft: orNull(SignUpDraft) }),
  location: record({ location: orNull(record({ lat: number, lng: number })) }),
};

export const initialSlice = <Name extends SliceName>(name: Name) =>
  reducers[name](undefined, { type: '' }) as RootState[Name];

/** Reads a slice from its stored copy. What can't be used of the copy gets its first value. */
function readSlice<Name extends SliceName>(name: Name, stored: object): RootState[Name] {
  const initial = initialSlice(name);
  const reading = readAs<Partial<RootState[Name]>>(RECORDS[name] ?? record({}), stored);
  if (!reading.ok) return initial;
  // An earlier version of the app may have stored fields that must not come back.
  return freeze({ ...initial, ...fieldsToStore(name, { ...initial, ...reading.data }) });
}

export const PersistedStateTransform = { write: fieldsToStore, read: readSlice };
