import { t } from 'App/base/translations/Translator';
import { buildForm, releaseFile, resizePhoto } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { api } from 'App/services/api';
import type { UploadResult } from 'App/services/photoUpload';
import { preparePhoto } from 'App/services/preparePhoto';
import type { ErrorBody, InspectionMediaKind } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import { onToken } from 'App/services/session';
import { hold, letGo, sendUnsent, unsentOf } from 'App/services/unsentPhotos';
import { note } from './notes';
import { shotName } from './shots';

/** Where the photos of an inspection wait until they have arrived. */
export const placeOf = (inspection: string) => `inspection/${inspection}/`;

const SMALL = { width: 240, height: 240, quality: 70 };

/** What has arrived need not come back over a poor line to be seen. */
const previews = new Map<string, string>();
export const previewOf = (inspection: string, name: string) => previews.get(placeOf(inspection) + name);

async function keepPreview(place: string, { uri }: DeviceFile): Promise<void> {
  const small = await resizePhoto(uri, SMALL).catch(() => null);
  if (small) previews.set(place, small.uri);
}

function dropPreview(place: string): void {
  const uri = previews.get(place);
  previews.delete(place);
  if (uri) releaseFile(uri);
}

// They show what the member has photographed: nothing of it stays for the next one.
onToken((token) => {
  if (token === null) for (const place of [...previews.keys()]) dropPreview(place);
});

/** One that can't be read holds up none of the others; in the end it rejects. */
export async function takeShots(
  inspection: string,
  kind: InspectionMediaKind,
  photos: readonly PickedPhoto[],
): Promise<UploadResult> {
  const taken = Date.now();
  let fault: unknown;
  for (const [position, photo] of photos.entries()) {
    try {
      const file = await preparePhoto(photo);
      const place = placeOf(inspection) + shotName(kind, taken, position);
      // First of all it is safe.
      hold(place, file);
      await keepPreview(place, file);
    } catch (error) {
      fault = error;
    }
  }
  if (fault) throw fault;
  return { items: [], failed: 0 };
}

export function removeShot(inspection: string, name: string): void {
  const place = placeOf(inspection) + name;
  letGo(place);
  dropPreview(place);
  void note(inspection, ({ photos: { [name]: _removed, ...photos } }) => ({ photos }));
}

export function dropPreviews(inspection: string): void {
  for (const place of [...previews.keys()]) if (place.startsWith(placeOf(inspection))) dropPreview(place);
}

/** Said by whatever stands before the service, without its words. */
const TOO_LARGE = 413;

const NOT_SENT = { ok: false, status: null, data: null, problem: 'UNKNOWN_ERROR' } as const;

let lastUpload: Promise<unknown> = Promise.resolve();
/** Counts uploads that got no answer. */
let losses = 0;

/** By the photos' places. */
const refusals = new Map<string, string>();
export const refusalOfShot = (inspection: string, name: string) => refusals.get(placeOf(inspection) + name);

/** The last photo that the service did not take, and its words for that. */
export function refusedShot(inspection: string) {
  for (const [name, photo] of Object.entries(unsentOf(placeOf(inspection))).reverse()) {
    const reason = refusalOfShot(inspection, name);
    if (reason && photo) return { name, uri: photo.uri, reason };
  }
  return undefined;
}

/** One after the other: on a slow line the first ones are safe before it breaks. */
function upload(inspection: string, name: string, file: DeviceFile) {
  const before = losses;
  const attempt = async (): Promise<HttpResponse<unknown, ErrorBody>> => {
    // Where nothing gets through, nobody should wait for each of the others to fail.
    if (losses !== before) return NOT_SENT;
    const answer = await api.uploadMedia(await buildForm([['files[]', file]]));
    if (answer.status === null) losses += 1;
    const media = answer.ok && answer.data[0];
    // These photos are evidence: one that the service refuses stays with the guest, who decides about it.
    const refusal = answer.status === TOO_LARGE ? { message: t('photo_too_large') } : refusalOf(answer);
    if (refusal) refusals.set(placeOf(inspection) + name, refusal.message || t('photo_without_reason'));
    else refusals.delete(placeOf(inspection) + name);
    if (!media) return { ...NOT_SENT, problem: answer.problem ?? NOT_SENT.problem };
    const isWanted = '' in unsentOf(placeOf(inspection) + name);
    if (isWanted) await note(inspection, ({ photos }) => ({ photos: { ...photos, [name]: media } }));
    return answer;
  };
  const done = lastUpload.then(attempt).catch(() => NOT_SENT);
  lastUpload = done;
  return done;
}

/** Sends all that waits, and answers whether any of it failed. */
export async function sendShots(inspection: string): Promise<boolean> {
  const place = placeOf(inspection);
  const deliveries = Object.keys(unsentOf(place)).map((name) =>
    sendUnsent(place + name, (file) => upload(inspection, name, file)),
  );
  return (await Promise.all(deliveries)).some(({ kind }) => kind === 'failed');
}
