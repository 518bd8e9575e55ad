import type { ComponentType } from 'react';

export interface PdfViewProps {
  uri: string;
  title: string;
  /** Where the system shows no PDF inside an app: what the button says that opens it outside. */
  openText: string;
}

export interface PdfViewPort {
  PdfView: ComponentType<PdfViewProps>;
}
