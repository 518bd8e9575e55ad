/*
 * Lets a person choose a source for photos or a PDF and carries the result through to an upload.
 * `selectImages` shows the menu and runs the matching entry of `sources`; photos then pass through
 * `sendPhotos`, which fits them to their destination, while a PDF goes straight to `send`. `send`
 * puts a delivery between two calls of `mark`, hands stored records to `onUploaded`, and turns a
 * failure into a message or an offer to repeat it.
 */
import { t } from 'App/base/translations/Translator';
import { chooseAction } from 'App/platform/alert';
import { pickPdf, pickPhotos, takePhoto } from 'App/platform/files';
import type { PickedPhoto } from 'App/platform/files/types';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import {
  largeLast,
  type MediaItem,
  prepareAll,
  type UploadResult,
  uploadFiles,
  uploadToStorage,
} from 'App/services/photoUpload';
import { UnreadablePhoto } from 'App/services/preparePhoto';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { offerToTryAgain } from 'App/ui/windows/offerToTryAgain';
import { useState } from 'react';

const COMPONENT = 'CustomImagePicker';
const UPLOAD_ERROR = 'Error uploading image. Please try again.';
const CAMERA = 'Use Camera';
const GALLERY = 'Choose from Gallery';
const DOCUMENTS = 'Choose from Documents';

export interface PhotoPickerOptions {
  destination?: 'korvi' | 'common';
  path?: string;
  showDocumentPicker?: boolean;
  /** Lets the person choose one photo only. */
  isSingle?: boolean;
  /** For an owner who keeps and sends photos by themselves: nothing is uploaded here. */
  onPicked?: (photos: readonly PickedPhoto[]) => Promise<void>;
  /** How such an owner opens the camera. */
  photograph?: () => Promise<PickedPhoto | null>;
  /** Called when an upload begins and when it ends, even if the picker has gone by then. */
  onUploading?: (isUploading: boolean) => void;
  onUploaded?: (items: MediaItem[]) => void;
}

/**
 * A function rather than a promise, so that the same upload can be started once more by calling it
 * again.
 */
type Delivery = () => Promise<UploadResult>;

/** The way from "+" to stored records: choice of a source, picking, shrinking, upload. */
export function usePhotoPicker(options: PhotoPickerOptions) {
  const { destination, path, showDocumentPicker, isSingle, onPicked, photograph = takePhoto } = options;
  const { onUploading, onUploaded } = options;
  const [isUploading, setUploading] = useState(false);
  // `send` calls this in pairs, true and then false. An owner that counts, as `useUploads` does
  // with +1 and -1, relies on that to come back to 0.
  const mark = (isUnderWay: boolean) => {
    setUploading(isUnderWay);
    onUploading?.(isUnderWay);
  };

  /** Sends the same photos once more, if the person wants that. */
  const offerAgain = async (deliver: Delivery) => {
    if (await offerToTryAgain('error_title', t(UPLOAD_ERROR))) await send(deliver);
  };

  // A photo that can't be read gets its own text and no offer to repeat. Other faults lead to the
  // offer if `again` is given, or else to a plain message. The failure is logged in each of these
  // cases.
  const reportFault = (error: unknown, again?: Delivery) => {
    console.warn('Upload failed', error);
    if (error instanceof UnreadablePhoto) showFlashMessage(t(error.text), 'danger');
    else if (again) void offerAgain(again);
    else showFlashMessage(t(UPLOAD_ERROR), 'danger');
    logEvent({ key: 'upload_fail', data: { component: COMPONENT } }, ['firebase']);
    streamEvent({ data: { type: 'upload_fail', component: COMPONENT } });
  };

  const send = async (deliver: Delivery) => {
    mark(true);
    try {
      // A delivery can succeed in part: if two of three photos are stored, `onUploaded` gets those
      // two, and the offer uses the `again` of the result instead of `deliver`.
      const { items, failed, again } = await deliver();
      if (items.length > 0) onUploaded?.(items);
      // Not awaited, so `finally` ends the upload mark while the person is still deciding. A
      // repeat goes through `send` and sets the mark anew.
      if (failed > 0 && again) void offerAgain(again);
    } catch (error) {
      // An owner with `onPicked` has kept the photos that could be kept.
      reportFault(error, onPicked ? undefined : deliver);
    } finally {
      mark(false);
    }
  };

  const sendPhotos = (photos: PickedPhoto[]) => {
    // Nothing picked: this returns before `mark`, so the owner hears of no upload.
    if (photos.length === 0) return;
    // The empty result keeps `send` from calling `onUploaded` or offering a repeat; a rejection of
    // `onPicked` still reaches its `catch`.
    if (onPicked) return send(() => onPicked(photos).then(() => ({ items: [], failed: 0 })));
    const isCommon = destination === 'common';
    // Preparation begins outside the delivery, so a repeated delivery awaits the same `files` and
    // doesn't prepare the photos again.
    const files = prepareAll(isCommon ? photos : largeLast(photos), (error) => reportFault(error));
    return send(async () =>
      isCommon ? uploadToStorage(api, await files, path) : uploadFiles(api, await files),
    );
  };

  // The keys are the very choices of the menu, by which `selectImages` looks up what to run.
  const sources: Record<string, () => Promise<unknown>> = {
    [CAMERA]: async () => {
      const photo = await photograph().catch(() => showFlashMessage(t('kyc_no_camera'), 'danger'));
      return photo && sendPhotos([photo]);
    },
    [GALLERY]: async () => sendPhotos(await pickPhotos({ multiple: !isSingle })),
    [DOCUMENTS]: async () => {
      const file = await pickPdf().catch(() => null);
      return file && send(() => uploadFiles(api, [file]));
    },
  };

  const selectImages = async () => {
    const choices = [CAMERA, GALLERY, ...(showDocumentPicker ? [DOCUMENTS] : []), 'Cancel'] as const;
    const texts = choices.map((choice) => t(choice));
    // The answer is an index into `choices`, so `texts` must keep the same order. "Cancel" comes
    // last, at index 3 with documents and 2 without, and has no entry in `sources`, so nothing
    // runs for it.
    const chosen = choices[await chooseAction(texts, { cancelIndex: choices.length - 1 })];
    await sources[chosen ?? '']?.().catch(() => showFlashMessage(t(UPLOAD_ERROR), 'danger'));
  };

  return { isUploading, selectImages };
}
