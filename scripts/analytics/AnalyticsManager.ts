import { BaseAnalyticObserver } from './BaseAnalyticObserver';

export interface AnalyticsManagerProvider {
  init(): Promise<unknown>;
  isAvailable(): boolean;
  /** `data` is what the caller reports; `extraData` has further details, such as a payment's confirmation. */
  logEvent(name: string, data?: object, extraData?: object): Promise<unknown>;
}

export interface AnalyticsManagerOptions {
  providers: readonly AnalyticsManagerProvider[];
  observers?: readonly BaseAnalyticObserver[];
}

/** `color` is a terminal's colour code: 31 is red, 32 green, 36 cyan. */
const tagged = (color: number, mark: string): string => `\x1b[${color}m${mark} [AnalyticsManager]\x1b[0m`;
const INFO = tagged(32, '✔');
const FAULT = tagged(31, '✖');
const DETAIL = tagged(36, 'ℹ');

const nameOf = (object: object): string => `"${object.constructor.name}"`;
const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/** Passes every event of the game to the providers, one after the other. */
export class AnalyticsManager {
  private readonly providers: readonly AnalyticsManagerProvider[];
  private readonly observers: readonly BaseAnalyticObserver[];
  private initialized = false;

  constructor({ providers, observers = [] }: AnalyticsManagerOptions) {
    this.providers = providers;
    this.observers = observers;
  }

  /** Never fails: the game can be played without analytics. */
  async init(): Promise<void> {
    for (const provider of this.providers) await this.start('provider', provider);
    for (const observer of this.observers) {
      if (!(await this.start('observer', observer))) continue;
      observer.events.on(BaseAnalyticObserver.ON_EVENT_EMIT_REQUIRED, this.logEvent, this);
    }
    this.initialized = this.hasAvailable();
    if (this.initialized) console.log(`${INFO} Analytics is initialized`);
    else console.error(`${FAULT} No analytics provider is available`);
  }

  isInitialized(): boolean {
    return this.initialized;
  }

  isAvailable(): boolean {
    return this.initialized && this.hasAvailable();
  }

  /** Providers get the event in turn: `UAManager` may derive further events, which must come after it. */
  async logEvent(name: string, data?: object, extraData?: object): Promise<void> {
    if (!this.isAvailable()) {
      const reason = 'analytics is not initialized or not available';
      console.error(`${FAULT} Can't log event "${name}", ${reason}`);
      return;
    }
    console.debug(`${DETAIL} Logging event "${name}"`, { data, extraData: withoutPayment(extraData) });
    for (const provider of this.providers) {
      if (provider.isAvailable()) await provider.logEvent(name, data, extraData);
    }
  }

  private hasAvailable(): boolean {
    return this.providers.some((provider) => provider.isAvailable());
  }

  private async start(role: string, part: { init(): Promise<unknown> }): Promise<boolean> {
    try {
      await part.init();
      console.log(`${INFO} Analytics ${role} ${nameOf(part)} is initialized`);
      return true;
    } catch (error) {
      const failure = `Can't initialize analytics ${role} ${nameOf(part)}, error: ${messageOf(error)}`;
      console.error(`${FAULT} ${failure}`);
      return false;
    }
  }
}

/** Keeps the store's payment confirmation out of the phone's log. */
function withoutPayment(extraData: object = {}): object {
  const { paymentTransactionData: _, ...shown } = extraData as Record<string, unknown>;
  return shown;
}

declare module '#scripts/common/services' {
  interface Services {
    AnalyticsManager: AnalyticsManager;
  }
}
