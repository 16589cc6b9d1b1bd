/** A destination for the game's analytics events. */
export interface IAnalyticsProvider {
  /** `CompositeAnalyticsProvider` sends no events to a provider that fails here. */
  init(...args: unknown[]): Promise<unknown>;
  setUserId(id: string): Promise<unknown>;
  logEvent(name: string, params?: unknown): Promise<unknown>;
}
