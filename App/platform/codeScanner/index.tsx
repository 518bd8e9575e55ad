import { useEffect, useRef } from 'react';
import { readCodes } from './readCodes';
import type { CodeScannerPort, CodeScannerProps } from './types';

/** Small codes need more than the 640 x 480 that browsers choose by themselves. */
const BACK_CAMERA = { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } };

/** Rejects too where the browser has no cameras to offer, as on pages without encryption. */
const openCamera = async () => navigator.mediaDevices.getUserMedia({ video: BACK_CAMERA });

function Scanner({ isResting, onCode, onFailed }: CodeScannerProps) {
  const film = useRef<HTMLVideoElement>(null);
  const latest = useRef({ onCode, onFailed });
  latest.current = { onCode, onFailed };

  useEffect(() => {
    const opening = openCamera();
    let isShown = true;
    opening.then(
      (stream) => {
        if (film.current) film.current.srcObject = stream;
      },
      (error) => {
        console.warn('The camera did not start:', error);
        if (isShown) latest.current.onFailed();
      },
    );
    return () => {
      isShown = false;
      // Whoever closes the scanner while the browser still asks may allow the camera afterwards: it must not stay on.
      opening.then(
        (stream) => stream.getTracks().forEach((track) => void track.stop()),
        () => undefined,
      );
    };
  }, []);

  useEffect(() => {
    if (isResting || !film.current) return;
    return readCodes(film.current, (code) => latest.current.onCode(code));
  }, [isResting]);

  return <video ref={film} autoPlay muted playsInline style={FILL} />;
}

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

const port: CodeScannerPort = { CodeScanner: Scanner };

export const { CodeScanner } = port;
