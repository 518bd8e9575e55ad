/*
 * Makes members for the scenarios, together with the identity papers they have handed in. papers()
 * turns up to three statuses into documents with matching pictures, and addPerson uses it to give
 * a member approved papers in both countries unless the caller passes others.
 */
import type { CountryCode, KycDocument, KycDocumentType, KycStatus } from 'App/services/records';
import { addMember, type Member, type MemberSeed } from '../member';
import { type DocumentName, documentPicture, personPicture } from '../pictures';
import { DAY } from '../server/clock';
import type { World } from '../server/world';

/**
 * The order of the keys is part of the data: papers() matches statuses with types by position, so
 * both rows must keep selfie, identity card, licence.
 */
const PAPERS: Record<CountryCode, Record<KycDocumentType, DocumentName>> = {
  MY: { 'selfie-ic-passport': 'selfie', 'ic-passport': 'mykad', 'driver-license': 'licence-my' },
  ID: { 'selfie-ic-passport': 'selfie', 'ic-passport': 'ktp', 'driver-license': 'licence-id' },
};

type Kyc = Member['kyc'][CountryCode];

/** The papers of a country, reviewed by people: selfie, identity card and licence, or none yet. */
export function papers(country: CountryCode, ...statuses: [] | [KycStatus, KycStatus, KycStatus]): Kyc {
  const types = Object.keys(PAPERS[country]) as KycDocumentType[];
  const documents = statuses.map((status, index): KycDocument => {
    // Three statuses meet three types, so the fallback merely satisfies the type checker.
    const type = types[index] ?? 'driver-license';
    return { type, status, data: documentPicture(PAPERS[country][type]) };
  });
  return { documents, variant: 'ml-kyc-c' };
}

const DIAL_CODES: Record<CountryCode, string> = { MY: '+60', ID: '+62' };

/** Somebody who joined a year ago, with all documents approved. The first name makes the e-mail address. */
export function addPerson(
  world: World,
  country: CountryCode,
  name: string,
  { user, ...seed }: Omit<MemberSeed, 'user'> & { user?: Partial<Member['user']> } = {},
): Member {
  // "Nurul Huda" becomes first name Nurul and last name Huda. The e-mail uses the first name
  // alone, so no two seeded people may share one.
  const [firstName = name, ...others] = name.split(' ');
  // What the caller gives is spread last and wins: a kyc replaces both countries at once, and an
  // explicit undefined, as for a country, removes the default.
  return addMember(world, {
    kyc: {
      MY: papers('MY', 'approved', 'approved', 'approved'),
      ID: papers('ID', 'approved', 'approved', 'approved'),
    },
    ...seed,
    user: {
      email: `${firstName.toLowerCase()}@korvi.test`,
      firstName,
      lastName: others.join(' '),
      country,
      phoneCountryCode: DIAL_CODES[country],
      phoneNumber: `12345${6001 + world.members.length}`,
      picture: personPicture(firstName),
      createdAt: world.clock.in(-400 * DAY),
      ...user,
    },
  });
}
