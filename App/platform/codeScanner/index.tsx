import { useEffect, useRef } from 'react';
import type { CodeScannerPort, CodeScannerProps, ScannedCode } from './types';

/** Small codes need more than the 640 x 480 that browsers choose by themselves. */
const BACK_CAMERA = { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } };

/** `async`, so that it also rejects where `mediaDevices` is missing, as on pages without https. */
const openCamera = async () => navigator.mediaDevices.getUserMedia({ video: BACK_CAMERA });

/** Milliseconds between two readings, in which the page can draw and react. */
const PAUSE = 150;

/** By a package: many browsers have no reader for codes of their own, and in some it finds nothing. */
async function textIn(film: HTMLVideoElement): Promise<string | undefined> {
  const { BarcodeDetector } = await import('qr/decode.js');
  if (film.readyState < film.HAVE_CURRENT_DATA) return undefined;
  const [code] = await new BarcodeDetector().detect(film);
  return code?.rawValue;
}

/** Calls `onCode` again and again while a code is in view. Answers with the function that ends this. */
function readCodes(film: HTMLVideoElement, onCode: (code: ScannedCode) => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let isReading = true;
  const read = async () => {
    // On a weak line the package may fail to load: the next reading tries again.
    const data = await textIn(film).catch((error) => console.warn('No code could be read:', error));
    if (!isReading) return;
    timer = setTimeout(read, PAUSE);
    if (data !== undefined) onCode({ type: 'qr', data });
  };
  void read();
  return () => {
    isReading = false;
    clearTimeout(timer);
  };
}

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
      // The browser may still be asking for the permission. Whoever gives it after this must not find the camera on.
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
