/*
 * Lets somebody choose a source, picks photos or a PDF from it, uploads them and hands the stored
 * items to the owner. `selectImages` maps the choice to an entry of `sources`, and each of these
 * ends in `send`, which alone controls `isUploading` and reports failed uploads.
 */
import { t } from 'App/base/translations/Translator';
import { chooseAction } from 'App/platform/alert';
import { pickPdf, pickPhotos, takePhoto } from 'App/platform/files';
import type { PickedPhoto } from 'App/platform/files/types';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import {
  type MediaItem,
  type UploadResult,
  uploadFiles,
  uploadToKorvi,
  uploadToStorage,
} from 'App/services/photoUpload';
import { UnreadablePhoto } from 'App/services/preparePhoto';
import { useState } from 'react';
import { showFlashMessage } from './flashMessage';

const COMPONENT = 'CustomImagePicker';
const UPLOAD_ERROR = 'Error uploading image. Please try again.';
/**
 * These texts serve twice: as translation keys for the menu and as keys of `sources`.
 */
const CAMERA = 'Use Camera';
const GALLERY = 'Choose from Gallery';
const DOCUMENTS = 'Choose from Documents';

export interface PhotoPickerOptions {
  destination?: 'korvi' | 'common';
  /**
   * Used only with the destination 'common'.
   */
  path?: string;
  showDocumentPicker?: boolean;
  /** A way of the owner's own for photos, in place of the destination. */
  upload?: (photos: PickedPhoto[]) => Promise<UploadResult>;
  onUploaded?: (items: MediaItem[]) => void;
}

/** The way from "+" to stored records: choice of a source, picking, shrinking, upload. */
export function usePhotoPicker(options: PhotoPickerOptions) {
  const { destination, path, showDocumentPicker, upload, onUploaded } = options;
  const [isUploading, setUploading] = useState(false);

  // Handles its own errors and never passes on those of `deliver`, so callers need not catch them.
  const send = async (deliver: () => Promise<UploadResult>) => {
    setUploading(true);
    try {
      const { items, failed } = await deliver();
      // A partial failure does both: with two items stored and one failed, the message appears and
      // the owner still receives the two.
      if (failed > 0) showFlashMessage(t(UPLOAD_ERROR), 'danger');
      if (items.length > 0) onUploaded?.(items);
    } catch (error) {
      console.warn('Upload failed', error);
      showFlashMessage(t(error instanceof UnreadablePhoto ? 'unreadable_photo' : UPLOAD_ERROR), 'danger');
      logEvent({ key: 'upload_fail', data: { component: COMPONENT } }, ['firebase']);
      streamEvent({ data: { type: 'upload_fail', component: COMPONENT } });
    } finally {
      setUploading(false);
    }
  };

  const sendPhotos = (photos: PickedPhoto[]) => {
    // Nothing picked: return before the busy state is set or a request made.
    if (photos.length === 0) return;
    return send(() => {
      if (upload) return upload(photos);
      // Any destination but 'common', also none, goes to `uploadToKorvi`.
      return destination === 'common' ? uploadToStorage(api, photos, path) : uploadToKorvi(api, photos);
    });
  };

  const sources: Record<string, () => Promise<unknown>> = {
    [CAMERA]: async () => {
      const photo = await takePhoto().catch(() => showFlashMessage(t('kyc_no_camera'), 'danger'));
      return photo && sendPhotos([photo]);
    },
    [GALLERY]: async () => sendPhotos(await pickPhotos({ multiple: true })),
    [DOCUMENTS]: async () => {
      // A PDF that cannot be picked is dropped without a message. One that can goes through
      // `uploadFiles`, whatever `destination` or `upload` say.
      const file = await pickPdf().catch(() => null);
      return file && send(() => uploadFiles(api, [file]));
    },
  };

  const selectImages = async () => {
    // Cancel must stay last, because `cancelIndex` is counted from the end: 2 without documents, 3
    // with them.
    const choices = [CAMERA, GALLERY, ...(showDocumentPicker ? [DOCUMENTS] : []), 'Cancel'];
    const texts = choices.map((choice) => t(choice));
    const chosen = choices[await chooseAction(texts, { cancelIndex: choices.length - 1 })];
    // Cancel has no entry in `sources`, so nothing runs. The `catch` is for errors before `send`,
    // such as a gallery that fails to open.
    await sources[chosen ?? '']?.().catch(() => showFlashMessage(t(UPLOAD_ERROR), 'danger'));
  };

  return { isUploading, selectImages };
}
