import { list, maybe, number, or, readAs, record, type Shape, text } from 'App/base/shape';
import {
  AppSettings,
  Booking,
  ChangedListing,
  HostListing,
  KycDocument,
  Listing,
  PaymentChannels,
  PaymentMethod,
  User,
  UserPromo,
  UserSetting,
} from 'App/services/records';
import type { RootState, SliceName } from './index';

const orNull = <T>(shape: Shape<T>) => or<T | null>(shape, null);
const latest = <T>(shape: Shape<T>) => ({ list: orNull(shape), payload: orNull(shape) });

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
  user: record({ info: orNull(User), payload: orNull(User) }),
  kyc: record({ attachments: orNull(list(KycDocument)), payload: orNull(list(KycDocument)) }),
  userSettings: record(latest(list(UserSetting))),
  car: record({
    activeData: orNull(record({})),
    item: orNull(ChangedListing),
    payload: orNull(ChangedListing),
  }),
  setting: record(latest(AppSettings)),
  myCars: record({ list: list(HostListing) }),
  payment: record({
    ...latest(list(PaymentMethod)),
    list: list(PaymentMethod),
    channels: or(PaymentChannels, { paymentChannels: [] }),
  }),
  rent: record({ list: list(Booking), history: list(Booking), payload: orNull(list(Booking)) }),
  bookmark: record(latest(list(Listing))),
  reservation: record(latest(list(Booking))),
  listingReservation: record({ list: list(Booking), payload: orNull(list(Booking)) }),
  promo: record(latest(list(UserPromo))),
  registration: record({ draft: orNull(SignUpDraft) }),
  location: record({ location: orNull(record({ lat: number, lng: number })) }),
};

/** The part of a stored slice that can be used; nothing of a damaged one. */
export function readStored<Name extends SliceName>(name: Name, stored: object): Partial<RootState[Name]> {
  const shape: Shape<Partial<RootState[Name]>> = RECORDS[name] ?? record({});
  const reading = readAs(shape, stored);
  return reading.ok ? reading.data : {};
}
