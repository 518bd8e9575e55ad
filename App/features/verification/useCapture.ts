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
  const { unsent, keep, send, letGo } = useDocumentPhotos('onboarding');
  const waiting = unsent[screen];
  const wasMissing = useRef(isMissing(screen, kycData));
  const { tell, ...live } = useLiveCheck(params, {
    // Whatever the upload's own answer will say: the photo has arrived.
    onResult: () => letGo(screen),
    onDone: () => openNextStep(params),
  });

  const begin = () => tell({ type: 'sending', live: variantOf(params) === 'ml-kyc-a' });

  const sendPhoto = async () => {
    begin();
    const delivery = await send(screen, wasMissing.current);
    const hasArrived = delivery.kind === 'arrived';
    if (hasArrived) wasMissing.current = false;
    const isAwaited = delivery.kind !== 'gone' && tell({ type: hasArrived ? 'sent' : 'not sent' });
    if (isAwaited) sayWhyNotSent(delivery);
  };

  useEffect(() => {
    askForCamera().then(setHasCamera);
    // Left and opened again meanwhile.
    if (waiting?.isSending) void sendPhoto();
  }, []);

  const launchCamera = async () => {
    const photo = await takePhoto({ front }).catch(() => undefined);
    setHasCamera(photo !== undefined);
    if (!photo) return;
    begin();
    if (await keep(screen, photo)) await sendPhoto();
    else tell({ type: 'not sent' });
  };

  return { ...live, hasCamera, launchCamera, waiting, sendPhoto };
}
