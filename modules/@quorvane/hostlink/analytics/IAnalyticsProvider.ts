/** A place that wants to know what happens in the game. */
export interface IAnalyticsProvider {
  /** After a failure the place is not told anything. */
  init(...args: unknown[]): Promise<unknown>;
  setUserId(id: string): Promise<unknown>;
  logEvent(name: string, params?: unknown): Promise<unknown>;
}
