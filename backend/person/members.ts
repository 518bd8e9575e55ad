import type {
  Address,
  CommonKycStatus,
  Consent,
  CountryCode,
  CountryKyc,
  KycDocument,
  KycStatus,
  KycUpdate,
  KycVariant,
  User,
  UserSetting,
} from 'App/services/records';
import { idOf } from 'backend/base/ids';
import { refuse } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';

/**
 * What the machine, or the operator's people, say of an uploaded document, and when:
 * `{ answers: [{ status: 'rejected', error: 'invalid_selfie' }], afterMs: 500 }`. At 0 ms the app hears it before its
 * upload is answered; without answers it hears nothing.
 */
export interface DocumentCheck {
  answers: Partial<KycUpdate>[];
  afterMs: number;
}

export interface Member {
  user: Omit<User, 'kycStatus'>;
  password: string | null;
  /** Whose code or link the member signed up with. */
  invitedBy?: Member;
  kyc: Record<CountryCode, { documents: KycDocument[]; variant: KycVariant }>;
  /** For the coming uploads, one entry each. When the list is empty, they are approved. */
  checks: DocumentCheck[];
  settings: UserSetting[];
  consents: Consent[];
  addresses: Address[];
  /** Listing ids, newest last. */
  bookmarks: string[];
  /** Why the member uses the app: "renter", "lender". */
  tags: string[];
  /** Where the member's phone was, as the app has reported it. */
  reports: unknown[];
}

export const members = stateOf((): Member[] => []);

export type MemberSeed = Partial<Omit<Member, 'user'>> & {
  user: Partial<Member['user']> & Pick<User, 'email' | 'firstName'>;
};

const SETTINGS: UserSetting[] = [
  { key: 'messages', title: 'Messages', value: 'true' },
  { key: 'push_notification', title: 'Push notification', value: 'true' },
  { key: 'promotions', title: 'Promotions', value: 'false' },
];

export const DOCUMENT_VERSION = '2026-01';

export function addMember(world: World, { user, ...seed }: MemberSeed): Member {
  const { email, firstName, lastName } = user;
  const uuid = idOf(email.toLowerCase());
  const createdAt = user.createdAt ?? world.clock.now().toISOString();
  const agreed = (type: Consent['type']) => ({ type, version: DOCUMENT_VERSION, agreedOn: createdAt });
  const member: Member = {
    password: 'Korvi123!',
    kyc: { MY: { documents: [], variant: 'ml-kyc-c' }, ID: { documents: [], variant: 'ml-kyc-c' } },
    checks: [],
    settings: SETTINGS.map((setting) => ({ ...setting })),
    consents: [agreed('tnc'), agreed('privacy-policy')],
    addresses: [],
    bookmarks: [],
    tags: [],
    reports: [],
    ...seed,
    user: {
      uuid,
      id: 1001 + members(world).length,
      displayName: [firstName, lastName].filter(Boolean).join(' '),
      status: 'active',
      referral: referralOf(firstName, uuid),
      attributions: [],
      notifications: [],
      createdAt,
      ...user,
    },
  };
  members(world).push(member);
  return member;
}

function referralOf(firstName: string, uuid: string): User['referral'] {
  const code = `${firstName.replace(/\W/g, '')}${uuid.slice(0, 4)}`.toUpperCase();
  return { code, link: `/?referralCode=${code}` };
}

const DOCUMENTS = 3;

function kycStatusOf(documents: KycDocument[]): KycStatus {
  const has = (status: KycStatus) => documents.some((document) => document.status === status);
  if (has('rejected')) return 'rejected';
  if (documents.length < DOCUMENTS || has('incomplete')) return 'incomplete';
  return has('pending') ? 'pending' : 'approved';
}

export function kycRecord(member: Member, country: CountryCode): CountryKyc {
  const { documents, variant } = member.kyc[country];
  return { kycStatus: kycStatusOf(documents), kyc: documents, mlKycVariant: variant };
}

export const kycRecords = (member: Member): CommonKycStatus => ({
  MY: kycRecord(member, 'MY'),
  ID: kycRecord(member, 'ID'),
});

/** The member's own record, as the app of that country sees it. */
export const userRecord = (member: Member, country: CountryCode): User => ({
  ...member.user,
  kycStatus: kycRecord(member, country).kycStatus,
});

/** What other people may know of a member. */
export function publicUser({ user }: Member): User {
  const { uuid, id, firstName, lastName, displayName, picture, attributions, createdAt } = user;
  return { uuid, id, email: '', firstName, lastName, displayName, picture, attributions, createdAt };
}

/** Guest and host of a booking can also call each other. */
export function partner(member: Member): User {
  const { phoneCountryCode, phoneNumber } = member.user;
  return { ...publicUser(member), phoneCountryCode, phoneNumber };
}

export const phoneOf = ({ user }: Member) => `${user.phoneCountryCode ?? ''}${user.phoneNumber ?? ''}`;

/** Refuses a number with anything but digits: other members' phones open it as the address of a call or a chat. */
export function checkPhone(phone: string): void {
  if (/^\+?\d{8,19}$/.test(phone.replace(/[\s-]/g, ''))) return;
  throw refuse(422, 'A phone number has digits only', { errors: ['phoneNumber'] });
}

const plain = (email: string) => email.trim().toLowerCase();

export const findByEmail = (world: World, email: string) =>
  members(world).find((member) => plain(member.user.email) === plain(email));

export const findByPhone = (world: World, phone: string) =>
  members(world).find((member) => phone !== '' && phoneOf(member) === phone.replace(/[\s-]/g, ''));
