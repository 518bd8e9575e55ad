import type { ComponentType, ReactNode, Ref } from 'react';

/** Whether there is a page before and after the one in view. */
export interface FrameSteps {
  back: boolean;
  forward: boolean;
}

export interface FrameCommands {
  goBack(): void;
  goForward(): void;
}

export interface WebFrameProps {
  /** Either a page address or an HTML text. HTML is shown apart from the app: it can't read the app's data. */
  source: { uri: string; headers?: Record<string, string> } | { html: string };
  title: string;
  loadingView?: ReactNode;
  onLoad?: () => void;
  /** Called when the page could not be loaded, where the system tells it. */
  onError?: () => void;
  /** Called with the address of each page that the frame opens, where the system tells it. */
  onAddress?: (address: string) => void;
  onSteps?: (steps: FrameSteps) => void;
  ref?: Ref<FrameCommands>;
  /** `from` is the address of the page that says it; empty where the system does not tell. */
  onMessage?: (text: string, from: string) => void;
}

export interface WebFramePort {
  WebFrame: ComponentType<WebFrameProps>;
}
