export interface CookiesPort {
  /** Signs the person out of the web pages that the app has shown. */
  clearCookies(): void;
}
