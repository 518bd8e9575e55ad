export interface LocalePort {
  /** Language tags, most preferred first, e.g. "en-MY". */
  preferredLocales(): string[];
  bestLanguage<T extends string>(supported: readonly T[]): T | undefined;
  localeCountry(): string | null;
  timeZone(): string;
  /** Tells screen readers and the browser's own translator which language the page speaks. */
  setPageLanguage(tag: string): void;
}
