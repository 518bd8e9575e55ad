import type { CountryCode, KycDocument, KycDocumentType, KycUpdate } from 'App/services/records';
import { refuse } from 'backend/base/refusal';
import type { Route } from 'backend/base/route';
import type { World } from 'backend/base/world';
import { kycRecord, kycRecords, type Member } from 'backend/person/members';
import { member } from 'backend/person/signIns';
import { savePicture } from 'backend/uploads/files';

const TYPES: KycDocumentType[] = ['selfie-ic-passport', 'ic-passport', 'driver-license'];

const isDocumentType = (value: unknown): value is KycDocumentType => TYPES.some((type) => type === value);

/** A new photo takes the place of the one before it, and waits for its check. */
function handIn(me: Member, country: CountryCode, type: KycDocumentType, address: string): KycDocument {
  const { documents } = me.kyc[country];
  const document: KycDocument = { type, status: 'pending', data: address };
  me.kyc[country].documents = [...documents.filter((other) => other.type !== type), document];
  return document;
}

/** Gives a document its verdict, and tells the member's open screens. */
function judge(world: World, me: Member, country: CountryCode, update: KycUpdate): void {
  const document = me.kyc[country].documents.find(({ type }) => type === update.type);
  if (document) Object.assign(document, { status: update.status, comment: update.error });
  world.emit(me.user.uuid, 'kyc_updates', update);
  if (document && kycRecord(me, country).kycStatus === 'approved') {
    const all: KycUpdate = { type: 'user-kyc', status: 'approved' };
    world.emit(me.user.uuid, 'kyc_updates', all);
  }
}

/** In milliseconds. People need a day, but whoever tries the app does not want to wait that long. */
const MACHINE = 1500;
const PEOPLE = 10_000;

/** Each upload is approved after a while, unless `checks` of the member says otherwise. */
function checkLater(world: World, me: Member, country: CountryCode, type: KycDocumentType): void {
  const usual = me.kyc[country].variant === 'ml-kyc-a' ? MACHINE : PEOPLE;
  const { answers, afterMs } = me.checks.shift() ?? { answers: [{}], afterMs: usual };
  const judgeAll = () => {
    for (const answer of answers) judge(world, me, country, { type, status: 'approved', ...answer });
  };
  // A fast machine is done before the upload itself is answered.
  if (afterMs === 0) judgeAll();
  else if (answers.length > 0) world.later(afterMs, judgeAll);
}

export const verificationRoutes: Route[] = [
  // Lists missing documents, too: from this list the app works out how complete the profile is.
  member('getKyc', 'GET', '/core/v1/kyc', ({ me, country }) =>
    TYPES.map(
      (type): KycDocument =>
        me.kyc[country].documents.find((document) => document.type === type) ?? {
          type,
          status: 'incomplete',
        },
    ),
  ),
  member('getKycStatus', 'GET', '/core/v1/kyc/status', ({ me, country }) => ({
    kycStatus: kycRecord(me, country).kycStatus,
  })),
  member('getCommonKycStatus', 'GET', '/core/v1/kyc/status-all', ({ me }) => kycRecords(me)),
  member('switchKyc', 'PATCH', '/core/v1/kyc/switch', ({ me, country }) => {
    me.kyc[country].variant = 'ml-kyc-c';
  }),
  member('setKyc', 'PUT', '/core/v1/kyc', (call) => {
    const { world, me, country, body, parts } = call;
    const { kycType } = body;
    const photo = parts.find((part) => part.name === 'data');
    if (!isDocumentType(kycType)) throw refuse(422, 'Unknown document', { errors: ['kycType'] });
    if (!photo || !('file' in photo)) throw refuse(422, 'The photo is missing', { errors: ['data'] });
    const document = handIn(me, country, kycType, savePicture(call, photo.file).url);
    checkLater(world, me, country, kycType);
    return document;
  }),
];
