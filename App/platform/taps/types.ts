export interface TapsPort {
  /**
   * To be called when something opens, closes or changes under the finger: the second tap of a hasty double tap then
   * reaches nothing, instead of what has come into that place.
   */
  endDoubleTap(): void;
}
