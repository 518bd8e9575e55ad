import type { ScannedCode } from './types';

/** Between two looks the page can draw and answer. */
const PAUSE = 150;

/** The browsers' own readers are missing on many systems, and find nothing on some that name one. */
async function textIn(film: HTMLVideoElement): Promise<string | undefined> {
  const { BarcodeDetector } = await import('qr/decode.js');
  if (film.readyState < film.HAVE_CURRENT_DATA) return undefined;
  const [code] = await new BarcodeDetector().detect(film);
  return code?.rawValue;
}

/** Returns the function that ends it. */
export function readCodes(film: HTMLVideoElement, onCode: (code: ScannedCode) => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let isReading = true;
  const look = async () => {
    // The reader may not load at first where the line is weak: the next look asks for it again.
    const data = await textIn(film).catch((error) => console.warn('No look for codes:', error));
    if (!isReading) return;
    timer = setTimeout(look, PAUSE);
    if (data !== undefined) onCode({ type: 'qr', data });
  };
  void look();
  return () => {
    isReading = false;
    clearTimeout(timer);
  };
}
