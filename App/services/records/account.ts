import { id, list, maybe, number, type Of, or, record, text, word } from 'App/base/shape';
import type { KycStatus } from './verification';

export const TokenRecord = record({
  accessToken: text,
  refreshToken: or(text, ''),
  /** The instant of expiry, not a duration. */
  expiresIn: or(text, ''),
});
export type TokenRecord = Of<typeof TokenRecord>;

export const NotificationRecord = record({
  id,
  title: or(text, ''),
  text: or(text, ''),
  /** A finished text, shown as it comes. */
  date: maybe(text),
  status: word<'read' | 'unread'>(),
});
export type NotificationRecord = Of<typeof NotificationRecord>;

export const Referral = record({
  code: text,
  link: text,
  signupCount: maybe(number),
  bookingCount: maybe(number),
  listingCount: maybe(number),
});
export type Referral = Of<typeof Referral>;

const person = {
  /**
   * A number beside the `uuid`. By it the app knows whether the member is the host of a booking; where it is missing in
   * both records, they may be two people.
   */
  id: maybe(id),
  email: or(text, ''),
  firstName: or(text, ''),
  lastName: maybe(text),
  displayName: or(text, ''),
  phoneCountryCode: maybe(text),
  phoneNumber: maybe(text),
  dob: maybe(text),
  gender: maybe(text),
  picture: maybe(text),
  /** ISO code; missing until the member has chosen one. */
  country: maybe(text),
  kycStatus: maybe(word<KycStatus>()),
  status: maybe(word<'active' | 'blocked'>()),
  referral: maybe(Referral),
  /** Such as "acceptance-rate" and "no-password". Some count by their key alone, whatever the value is. */
  attributions: list(record({ key: text, value: maybe(id) })),
  notifications: maybe(list(NotificationRecord)),
  createdAt: maybe(text),
};

/** The member's own record. */
export const User = record({ ...person, uuid: text });
export type User = Of<typeof User>;

/** Somebody in another record, such as a car's host. Some services leave out the `uuid`. */
export const Person = record({ ...person, uuid: or(text, '') });

export const LoginResult = record({
  token: TokenRecord,
  user: User,
  location: maybe(record({ country: maybe(text), city: maybe(text) })),
});
export type LoginResult = Of<typeof LoginResult>;

export interface DeviceInfo {
  type: string;
  os: string;
  udid: string;
  model: string;
  ip: string;
  country: string | null;
  timezone: string;
  language: string;
}

export const UserSetting = record({
  key: text,
  title: or(text, ''),
  /** "true" or "false". */
  value: text,
});
export type UserSetting = Of<typeof UserSetting>;

export const Consent = record({
  type: word<'tnc' | 'privacy-policy'>(),
  version: or(text, ''),
  /** Missing until the member has agreed. */
  agreedOn: maybe(text),
});
export type Consent = Of<typeof Consent>;

export const Review = record({
  rating: number,
  review: or(text, ''),
  createdAt: maybe(text),
  user: maybe(Person),
  /** Address of a photo of the car that the review is about. */
  featuredMedia: maybe(text),
});
export type Review = Of<typeof Review>;
