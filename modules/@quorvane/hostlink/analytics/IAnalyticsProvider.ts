/** A destination for the game's analytics events. */
export interface IAnalyticsProvider {
  /** A provider that fails here receives no events. */
  init(...args: unknown[]): Promise<unknown>;
  setUserId(id: string): Promise<unknown>;
  logEvent(name: string, params?: unknown): Promise<unknown>;
}
