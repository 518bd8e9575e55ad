/**
 * Types the calls to both analytics services. They return nothing, so callers can't wait for them
 * or notice a failure.
 */
export interface AnalyticsPort {
  firebase: {
    logEvent(name: string, parameters?: object): void;
    logScreenView(screen: string): void;
    setUserId(id: string): void;
    setUserProperties(properties: Record<string, string>): void;
    reset(): void;
  };
  facebook: {
    logEvent(name: string, parameters?: object): void;
    setUserId(id: string): void;
    setUserData(data: Record<string, string>): void;
  };
}
