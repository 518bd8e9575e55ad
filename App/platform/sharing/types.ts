export interface SharedContent {
  message?: string;
  url?: string;
  title?: string;
}

export interface SharingPort {
  /** The share sheet, or a copy to the clipboard where there is none. */
  share(content: SharedContent): Promise<'shared' | 'copied' | 'dismissed'>;
  copyText(text: string): Promise<void>;
}
