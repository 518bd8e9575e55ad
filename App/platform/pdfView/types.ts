import type { ComponentType, ReactNode } from 'react';

export interface PdfViewProps {
  uri: string;
  title: string;
  /** Where the system shows no PDF inside an app: what the button says that opens it outside. */
  openText: string;
  loadingView?: ReactNode;
  /** Called when the document could not be loaded, where the system tells it. */
  onError?: () => void;
}

export interface PdfViewPort {
  PdfView: ComponentType<PdfViewProps>;
}
