export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

interface Coords {
  latitude: number;
  longitude: number;
  accuracy: number | null;
  altitude: number | null;
  heading: number | null;
  speed: number | null;
}

export interface DevicePosition {
  coords: Coords;
}

export interface LocationPort {
  /** Never opens a dialog. */
  isLocationGranted(): Promise<boolean>;
  /** Opens the system's dialog where the person has not decided yet. */
  requestLocation(): Promise<PermissionAnswer>;
  areLocationServicesOn(): Promise<boolean>;
  currentPosition(accuracy: 'balanced' | 'high'): Promise<DevicePosition | null>;
  /** At most 5 s old; gives up after 15 s. */
  lastKnownPosition(): Promise<DevicePosition | null>;
  /** Android's GPS switch; silent elsewhere. */
  onLocationSwitch(listener: (enabled: boolean) => void): () => void;
  openLocationSettings(): Promise<void>;
}
