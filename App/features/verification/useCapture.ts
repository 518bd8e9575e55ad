import { askForCamera, takePhoto } from 'App/platform/files';
import type { PickedPhoto } from 'App/platform/files/types';
import { openRoute } from 'App/shell/navigation/openRoute';
import { useEffect, useRef, useState } from 'react';
import { variantOf } from './manualReview';
import { stepAfter } from './nextStep';
import { report } from './report';
import type { CaptureParams } from './types';
import { uploadDocument } from './uploadDocument';
import { useLiveCheck } from './useLiveCheck';

function openNextStep(params: CaptureParams): void {
  const { route, screen } = stepAfter(params.screen, params.kycData);
  const kycType = variantOf(params);
  if (screen) report('kyc_screen', { screen, type: kycType, foreigner: params.isForeigner });
  openRoute(route, { ...params, screen, kycType });
}

/** One document: the camera, the upload, and what comes of it. */
export function useCapture(params: CaptureParams, front: boolean) {
  const [hasCamera, setHasCamera] = useState(true);
  /** A photo that did not get through, to be sent again. */
  const [unsent, setUnsent] = useState<PickedPhoto | null>(null);
  const { tell, ...live } = useLiveCheck(params, () => openNextStep(params));
  const uploads = useRef(0);

  useEffect(() => {
    askForCamera().then(setHasCamera);
  }, []);

  const send = async (photo: PickedPhoto) => {
    uploads.current += 1;
    const upload = uploads.current;
    setUnsent(null);
    tell({ type: 'sending', live: variantOf(params) === 'ml-kyc-a' });
    const { ok, problem } = await uploadDocument(params.screen, photo, 'onboarding');
    if (upload !== uploads.current) return;
    tell({ type: ok ? 'sent' : 'not sent' });
    // What was refused would be refused again.
    if (!ok && problem !== 'CLIENT_ERROR') setUnsent(photo);
  };

  const launchCamera = async () => {
    try {
      const photo = await takePhoto({ front });
      setHasCamera(true);
      if (photo) await send(photo);
    } catch {
      setHasCamera(false);
    }
  };

  return { ...live, hasCamera, launchCamera, sendAgain: unsent && (() => send(unsent)) };
}
