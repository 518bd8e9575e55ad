export type PlatformKind = 'android' | 'ios';

interface DeviceFacts {
  version: string;
  buildNumber: string;
  bundleId: string;
  applicationName: string;
  brand: string;
  model: string;
  /** Hardware model identifier. */
  deviceId: string;
  uniqueId: string;
  deviceType: string;
  systemName: string;
  systemVersion: string;
}

export interface DevicePort {
  /** The browser answers "android" unless steered to "ios". */
  platformKind: PlatformKind;
  deviceFacts: DeviceFacts;
  /** ISO country of the SIM's carrier, upper case. May reject. */
  carrierCountry(): Promise<string | null>;
}
