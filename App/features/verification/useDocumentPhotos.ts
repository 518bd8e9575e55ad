import { t } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { releaseFile } from 'App/platform/files';
import type { PickedPhoto } from 'App/platform/files/types';
import { preparePhoto } from 'App/services/preparePhoto';
import { presentPerson } from 'App/services/session';
import {
  type Delivery,
  hold,
  letGo,
  sendUnsent,
  type UnsentPhoto,
  unsentOf,
  useUnsent,
} from 'App/services/unsentPhotos';
import { type FlashContent, showMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import type { KycDocumentType } from './types';
import { type Upload, uploadDocument } from './uploadDocument';

/** What is said of one attempt ends with the next. */
let takeBack = () => {};
const say = (content: FlashContent) => {
  takeBack = showMessage(content);
};

/** The photos of the member's documents, which are others in each country, from the camera to the back end. */
export function useDocumentPhotos(source: Upload['source']) {
  const { code = 'MY' } = useCountry();
  const start = `kyc/${code}/`;
  const [isOwnerPresent] = useState(presentPerson);
  return {
    unsent: useUnsent(start) as Partial<Record<KycDocumentType, UnsentPhoto>>,
    /**
     * False, with a word on it, for a file that is no picture: what waited before still does. The camera can stay open,
     * and the photo take its time, until another member is here: then it is dropped.
     */
    keep: async (type: KycDocumentType, photo: PickedPhoto): Promise<boolean> => {
      takeBack();
      const file = await preparePhoto(photo).catch(() => null);
      if (!isOwnerPresent()) {
        if (file) releaseFile(file.uri);
        return false;
      }
      if (file) hold(start + type, file);
      else say({ message: t('unreadable_photo'), type: 'danger' });
      return file !== null;
    },
    send: (type: KycDocumentType, wasMissing: boolean) => {
      takeBack();
      return sendUnsent(start + type, (photo, signal) =>
        uploadDocument({ type, source, wasMissing }, photo, signal),
      );
    },
    letGo: (type: KycDocumentType) => letGo(start + type),
    /** For those who leave. What is still on its way speaks for itself. */
    sayWhatWaits: () => {
      const isWaiting = Object.values(unsentOf(start)).some((photo) => photo && !photo.isSending);
      if (isWaiting) say({ message: t('kyc_photo_kept'), type: 'warning' });
    },
  };
}

export function sayWhyNotSent(delivery: Delivery): void {
  if (delivery.kind !== 'failed' && delivery.kind !== 'refused') return;
  const reason = delivery.kind === 'failed' ? t('kyc_photo_kept') : delivery.refusal.message;
  say({ message: t('kyc_upload_error'), description: reason ?? undefined, type: 'danger' });
}
