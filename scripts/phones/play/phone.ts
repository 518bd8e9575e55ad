/** What the played parts of one phone know of each other. */
export interface Phone {
  os: 'android' | 'ios';
  /** False while another app is in front of this one. */
  isInFront: boolean;
  /** Set where Android is short of memory. It is called when the camera opens, and the app never gets the photo. */
  closeForCamera?: () => void;
  /** Lets the app do something. An error that it throws here would end it on a real phone. */
  enter(task: () => void): void;
  later(task: () => void, milliseconds?: number): void;
  /** Tells the app's listeners what happened on the phone. */
  tell(event: string, ...values: unknown[]): void;
  /** Ends the walk: a member would be stuck, or see something broken. */
  report(fault: string): void;
  /** Shown with a fault, to find its reason. */
  note(line: string): void;
}

export const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

/** In Kuala Lumpur. */
export const POSITION = { latitude: 3.139, longitude: 101.6869 };
export const findPosition = () => ({ coords: { ...POSITION, accuracy: 10 }, timestamp: Date.now() });

export const grantPermission = async () => ({ granted: true, status: 'granted', canAskAgain: true });
