import { openRoute } from 'App/navigation/openRoute';
import { askForCamera, takePhoto } from 'App/platform/files';
import { useEffect, useRef, useState } from 'react';
import { variantOf } from './manualReview';
import { isMissing, stepAfter } from './nextStep';
import { report } from './report';
import type { CaptureParams } from './types';
import { sayWhyNotSent, useDocumentPhotos } from './useDocumentPhotos';
import { useLiveCheck } from './useLiveCheck';

function openNextStep(params: CaptureParams): void {
  const { route, screen } = stepAfter(params.screen, params.kycData);
  const kycType = variantOf(params);
  if (screen) report('kyc_screen', { screen, type: kycType, foreigner: params.isForeigner });
  openRoute(route, { ...params, screen, kycType });
}

/** One document: the camera, the upload, and what comes of it. */
export function useCapture(params: CaptureParams, front: boolean) {
  const { screen, kycData } = params;
  const [hasCamera, setHasCamera] = useState(true);
  const { unsent, keepDocument, sendDocument, discardDocument } = useDocumentPhotos('onboarding');
  const waiting = unsent[screen];
  const wasMissing = useRef(isMissing(screen, kycData));
  const { tell, ...live } = useLiveCheck(params, {
    // The machine has looked at the photo, so it has arrived, even if the answer to the upload gets lost.
    onResult: () => discardDocument(screen),
    onDone: () => openNextStep(params),
  });

  const begin = () => tell({ type: 'sending', live: variantOf(params) === 'ml-kyc-a' });

  const sendPhoto = async () => {
    begin();
    const delivery = await sendDocument(screen, wasMissing.current);
    const hasArrived = delivery.kind === 'arrived';
    if (hasArrived) wasMissing.current = false;
    const isAwaited = delivery.kind !== 'gone' && tell({ type: hasArrived ? 'sent' : 'not sent' });
    if (isAwaited) sayWhyNotSent(delivery);
  };

  useEffect(() => {
    askForCamera().then(setHasCamera);
    // The member has left this step and come back while the photo was being sent: show what becomes of it.
    if (waiting?.sending) void sendPhoto();
  }, []);

  const launchCamera = async () => {
    const photo = await takePhoto({ front }).catch(() => undefined);
    setHasCamera(photo !== undefined);
    if (!photo) return;
    begin();
    if (await keepDocument(screen, photo)) await sendPhoto();
    else tell({ type: 'not sent' });
  };

  return { ...live, hasCamera, launchCamera, waiting, sendPhoto };
}
