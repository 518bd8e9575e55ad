import { useAppDispatch, useAppSelector } from 'App/state';
import KycActions from 'App/state/kyc';
import { useEffect, useRef, useState } from 'react';
import { populateData } from './documents';
import { isDone } from './nextStep';
import type { KycDocumentType } from './types';
import { sayWhyNotSent, useDocumentPhotos } from './useDocumentPhotos';

/** The member's documents as the back end last listed them, and the way to send a new photo of one. */
export function useDocuments() {
  const dispatch = useAppDispatch();
  const kyc = useAppSelector((state) => state.kyc);
  const [removed, setRemoved] = useState<readonly KycDocumentType[]>([]);
  const { unsent, keepDocument, sendDocument, warnOfUnsent } = useDocumentPhotos('profile');
  const reload = () => dispatch(KycActions.kycGetRequest());

  useEffect(() => void reload(), []);
  // A document is only removed on this page, not in the back end: with the next reading it is there again.
  useEffect(() => setRemoved([]), [kyc]);

  const leave = useRef(warnOfUnsent);
  leave.current = warnOfUnsent;
  useEffect(() => () => leave.current(), []);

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
