export interface FontsPort {
  /**
   * Makes the app's faces known. Each one is fetched when a text first uses it; until it is there, the text shows in
   * the system's face. Never rejects.
   */
  loadFonts(): Promise<void>;
}
