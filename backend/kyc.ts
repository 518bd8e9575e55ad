import type { CountryCode, KycDocument, KycDocumentType, KycUpdate } from 'App/services/records';
import { kycRecord, type Member } from './member';
import type { World } from './server/world';

const TYPES: KycDocumentType[] = ['selfie-ic-passport', 'ic-passport', 'driver-license'];

export const isDocumentType = (value: unknown): value is KycDocumentType =>
  TYPES.some((type) => type === value);

/** A new photo takes the place of the one before it, and waits for its check. */
export function handIn(
  member: Member,
  country: CountryCode,
  type: KycDocumentType,
  address: string,
): KycDocument {
  const { documents } = member.kyc[country];
  const document: KycDocument = { type, status: 'pending', data: address };
  member.kyc[country].documents = [...documents.filter((other) => other.type !== type), document];
  return document;
}

/** What a person at the operator, or the machine, says of a document. The member's open screens hear it. */
export function judge(world: World, member: Member, country: CountryCode, update: KycUpdate): void {
  const document = member.kyc[country].documents.find(({ type }) => type === update.type);
  if (document) Object.assign(document, { status: update.status, comment: update.error });
  world.emit(member, 'kyc_updates', update);
  const { kycStatus } = kycRecord(member, country);
  if (document && kycStatus === 'approved') {
    world.emit(member, 'kyc_updates', { type: 'user-kyc', status: 'approved' } satisfies KycUpdate);
  }
}

/** The machine's answers to one upload, by the member's script; without a script it approves. */
export function checkByMachine(
  world: World,
  member: Member,
  country: CountryCode,
  type: KycDocumentType,
): void {
  const { answers, afterMs } = member.checks.shift() ?? { answers: [{}], afterMs: 1500 };
  const say = () => {
    for (const answer of answers) judge(world, member, country, { type, status: 'approved', ...answer });
  };
  // Before the upload's own answer, when the script says so: a fast machine does that.
  if (afterMs === 0) say();
  else if (answers.length > 0) setTimeout(say, afterMs).unref();
}
