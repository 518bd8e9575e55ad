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
  const { unsent, keep, send, sayWhatWaits } = useDocumentPhotos('profile');
  const reload = () => dispatch(KycActions.kycGetRequest());

  useEffect(() => void reload(), []);
  // Nothing was taken away from the back end: what it lists comes back.
  useEffect(() => setRemoved([]), [kyc]);

  const leave = useRef(sayWhatWaits);
  leave.current = sayWhatWaits;
  useEffect(() => () => leave.current(), []);

  /** False when the photo did not get through. */
  const sendPhoto = async (type: KycDocumentType): Promise<boolean> => {
    const known = populateData(kyc.attachments, [])[type];
    const delivery = await send(type, !kyc.error && !isDone(known));
    sayWhyNotSent(delivery);
    if (delivery.kind !== 'refused' || !delivery.refusal.errors) await reload();
    return delivery.kind === 'arrived';
  };

  return {
    attachements: populateData(kyc.attachments, removed),
    unsent,
    isLoading: Boolean(kyc.fetching),
    isSending: Object.values(unsent).some(({ isSending }) => isSending),
    isOutdated: Boolean(kyc.error),
    reload,
    remove: (type: KycDocumentType) => setRemoved((types) => [...types, type]),
    keep,
    sendPhoto,
    /** False while something still waits. */
    sendAll: async (): Promise<boolean> => {
      const types = Object.keys(unsent) as KycDocumentType[];
      const sent = [];
      for (const type of types) sent.push(await sendPhoto(type));
      return sent.every(Boolean);
    },
  };
}
