import type { PdfViewPort, PdfViewProps } from './types';

const frame = { width: '100%', height: '100%', border: 0, background: 'white' };

const Frame = ({ uri, title }: PdfViewProps) => <iframe src={uri} title={title} style={frame} />;

const port: PdfViewPort = { PdfView: Frame };

export const { PdfView } = port;
