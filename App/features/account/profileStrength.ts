import type { KycDocument } from 'App/services/records';

/** In per cent: half for the account itself, the other half for the papers that are approved. */
export function getProgress(attachments: readonly Pick<KycDocument, 'status'>[] | null | undefined): number {
  const documents = attachments ?? [];
  const approved = documents.filter(({ status }) => status === 'approved').length;
  return approved === 0 ? 50 : Math.round(50 + (50 * approved) / documents.length);
}
