import type {
  CountryCode,
  KycDocument,
  KycDocumentType,
  KycStatus,
  NotificationRecord,
} from 'App/services/records';
import { DAY } from 'backend/base/clock';
import type { World } from 'backend/base/world';
import { type DocumentName, documentPicture } from 'backend/pictures/addresses';
import { addMember, type Member, type MemberSeed, members } from './members';
import { personPicture } from './portraits';

const PAPERS: Record<CountryCode, Record<KycDocumentType, DocumentName>> = {
  MY: { 'selfie-ic-passport': 'selfie', 'ic-passport': 'mykad', 'driver-license': 'licence-my' },
  ID: { 'selfie-ic-passport': 'selfie', 'ic-passport': 'ktp', 'driver-license': 'licence-id' },
};

type Kyc = Member['kyc'][CountryCode];

/** A member's documents for a country: selfie, identity card and licence, or none yet. People review them. */
function papers(country: CountryCode, ...statuses: [] | [KycStatus, KycStatus, KycStatus]): Kyc {
  const types = Object.keys(PAPERS[country]) as KycDocumentType[];
  const documents = statuses.map((status, index): KycDocument => {
    const type = types[index] ?? 'driver-license';
    return { type, status, data: documentPicture(PAPERS[country][type]) };
  });
  return { documents, variant: 'ml-kyc-c' };
}

const checkedByMachine = (country: CountryCode) => ({ ...papers(country), variant: 'ml-kyc-a' as const });

const DIAL_CODES: Record<CountryCode, string> = { MY: '+60', ID: '+62' };

/** Somebody who joined a year ago, with all documents approved. The first name makes the e-mail address. */
function addPerson(
  world: World,
  country: CountryCode,
  name: string,
  { user, ...seed }: Omit<MemberSeed, 'user'> & { user?: Partial<Member['user']> } = {},
): Member {
  const [firstName = name, ...others] = name.split(' ');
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
      dob: '1992-05-14',
      country,
      phoneCountryCode: DIAL_CODES[country],
      phoneNumber: `12345${6001 + members(world).length}`,
      picture: personPicture(firstName),
      createdAt: world.clock.in(-400 * DAY),
      ...user,
    },
  });
}

/** A host, with the rates that guests see: requests accepted, requests answered, and hours until the answer. */
const host = (acceptance = 96, response = 99, hours = 0.5) => ({
  tags: ['lender', 'renter'],
  user: {
    attributions: [
      { key: 'acceptance-rate', value: acceptance },
      { key: 'response-rate', value: response },
      { key: 'response-time', value: hours },
    ],
  },
});

/** Members who have not finished signing up or verifying their documents, each at another step. */
function addNewcomers(world: World) {
  addPerson(world, 'MY', 'Nurul Huda', { kyc: { MY: papers('MY'), ID: papers('ID') } });
  // She has not said where she is from.
  addPerson(world, 'MY', 'Dewi Lestari', {
    kyc: { MY: checkedByMachine('MY'), ID: checkedByMachine('ID') },
    user: { country: undefined },
  });
  // He uses the app in Indonesia with Malaysian documents.
  addPerson(world, 'MY', 'Hafiz Osman', { kyc: { MY: papers('MY'), ID: checkedByMachine('ID') } });

  const mei = addPerson(world, 'MY', 'Mei Tan', {
    kyc: { MY: papers('MY', 'rejected', 'approved', 'approved'), ID: papers('ID') },
  });
  for (const document of mei.kyc.MY.documents) {
    if (document.status === 'rejected') document.comment = 'The card in your hand is not readable';
  }
  addPerson(world, 'MY', 'Arjun Pillai', {
    kyc: { MY: papers('MY', 'pending', 'pending', 'pending'), ID: papers('ID') },
  });
  // She came from a partner's site, and has no password yet.
  const siti = addPerson(world, 'MY', 'Siti Aminah', {
    password: null,
    user: { attributions: [{ key: 'no-password', value: 'true' }] },
  });
  return { siti };
}

const dayOf = (instant: string) =>
  new Date(instant).toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
    timeZone: 'Asia/Kuala_Lumpur',
  });

const notificationsFor = ({ clock }: World): NotificationRecord[] => [
  {
    id: 'weekend',
    title: 'Where to this weekend?',
    text: 'Cars in Melaka and Ipoh cost up to 20% less from Friday to Sunday. Book by Thursday to be sure of yours.',
    date: dayOf(clock.in(-2 * DAY)),
    status: 'unread',
  },
  {
    id: 'welcome',
    title: 'Welcome to Korvi',
    text: 'Your documents are approved. Where will you drive first?',
    date: dayOf(clock.in(-30 * DAY)),
    status: 'read',
  },
];

/** Returns those to whom the seeds of other areas give cars, bookings, cards and so on. */
export const seedPeople = (world: World) => ({
  aina: addPerson(world, 'MY', 'Aina Rahman', {
    tags: ['renter'],
    user: { notifications: notificationsFor(world) },
  }),
  putri: addPerson(world, 'ID', 'Putri Wulandari', { tags: ['renter'] }),
  farid: addPerson(world, 'MY', 'Farid Ismail', host()),
  ling: addPerson(world, 'MY', 'Ling Wong', host()),
  kavitha: addPerson(world, 'MY', 'Kavitha Nair', { tags: ['lender'] }),
  agus: addPerson(world, 'ID', 'Agus Santoso', host()),
  wayan: addPerson(world, 'ID', 'Wayan Sudarma', host()),
  ...addNewcomers(world),
  ravi: addPerson(world, 'MY', 'Ravi Menon', host(79.5, 88, 3)),
  izzat: addPerson(world, 'MY', 'Izzat Yusof', host(44, 60, 6)),
  nadia: addPerson(world, 'MY', 'Nadia Zulkifli'),
  daniel: addPerson(world, 'MY', 'Daniel Ong'),
  suresh: addPerson(world, 'MY', 'Suresh Kumar'),
  rizky: addPerson(world, 'ID', 'Rizky Pratama'),
  intan: addPerson(world, 'ID', 'Intan Permata'),
});

export type People = ReturnType<typeof seedPeople>;
