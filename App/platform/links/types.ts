/** `params` are as somebody outside has written them: check them before you use them. */
export type LinkEvent = { error: string; params?: undefined } | { error?: undefined; params: object };

export interface LinksPort {
  /** Links that open the app, the one that started it included. */
  onLink(listener: (event: LinkEvent) => void): () => void;
}
