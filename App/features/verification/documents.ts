import type { KycDocumentEntry, KycDocumentType } from './types';

type Documents = Partial<Record<KycDocumentType, KycDocumentEntry>>;

/** The documents that the page shows. Of several rows of one type, the last one counts. */
export function populateData(
  attachments: readonly KycDocumentEntry[] | null,
  removed: readonly KycDocumentType[],
): Documents {
  const shown = (attachments ?? []).filter(({ type }) => !removed.includes(type));
  return Object.fromEntries(shown.map((document) => [document.type, document]));
}

export const isComplete = (documents: Documents) =>
  Boolean(documents['selfie-ic-passport'] && documents['driver-license']);
