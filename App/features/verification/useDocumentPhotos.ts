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
  photograph,
  photosOf,
  sendPhoto,
  usePhotos,
} from 'App/services/photos';
import { preparePhoto, type UnreadablePhoto } from 'App/services/preparePhoto';
import type { ErrorBody } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { type FlashContent, showMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { isDone } from './nextStep';
import type { KycDocumentType } from './types';

type Source = 'onboarding' | 'profile';

/** Hides the message about the last photo. */
let hideLastMessage = () => {};
const say = (content: FlashContent) => {
  hideLastMessage = showMessage(content);
};

/** Keeps the photos of the member's documents on the device, and sends them. Each country asks for its own photos. */
export function useDocumentPhotos(source: Source) {
  const { code = 'MY' } = useCountry();
  const start = `kyc/${code}/`;
  const [isOwnerPresent] = useState(presentPerson);
  return {
    /** Photos that have not arrived yet. */
    unsent: (usePhotos(start) ?? {}) as Partial<Record<KycDocumentType, Photo>>,
    photograph: (type: KycDocumentType, options: { front: boolean }) => photograph(start + type, options),
    /**
     * Puts the photo in place of an earlier one, and answers whether it has done so. If the photo can't be read, the member sees a
     * message. If somebody else has signed in while the camera was open, the photo is dropped.
     */
    keepDocument: async (type: KycDocumentType, photo: PickedPhoto): Promise<boolean> => {
      hideLastMessage();
      const file = await preparePhoto(photo).catch((problem: UnreadablePhoto) => problem);
      const isRead = 'uri' in file;
      if (!isOwnerPresent()) {
        if (isRead) releaseFile(file.uri);
        return false;
      }
      if (isRead) keepPhoto(start + type, file);
      else say({ message: t(file.text), type: 'danger' });
      return isRead;
    },
    /** `wasMissing`: until now the back end had no such document, or had rejected it. */
    sendDocument: async (type: KycDocumentType, wasMissing: boolean): Promise<Delivery> => {
      hideLastMessage();
      const name = start + type;
      const delivery = await sendPhoto(name, (photo, signal) =>
        uploadDocument({ type, source, wasMissing }, photo, signal),
      );
      // The service would refuse the same photo again, so the member has to take another one.
      if (delivery.kind === 'refused') discardPhoto(name);
      return delivery;
    },
    discardDocument: (type: KycDocumentType) => discardPhoto(start + type),
    /** Call when the screen closes: warns if a photo has not been sent and is not being sent. */
    warnOfUnsent: () => {
      const waiting = Object.values(photosOf(start)).filter((photo) => photo && !photo.sending);
      const isUnstored = waiting.some((photo) => photo?.isUnstored);
      if (waiting.length > 0)
        say({ message: whereItWaits({ isUnstored }), type: 'warning', isForNextScreen: true });
    },
  };
}

const whereItWaits = ({ isUnstored }: { isUnstored?: boolean }) =>
  t(isUnstored ? 'kyc_photo_unstored' : 'kyc_photo_kept');

export function sayWhyNotSent(delivery: Delivery): void {
  if (delivery.kind !== 'failed' && delivery.kind !== 'refused') return;
  const reason = delivery.kind === 'failed' ? whereItWaits(delivery) : delivery.refusal.message;
  say({ message: t('kyc_upload_error'), description: reason ?? undefined, type: 'danger' });
}

interface Upload {
  type: KycDocumentType;
  source: Source;
  wasMissing: boolean;
}

type Answer = HttpResponse<null, ErrorBody>;

const ARRIVED: Answer = { ok: true, status: 200, data: null, problem: null };

async function sendForm({ type, source }: Upload, photo: DeviceFile, signal: AbortSignal): Promise<Answer> {
  try {
    const form = await buildForm([
      ['kycType', type],
      ['data', photo],
      ['source', source],
    ]);
    const answer = await api.setKyc(form, signal);
    return answer.ok ? ARRIVED : answer;
  } catch {
    return { ok: false, status: null, data: null, problem: 'UNKNOWN_ERROR' };
  }
}

/**
 * When no answer comes, the photo may have arrived all the same. If the document was missing before, the back end's list
 * tells.
 */
async function uploadDocument(upload: Upload, photo: DeviceFile, signal: AbortSignal): Promise<Answer> {
  const answer = await sendForm(upload, photo, signal);
  const isKnown = answer.ok || refusalOf(answer) !== null || signal.aborted;
  if (isKnown || !upload.wasMissing) return answer;
  const { ok, data } = await api.getKyc();
  return ok && isDone(data.findLast(({ type }) => type === upload.type)) ? ARRIVED : answer;
}
