export interface CookiesPort {
  /** Forgets who was signed in on the pages that the app has shown. */
  clearCookies(): void;
}
