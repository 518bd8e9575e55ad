import type { ComponentType, ReactNode } from 'react';

export interface WebFrameProps {
  /** Either a page address or an HTML text. HTML is shown apart from the app: it can't read the app's data. */
  source: { uri: string; headers?: Record<string, string> } | { html: string };
  title: string;
  loadingView?: ReactNode;
  onLoad?: () => void;
  /** The page is known not to have loaded. */
  onError?: () => void;
  /** Each address that the frame opens, where the system tells it. */
  onAddress?: (address: string) => void;
  onMessage?: (text: string) => void;
}

export interface WebFramePort {
  WebFrame: ComponentType<WebFrameProps>;
}
