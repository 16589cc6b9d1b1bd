import { EventEmitter } from '@quorvane/corebits';
import type { UAEvent, UAScenario, WatchedData } from './UAScenario';

export interface UAManagerOptions {
  analyticsService: {
    isAvailable(): boolean;
    logEvent(name: string, data: Record<string, unknown>): Promise<unknown>;
  };
  scenarios?: readonly UAScenario[];
  enabled?: boolean;
}

/** Makes events for advertisers (UA: user acquisition) out of sequences of the game's own events. */
export class UAManager extends EventEmitter {
  /** Emitted with a derived event. Nothing in the game listens. */
  static readonly EVENT_ON_UA_EVENT_LOGGED = 'onUAEventLogged';

  private readonly analyticsService: UAManagerOptions['analyticsService'];
  private readonly scenarios: readonly UAScenario[];
  private readonly enabled: boolean;
  private available = false;

  constructor({ analyticsService, scenarios = [], enabled = false }: UAManagerOptions) {
    super();
    this.analyticsService = analyticsService;
    this.scenarios = scenarios;
    this.enabled = enabled;
  }

  async init(): Promise<void> {
    this.available = this.analyticsService.isAvailable() && this.scenarios.length > 0;
    if (!this.isAvailable()) return;
    for (const scenario of this.scenarios) await scenario.init();
  }

  isAvailable(): boolean {
    return this.enabled && this.available;
  }

  /**
   * Shows an event of the game to the scenarios, and logs only what they derive from it. A derived event may
   * be part of another scenario's sequence, so it is processed the same way at once.
   */
  async logEvent(name: string, data: WatchedData = {}): Promise<void> {
    for (const scenario of this.scenarios) {
      for (const event of (await scenario.processEvent(name, data)) ?? []) {
        await this.analyticsService.logEvent(event.uaEventName, event.uaEventData);
        this.announce(event);
        await this.logEvent(event.uaEventName, event.uaEventData);
      }
    }
  }

  private announce(event: UAEvent): void {
    console.log('[UA logEvent]', event);
    // An async function, so that an error that a listener throws at once becomes a rejection, too.
    const notify = async () => this.emit(UAManager.EVENT_ON_UA_EVENT_LOGGED, event);
    notify().catch((error: unknown) => console.warn('A listener failed on', event, error));
  }
}
