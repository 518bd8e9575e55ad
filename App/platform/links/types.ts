import type { LinkData } from '../push/types';

export type LinkEvent = { error: string; params?: undefined } | { error?: undefined; params: LinkData };

export interface LinksPort {
  /** Links that open the app, the one that started it included. */
  onLink(listener: (event: LinkEvent) => void): () => void;
}
