/**
 * What features may ask of an engagement service. Attributes may be null or undefined, so callers
 * needn't filter them first.
 */
export type AttributeValue = string | number | boolean | null | undefined;

export interface EngagementPort {
  startEngagement(options: { appId: string; key: string; mode: 'development' | 'production' }): void;
  registerForEngagementPushes(): void;
  setEngagementUser(id: string): void;
  setEngagementAttributes(attributes: Record<string, AttributeValue>): void;
  trackEngagement(name: string, parameters?: object): void;
}
