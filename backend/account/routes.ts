/*
 * Answers a member's calls about the account: record, password, profile, settings, consents,
 * notifications and reports. `accountRoutes` ties each address to a handler, which gets the world,
 * the member and the request in one `MemberCall`. Handlers change the member's object in place and
 * refuse by throwing. Counts are worked out from the world at each call, so nothing here has to be
 * kept in step.
 */
import type { Consent, Id, User } from 'App/services/records';
import { decipher } from 'backend/base/cipher';
import { type Kind, say } from 'backend/base/messages';
import { found, refuse, text } from 'backend/base/refusal';
import { setting } from 'backend/base/settings';
import type { World } from 'backend/base/world';
import { listedCars, listingFor } from 'backend/car/cars';
import {
  checkPhone,
  DOCUMENT_VERSION,
  findByEmail,
  findByPhone,
  kycRecord,
  type Member,
  members,
  phoneOf,
  userRecord,
} from 'backend/person/members';
import { endSignIns, type MemberCall, member } from 'backend/person/signIns';
import { bookings } from 'backend/rentals/bookings';
import { reputation } from 'backend/rentals/reviews';
import { savePicture } from 'backend/uploads/files';
import { pageRoutes } from './pages';

/**
 * Other fields in the body are ignored by `patchUser`, so a field becomes changeable by being
 * listed here.
 */
const EDITABLE = [
  'firstName',
  'lastName',
  'email',
  'dob',
  'gender',
  'phoneNumber',
  'phoneCountryCode',
] as const;

const completedTrips = (world: World) => bookings(world).filter(({ status }) => status === 'completed');

/** The member's own record, with how far the friends have come whom they have invited. */
function ownRecord({ world, me, country }: Pick<MemberCall, 'world' | 'me' | 'country'>): User {
  const record = userRecord(me, country);
  // `invitedBy` holds the member object itself, so this compares identity, not ids.
  const friends = members(world).filter(({ invitedBy }) => invitedBy === me);
  const trips = completedTrips(world);
  // These count friends, not trips or cars: a friend with three completed trips adds 1 to
  // `bookingCount`. A record without a referral stays without one.
  const referral = record.referral && {
    ...record.referral,
    signupCount: friends.length,
    bookingCount: friends.filter((friend) => trips.some(({ guest }) => guest === friend)).length,
    listingCount: friends.filter((friend) => listedCars(world).some(({ host }) => host === friend)).length,
  };
  return { ...record, referral };
}

/**
 * Works on a copy until all checks have passed, so a refused change leaves the member as before.
 */
function patchUser({ world, me, body, parts, country }: MemberCall) {
  const changes: Partial<Member['user']> = {};
  // Values that are not strings are skipped, but an empty string is taken over.
  for (const field of EDITABLE) if (typeof body[field] === 'string') changes[field] = body[field];
  const changed = { ...me, user: { ...me.user, ...changes } };
  // A number that stays the same is not checked again, so it can't block a change of name.
  if (phoneOf(changed) !== phoneOf(me)) checkPhone(phoneOf(changed));
  const others = [findByEmail(world, changed.user.email), findByPhone(world, phoneOf(changed))];
  // The search may find the member's own record, when the email or number has not changed.
  if (others.some((other) => other && other !== me)) throw refuse(422, 'Somebody else uses this already');
  // Comes after the refusals, so that no picture is saved for a change that fails. With several
  // pictures, the address of the last one counts.
  for (const part of parts) {
    if ('file' in part && part.name === 'picture')
      changes.picture = savePicture({ world, me }, part.file).url;
  }
  Object.assign(me.user, changes);
  return ownRecord({ world, me, country });
}

const VERIFIED = {
  'selfie-ic-passport': 'Selfie',
  'ic-passport': 'IC / Passport',
  'driver-license': 'Driving license',
} as const;

/**
 * `about` is the member shown and `me` the one who asks; for one's own profile they are the same.
 * The listings are made for `me`.
 */
function profileOf({ world, me, country, headers }: MemberCall, about: Member) {
  const approved = kycRecord(about, country).kyc.filter(({ status }) => status === 'approved');
  // The phone number is listed without a condition. With just the licence approved, the result is
  // 'Driving license' and 'Phone number'.
  const verified = [...approved.map(({ type }) => VERIFIED[type]), 'Phone number'] as const;
  const completed = completedTrips(world);
  return {
    createdAt: about.user.createdAt,
    listings: listedCars(world)
      .filter(({ host }) => host === about)
      .map(listingFor(me)),
    bookings: completed.filter(({ guest }) => guest === about).length,
    bookingsHosted: completed.filter(({ car }) => car.host === about).length,
    verifiedInfo: verified.map((name) => ({ name: say(name, headers['accept-language']) })),
    ...reputation(world, about),
  };
}

function setPassword(call: MemberCall) {
  const { me, body } = call;
  // A password of `null` means that none was set yet, so there is no current one to ask for.
  if (me.password !== null && me.password !== body.currentPassword) {
    throw refuse(422, 'Your current password is incorrect');
  }
  savePassword(call);
}

/** For members who came by a partner's link and never had a password. */
function setFirstPassword(call: MemberCall) {
  // This way asks for no current password, so it must not replace an existing one.
  if (call.me.password !== null) throw refuse(403, 'This account has a password already');
  savePassword(call);
}

function savePassword(call: MemberCall) {
  const { world, me, body } = call;
  me.password = text(body, 'password');
  endSignIns(world, me, call);
  // The mark no longer holds once there is a password.
  me.user.attributions = me.user.attributions?.filter(({ key }) => key !== 'no-password');
}

function setSetting({ me, body }: MemberCall) {
  // `found` hands back the setting from the member's own list, so the assignment changes it there.
  // An unknown key is refused, not added.
  found(
    me.settings.find(({ key }) => key === body.key),
    'Setting',
  ).value = text(body, 'value');
  return me.settings;
}

/**
 * Gives both the types that can be agreed to and their order in the answer.
 */
const CONSENTS: Consent['type'][] = ['tnc', 'privacy-policy'];

const consentsOf = (me: Member): Consent[] =>
  CONSENTS.map((type) => {
    // Consent to another version does not count, so a new `DOCUMENT_VERSION` makes both documents
    // open again.
    const agreed = me.consents.find(
      (consent) => consent.type === type && consent.version === DOCUMENT_VERSION,
    );
    // An entry without `agreedOn` tells the app that consent is still missing.
    return agreed ?? { type, version: DOCUMENT_VERSION };
  });

function addConsents({ world, me, body }: MemberCall) {
  // Filtering the known types drops unknown and repeated ones: `['tnc', 'tnc', 'x']` gives
  // `['tnc']`.
  const types = CONSENTS.filter((type) => Array.isArray(body.types) && body.types.includes(type));
  if (types.length === 0) throw refuse(422, 'Nothing was agreed to');
  const agreedOn = world.clock.now().toISOString();
  me.consents.push(...types.map((type) => ({ type, version: DOCUMENT_VERSION, agreedOn })));
}

function saveReport({ me, body }: MemberCall) {
  // Whether reading, deciphering or parsing fails, the answer is the same 422 and nothing is
  // added.
  try {
    me.reports.push(JSON.parse(decipher(text(body, 'data'), setting('HASH_KEY'))));
  } catch {
    throw refuse(422, 'The report cannot be opened');
  }
}

/** The list without the record that has this id. An unknown id is answered with "404 Not Found". */
function without<T extends { id: Id }>(list: T[], id: string, what: Kind): T[] {
  // Called for its refusal alone; the record that it finds is not used.
  found(
    list.find((record) => String(record.id) === id),
    what,
  );
  // Ids from an address are text, so 7 has to match '7'. The given list stays unchanged, and the
  // caller must store the new one.
  return list.filter((record) => String(record.id) !== id);
}

export const accountRoutes = [
  member('getUser', 'GET', '/core/v1/user', ownRecord),
  member('patchUser', 'PATCH', '/core/v1/user', patchUser),
  member('updatePassword', 'PUT', '/core/v1/user/password', setPassword),
  member('dodiPasswordChange', 'PUT', '/core/v1/user/password-update-tngd-insurance', setFirstPassword),
  member('getCurrentUserProfile', 'GET', '/core/v1/user/profile', (call) => profileOf(call, call.me)),
  member('getUserProfile', 'GET', '/core/v1/user/profile/:uuid', (call) => {
    const about = members(call.world).find(({ user }) => user.uuid === call.params.uuid);
    return profileOf(call, found(about, 'User'));
  }),
  member('getUserSettings', 'GET', '/core/v1/user/settings', ({ me }) => me.settings),
  member('updateUserSettings', 'PUT', '/core/v1/user/settings', setSetting),
  member('getUserConsent', 'GET', '/core/v1/user/consents', ({ me }) => consentsOf(me)),
  member('addUserConsent', 'POST', '/core/v1/user/consents', addConsents),
  member('userTag', 'POST', '/core/v1/user/tag', ({ me, body }) => {
    // Replaces all earlier tags; without a list in the body they stay.
    if (Array.isArray(body.tags)) me.tags = body.tags.map(String);
  }),
  member('userDeleteNotification', 'DELETE', '/core/v1/user/notification/:id', ({ me, params }) => {
    me.user.notifications = without(me.user.notifications ?? [], params.id, 'Notification');
  }),
  member('sendMeta', 'PUT', '/core/v1/meta', saveReport),
  ...pageRoutes,
];
