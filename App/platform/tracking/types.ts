export interface TrackingPort {
  /** Whether other companies may recognise the person in this app. Only iPhones ask, and only once. */
  askForTracking(): Promise<boolean>;
}
