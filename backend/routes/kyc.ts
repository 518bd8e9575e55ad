/*
 * Lets a member read and hand in identity documents. Records are kept by country, so the same
 * member can stand differently in two countries. Handing in checks the document type and the
 * photo, saves the picture, records the document and, for one variant, has it checked by machine.
 */
import { checkByMachine, handIn, isDocumentType } from '../kyc';
import { kycRecord, kycRecords } from '../member';
import { savePicture } from '../server/files';
import { refuse } from '../server/refusal';
import { member, type Route } from '../server/route';

export const kycRoutes: Route[] = [
  member('getKyc', 'GET', '/core/v1/kyc', ({ me, country }) => kycRecord(me, country).kyc),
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
    // A text part named 'data' is refused too, as it has no file. Both refusals come before
    // savePicture, so a refused call stores nothing.
    if (!photo || !('file' in photo)) throw refuse(422, 'The photo is missing', { errors: ['data'] });
    const document = handIn(me, country, kycType, savePicture(call, photo.file).url);
    // After switchKyc has set 'ml-kyc-c', this step is skipped.
    if (me.kyc[country].variant === 'ml-kyc-a') checkByMachine(world, me, country, kycType);
    return document;
  }),
];
