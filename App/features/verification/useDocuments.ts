import { useAppDispatch, useAppSelector } from 'App/state';
import KycActions from 'App/state/kyc';
import { useEffect, useRef, useState } from 'react';
import { isDone } from './nextStep';
import type { KycDocumentEntry, KycDocumentType } from './types';
import { sayWhyNotSent, useDocumentPhotos } from './useDocumentPhotos';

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

/** The member's documents as the back end last listed them, and the way to send a new photo of one. */
export function useDocuments() {
  const dispatch = useAppDispatch();
  const kyc = useAppSelector((state) => state.kyc);
  const [removed, setRemoved] = useState<readonly KycDocumentType[]>([]);
  const { unsent, photograph, keepDocument, sendDocument, warnOfUnsent } = useDocumentPhotos('profile');
  const reload = () => dispatch(KycActions.kycGetRequest());

  useEffect(() => void reload(), []);
  // Removing a document only hides it on this page. The back end keeps it, so it is there again after the next reading.
  useEffect(() => setRemoved([]), [kyc]);

  const onClose = useRef(warnOfUnsent);
  onClose.current = warnOfUnsent;
  useEffect(() => () => onClose.current(), []);

  /** Answers whether the photo has arrived. */
  const sendPhoto = async (type: KycDocumentType): Promise<boolean> => {
    const known = populateData(kyc.attachments, [])[type];
    const delivery = await sendDocument(type, !kyc.error && !isDone(known));
    sayWhyNotSent(delivery);
    if (delivery.kind !== 'refused' || !delivery.refusal.errors) await reload();
    return delivery.kind === 'arrived';
  };

  return {
    attachements: populateData(kyc.attachments, removed),
    unsent,
    isLoading: Boolean(kyc.fetching),
    isSending: Object.values(unsent).some(({ sending }) => sending),
    isOutdated: Boolean(kyc.error),
    reload,
    remove: (type: KycDocumentType) => setRemoved((types) => [...types, type]),
    photograph,
    keepDocument,
    sendPhoto,
    /** Answers whether all photos have arrived. */
    sendAll: async (): Promise<boolean> => {
      const types = Object.keys(unsent) as KycDocumentType[];
      const sent = [];
      for (const type of types) sent.push(await sendPhoto(type));
      return sent.every(Boolean);
    },
  };
}
