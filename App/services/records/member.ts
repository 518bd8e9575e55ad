import { id, list, maybe, number, type Of, or, record, text, word } from 'App/base/shape';
import type { KycStatus } from './kyc';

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
  /** Shown as it comes. */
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
  /** Apart from the `uuid`: who hosts a booking is told by it. Missing on both sides it proves nothing. */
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
  /** ISO code; empty while the member has not said. */
  country: maybe(text),
  kycStatus: maybe(word<KycStatus>()),
  status: maybe(word<'active' | 'blocked'>()),
  referral: maybe(Referral),
  /** Such as "acceptance-rate" and "no-password". */
  attributions: list(record({ key: text, value: id })),
  notifications: maybe(list(NotificationRecord)),
  createdAt: maybe(text),
};

/** The member's own record. */
export const User = record({ ...person, uuid: text });
export type User = Of<typeof User>;

/** Somebody in another record, such as a car's host. Not every service says who exactly. */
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
  /** Empty while the member has not agreed. */
  agreedOn: maybe(text),
});
export type Consent = Of<typeof Consent>;

export const Review = record({
  rating: number,
  review: or(text, ''),
  createdAt: maybe(text),
  user: maybe(Person),
  /** Of the car that it is about. */
  featuredMedia: maybe(text),
});
export type Review = Of<typeof Review>;
