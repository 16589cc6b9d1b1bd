import type { IAnalyticsProvider } from './IAnalyticsProvider';

/** Logs to the console what a real provider would be sent. */
export class MockAnalyticsProvider implements IAnalyticsProvider {
  private readonly tag: string;

  constructor(
    key = '',
    private readonly isSilent = false,
  ) {
    this.tag = key ? `[MockAnalyticsProvider:${key}]` : '[MockAnalyticsProvider]';
  }

  init = async (...args: unknown[]): Promise<void> => this.show('init', args);
  setUserId = async (...args: unknown[]): Promise<void> => this.show('setUserId', args);
  logEvent = async (...args: unknown[]): Promise<void> => this.show('logEvent', args);

  private show(operation: string, args: unknown[]): void {
    if (!this.isSilent) console.log(this.tag, operation, ...args.map((arg) => JSON.stringify(arg)));
  }
}
