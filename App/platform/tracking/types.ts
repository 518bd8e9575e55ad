export interface TrackingPort {
  /**
   * Whether other companies may recognise the person in this app. Only iPhones ask, and only where nobody has answered yet.
   */
  askForTracking(): Promise<boolean>;
}
