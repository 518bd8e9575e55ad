import { buildForm } from 'App/platform/files';
import type { DeviceFile } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { api } from 'App/services/api';
import type { ErrorBody } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import { isDone } from './nextStep';
import type { KycDocumentType } from './types';

type Answer = HttpResponse<unknown, ErrorBody>;

export interface Upload {
  type: KycDocumentType;
  source: 'onboarding' | 'profile';
  /** Whether the back end is known to have had no such document, or to want another one. */
  wasMissing: boolean;
}

async function put({ type, source }: Upload, photo: DeviceFile, signal: AbortSignal): Promise<Answer> {
  try {
    const form = await buildForm([
      ['kycType', type],
      ['data', photo],
      ['source', source],
    ]);
    return await api.setKyc(form, signal);
  } catch {
    return { ok: false, status: null, data: null, problem: 'UNKNOWN_ERROR' };
  }
}

/** An answer can get lost after the photo has arrived. Where the document was missing, the back end's list tells. */
async function hasArrived({ type, wasMissing }: Upload): Promise<boolean> {
  if (!wasMissing) return false;
  const { ok, data } = await api.getKyc();
  return ok && isDone(data.findLast((document) => document.type === type));
}

/** Sends one document's photo. Never rejects. */
export async function uploadDocument(
  upload: Upload,
  photo: DeviceFile,
  signal: AbortSignal,
): Promise<Answer> {
  const answer = await put(upload, photo, signal);
  const isKnown = answer.ok || refusalOf(answer) !== null || signal.aborted;
  if (isKnown || !(await hasArrived(upload))) return answer;
  return { ok: true, status: 200, data: null, problem: null };
}
