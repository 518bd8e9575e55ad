import { openRoute } from 'App/navigation/openRoute';
import { askForCamera } from 'App/platform/files';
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

/** Takes the photo of one document, sends it, waits for the check, and opens the next step. */
export function useCapture(params: CaptureParams, front: boolean) {
  const { screen, kycData } = params;
  const [hasCamera, setHasCamera] = useState(true);
  const { unsent, photograph, keepDocument, ...documents } = useDocumentPhotos('onboarding');
  const waiting = unsent[screen];
  const wasMissing = useRef(isMissing(screen, kycData));
  const { handleEvent, ...live } = useLiveCheck(params, {
    // A result means that the photo has arrived, even if the answer to the upload got lost.
    onResult: () => documents.discardDocument(screen),
    onDone: () => openNextStep(params),
  });

  const startCheck = () => handleEvent({ type: 'sending', live: variantOf(params) === 'ml-kyc-a' });

  const sendPhoto = async () => {
    startCheck();
    const delivery = await documents.sendDocument(screen, wasMissing.current);
    const hasArrived = delivery.kind === 'arrived';
    if (hasArrived) wasMissing.current = false;
    const isChanged = delivery.kind !== 'gone' && handleEvent({ type: hasArrived ? 'sent' : 'not sent' });
    if (isChanged) sayWhyNotSent(delivery);
  };

  useEffect(() => {
    askForCamera().then(setHasCamera);
    // The member left this step and came back while its photo is still being sent: wait for that same upload.
    if (waiting?.sending) void sendPhoto();
  }, []);

  const launchCamera = async () => {
    const photo = await photograph(screen, { front }).catch(() => undefined);
    setHasCamera(photo !== undefined);
    if (!photo) return;
    startCheck();
    if (await keepDocument(screen, photo)) await sendPhoto();
    else handleEvent({ type: 'not sent' });
  };

  return { ...live, hasCamera, launchCamera, waiting, sendPhoto };
}
