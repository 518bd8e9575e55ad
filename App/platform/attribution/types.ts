/**
 * Types the attribution calls and the options they start with. The device id comes as a promise
 * that may reject, and both listener methods return a function for unsubscribing.
 */
interface AttributionStart {
  devKey: string;
  isDebug: boolean;
  appId: string;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  timeToWaitForATTUserAuthorization: number;
}

export interface AttributionPort {
  attributionDeviceId(): Promise<string>;
  startAttribution(options: AttributionStart): void;
  logAttributionEvent(name: string, values?: object): void;
  setAttributionUser(id: string): void;
  onInstallConversion(listener: (data: Record<string, unknown>) => void): () => void;
  onAttributionLink(listener: (data: Record<string, unknown>) => void): () => void;
}
