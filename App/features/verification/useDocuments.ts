import type { PickedPhoto } from 'App/platform/files/types';
import { useAppDispatch, useAppSelector } from 'App/state';
import KycActions from 'App/state/kyc';
import { useEffect, useState } from 'react';
import { populateData } from './documents';
import type { KycDocumentType } from './types';
import { uploadDocument } from './uploadDocument';

/** The member's documents as the back end last listed them, and the way to send a new photo of one. */
export function useDocuments() {
  const dispatch = useAppDispatch();
  const kyc = useAppSelector((state) => state.kyc);
  const [removed, setRemoved] = useState<readonly KycDocumentType[]>([]);
  const [internalLoading, setInternalLoading] = useState(false);
  /** Photos that did not get through, to be sent again. */
  const [unsent, setUnsent] = useState<Partial<Record<KycDocumentType, PickedPhoto>>>({});
  const reload = () => void dispatch(KycActions.kycGetRequest());

  useEffect(reload, []);
  // Nothing was taken away from the back end: what it lists comes back.
  useEffect(() => setRemoved([]), [kyc]);

  const handleUploadPhoto = async (type: KycDocumentType, photo: PickedPhoto) => {
    setInternalLoading(true);
    const { ok, problem, data } = await uploadDocument(type, photo, 'profile');
    // What was refused would be refused again.
    const isWaiting = !ok && problem !== 'CLIENT_ERROR';
    setUnsent((photos) => ({ ...photos, [type]: isWaiting ? photo : undefined }));
    setInternalLoading(false);
    if (ok || !data?.errors) reload();
  };

  return {
    requirements: kyc.requirements,
    attachements: populateData(kyc.attachments, removed),
    isLoading: internalLoading || Boolean(kyc.fetching),
    isOutdated: Boolean(kyc.error),
    unsent,
    reload,
    remove: (type: KycDocumentType) => setRemoved((types) => [...types, type]),
    handleUploadPhoto,
  };
}
