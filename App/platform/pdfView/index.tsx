import { useEffect, useState } from 'react';
import { isMissing } from '../webFrame/frameContent';
import type { PdfViewPort, PdfViewProps } from './types';

const frame = { width: '100%', height: '100%', border: 0, background: 'white' };

/** Asks first whether the document is there: a frame would show the server's refusal as if that were the document. */
function Frame({ uri, title, loadingView, onError }: PdfViewProps) {
  const [isThere, setThere] = useState(false);
  useEffect(() => {
    let current = true;
    setThere(false);
    isMissing(uri).then((missing) => {
      if (current) missing && onError ? onError() : setThere(true);
    });
    return () => {
      current = false;
    };
  }, [uri]);
  return isThere ? <iframe src={uri} title={title} style={frame} /> : loadingView;
}

const port: PdfViewPort = { PdfView: Frame };

export const { PdfView } = port;
