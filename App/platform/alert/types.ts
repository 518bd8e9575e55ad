export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertPort {
  /**
   * The system's own dialog. It opens once the one before it is answered and the app is in front. If it
   * disappears without a press, its cancel button counts as pressed. Without buttons it shows "OK".
   */
  showAlert(
    title: string,
    message?: string,
    buttons?: AlertButton[],
    options?: { dismissible?: boolean },
  ): void;
  /** A sheet of choices; answers with the index chosen, the cancel index when closed. */
  chooseAction(
    choices: string[],
    options: { cancelIndex: number; destructiveIndex?: number },
  ): Promise<number>;
}
