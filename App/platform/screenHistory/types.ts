/** The app's screens, as far as the browser's back and forward buttons are concerned. */
export interface Screens<State> {
  /** How many steps back there are from the screen in view. */
  depth(): number;
  goBack(): void;
  state(): State;
  /** Shows what `state` answered earlier. */
  restore(state: State): void;
  onChange(listener: () => void): () => void;
}

export interface ScreenHistoryPort {
  /** Lets the browser's back and forward buttons move through the screens. Phones have no such buttons. */
  followScreens<State>(screens: Screens<State>): () => void;
}
