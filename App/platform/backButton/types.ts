export interface BackButtonPort {
  /** Android's back button, Escape in the browser. Answer true when the press was used. */
  onBackButton(listener: () => boolean): () => void;
}
