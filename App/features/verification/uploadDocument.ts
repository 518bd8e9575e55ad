import { t } from 'App/base/translations/Translator';
import { buildForm } from 'App/platform/files';
import type { PickedPhoto } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { api } from 'App/services/api';
import { preparePhoto } from 'App/services/preparePhoto';
import type { ErrorBody } from 'App/services/records';
import { showFlashMessage } from 'App/ui/flashMessage';
import type { KycDocumentType } from './types';

type Answer = HttpResponse<unknown, ErrorBody>;

const UNREADABLE: Answer = { ok: false, status: null, data: null, problem: 'CLIENT_ERROR' };

async function send(type: KycDocumentType, photo: PickedPhoto, source: string): Promise<Answer> {
  try {
    const file = await preparePhoto(photo);
    const form = await buildForm([
      ['kycType', type],
      ['data', file],
      ['source', source],
    ]);
    return await api.setKyc(form);
  } catch {
    return UNREADABLE;
  }
}

/** Sends one document's photo, and says so when that failed. Never rejects. */
export async function uploadDocument(
  type: KycDocumentType,
  photo: PickedPhoto,
  source: 'onboarding' | 'profile',
): Promise<Answer> {
  const answer = await send(type, photo, source);
  if (!answer.ok) showFlashMessage(t('kyc_upload_error'), 'danger');
  return answer;
}
