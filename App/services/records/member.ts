import type { Listing } from './cars';
import type { ErrorBody, RatingSummary } from './common';
import type { KycStatus } from './kyc';

export interface TokenRecord {
  accessToken: string;
  refreshToken: string;
  /** The instant of expiry, not a duration. */
  expiresIn: string;
}

export interface Attribution {
  key: string;
  value: string | number;
}

export interface NotificationRecord {
  id: string;
  title: string;
  text: string;
  date: string;
  status: 'read' | 'unread';
}

export interface Referral {
  code: string;
  link: string;
  signupCount?: number;
  bookingCount?: number;
  listingCount?: number;
}

export interface User {
  uuid: string;
  email: string;
  firstName: string;
  lastName: string | null;
  displayName: string;
  phoneCountryCode: string | null;
  phoneNumber: string | null;
  dob: string | null;
  gender: string | null;
  picture: string | null;
  /** ISO code; empty while the member has not said. */
  country: string | null;
  kycStatus: KycStatus;
  status: 'active' | 'blocked';
  referral?: Referral;
  attributions?: Attribution[];
  notifications?: NotificationRecord[];
  createdAt: string;
}

export interface LoginResult {
  token: TokenRecord;
  user: User;
  location?: { country?: string; city?: string } | null;
}

/** What the back end knows of a social account that has no member yet. */
export interface SocialRefusal extends ErrorBody {
  meta?: {
    email?: string;
    userData?: { additionalData?: { fullName?: { givenName?: string; familyName?: string } } };
  };
}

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

export interface UserSetting {
  key: string;
  title: string;
  value: string;
}

export interface Consent {
  type: 'tnc' | 'privacy-policy';
  version: string;
  agreedOn?: string | null;
}

export interface Review {
  rating: number;
  review?: string;
  createdAt?: string;
  user?: User;
}

/** A member as others see them. */
export interface PublicProfile {
  createdAt: string;
  bookings: number;
  bookingsHosted: number;
  /** Given by renters to the member as a host. */
  renterRatings?: RatingSummary;
  /** Given by hosts to the member as a guest. */
  hostRatings?: RatingSummary;
  renterReviews?: Review[];
  hostReviews?: Review[];
  verifiedInfo?: { name: string }[];
  listings?: Listing[];
}
