/** Requests that wait for the host's answer, or bookings that the host has accepted. */
export type HostTab = 'new' | 'accepted';

export type OverviewParams =
  | {
      /** The one that is open at first. */
      tab?: HostTab;
      /** What the link or push carried. */
      route?: object;
    }
  | undefined;

/** For each page about one of the host's cars. */
export interface OwnListingParams {
  uuid: string;
}
