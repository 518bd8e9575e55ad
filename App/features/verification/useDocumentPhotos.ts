import { t } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { buildForm, releaseFile } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { api } from 'App/services/api';
import {
  type Delivery,
  discardPhoto,
  keepPhoto,
  type Photo,
  photosOf,
  sendPhoto,
  usePhotos,
} from 'App/services/photos';
import { preparePhoto } from 'App/services/preparePhoto';
import type { ErrorBody } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { type FlashContent, showMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { isDone } from './nextStep';
import type { KycDocumentType } from './types';

type Source = 'onboarding' | 'profile';

/** Hides what was said about the last attempt. */
let hideLastMessage = () => {};
const say = (content: FlashContent) => {
  hideLastMessage = showMessage(content);
};

/** The photos of the member's documents, which are others in each country, from the camera to the back end. */
export function useDocumentPhotos(source: Source) {
  const { code = 'MY' } = useCountry();
  const start = `kyc/${code}/`;
  const [isOwnerPresent] = useState(presentPerson);
  return {
    /** Photos that have not arrived yet. */
    unsent: (usePhotos(start) ?? {}) as Partial<Record<KycDocumentType, Photo>>,
    /**
     * Answers false for a file that is no picture, and says so; the photo that waited before is still there. If somebody
     * else signs in while the camera is open or the photo is prepared, the photo is dropped.
     */
    keepDocument: async (type: KycDocumentType, photo: PickedPhoto): Promise<boolean> => {
      hideLastMessage();
      const file = await preparePhoto(photo).catch(() => null);
      if (!isOwnerPresent()) {
        if (file) releaseFile(file.uri);
        return false;
      }
      if (file) keepPhoto(start + type, file);
      else say({ message: t('unreadable_photo'), type: 'danger' });
      return file !== null;
    },
    /** `wasMissing`: the back end is known to have had no such document, or to want another one. */
    sendDocument: async (type: KycDocumentType, wasMissing: boolean): Promise<Delivery> => {
      hideLastMessage();
      const name = start + type;
      const delivery = await sendPhoto(name, (photo, signal) =>
        uploadDocument({ type, source, wasMissing }, photo, signal),
      );
      // The member is told why, and takes another photo.
      if (delivery.kind === 'refused') discardPhoto(name);
      return delivery;
    },
    discardDocument: (type: KycDocumentType) => discardPhoto(start + type),
    /** Call when the screen closes: warns if a photo has not been sent and is not being sent. */
    warnOfUnsent: () => {
      const isWaiting = Object.values(photosOf(start)).some((photo) => photo && !photo.sending);
      if (isWaiting) say({ message: t('kyc_photo_kept'), type: 'warning' });
    },
  };
}

export function sayWhyNotSent(delivery: Delivery): void {
  if (delivery.kind !== 'failed' && delivery.kind !== 'refused') return;
  const reason = delivery.kind === 'failed' ? t('kyc_photo_kept') : delivery.refusal.message;
  say({ message: t('kyc_upload_error'), description: reason ?? undefined, type: 'danger' });
}

interface Upload {
  type: KycDocumentType;
  source: Source;
  wasMissing: boolean;
}

type Answer = HttpResponse<null, ErrorBody>;

const TAKEN: Answer = { ok: true, status: 200, data: null, problem: null };

async function put({ type, source }: Upload, photo: DeviceFile, signal: AbortSignal): Promise<Answer> {
  try {
    const form = await buildForm([
      ['kycType', type],
      ['data', photo],
      ['source', source],
    ]);
    const answer = await api.setKyc(form, signal);
    return answer.ok ? TAKEN : answer;
  } catch {
    return { ok: false, status: null, data: null, problem: 'UNKNOWN_ERROR' };
  }
}

/** An answer can get lost after the photo has arrived. Where the document was missing, the back end's list tells. */
async function uploadDocument(upload: Upload, photo: DeviceFile, signal: AbortSignal): Promise<Answer> {
  const answer = await put(upload, photo, signal);
  const isKnown = answer.ok || refusalOf(answer) !== null || signal.aborted;
  if (isKnown || !upload.wasMissing) return answer;
  const { ok, data } = await api.getKyc();
  return ok && isDone(data.findLast(({ type }) => type === upload.type)) ? TAKEN : answer;
}
