/** What the player's record keeps of a scenario. At present only `params`, with the number of attempts. */
export interface UAScenarioRecord {
  params?: Record<string, unknown>;
  completed?: boolean;
  /** ISO 8601. */
  completedAt?: string;
}

/** An event that a scenario derives from others. */
export interface UAEvent {
  uaEventName: string;
  uaEventData: Record<string, unknown>;
}

/** What scenarios read of an event. */
export interface WatchedData {
  readonly type?: unknown;
  readonly windowType?: unknown;
  readonly offerId?: unknown;
  readonly [field: string]: unknown;
}

export interface UAScenarioOptions {
  scenarioId: number;
  storageAdapter: {
    load(id: number): UAScenarioRecord;
    sync(id: number, record: UAScenarioRecord, save?: boolean): void;
  };
}

/**
 * Watches for a sequence of events that tells advertisers something about a player (UA: user acquisition).
 * The base class ignores all events.
 */
export class UAScenario {
  readonly scenarioId: number;
  private readonly storageAdapter: UAScenarioOptions['storageAdapter'];
  private record: UAScenarioRecord = {};
  private session: Record<string, unknown> = {};

  constructor({ scenarioId, storageAdapter }: UAScenarioOptions) {
    this.scenarioId = scenarioId;
    this.storageAdapter = storageAdapter;
  }

  get data(): UAScenarioRecord {
    return this.record;
  }

  /** What has been seen of the sequence so far. Isn't saved. */
  get sessionData(): Record<string, unknown> {
    return this.session;
  }

  get isCompleted(): boolean | undefined {
    return this.record.completed;
  }
  set isCompleted(completed: boolean | undefined) {
    this.record.completed = completed;
  }

  get completedAt(): Date | undefined {
    return this.record.completedAt ? new Date(this.record.completedAt) : undefined;
  }
  set completedAt(date: Date | undefined) {
    this.record.completedAt = date?.toISOString();
  }

  async init(): Promise<void> {
    this.loadData();
  }

  loadData(): void {
    this.record = this.storageAdapter.load(this.scenarioId);
  }

  syncData(save = true): void {
    this.storageAdapter.sync(this.scenarioId, this.record, save);
  }

  getParam(key: string): unknown {
    return this.params()[key];
  }

  setParam(key: string, value: unknown, save = true): void {
    this.params()[key] = value;
    this.syncData(save);
  }

  resetParams(save = true): void {
    this.record.params = {};
    this.syncData(save);
  }

  resetData(save = true): void {
    this.record = {};
    this.syncData(save);
  }

  resetSessionData(): void {
    this.session = {};
  }

  async processEvent(_name: string, _data: WatchedData): Promise<UAEvent[] | undefined> {
    return undefined;
  }

  /**
   * Called when the sequence is complete: returns an event with the number of the attempt, and starts over.
   * The record is loaded again, because scenarios start before the player's record is there and would count
   * from 0 in every run.
   */
  protected fire(type: string, counter: string, data: object = {}): UAEvent[] {
    this.loadData();
    const attempt = Number(this.getParam(counter) ?? 0) + 1;
    this.setParam(counter, attempt);
    this.resetSessionData();
    return [{ uaEventName: 'game:ua', uaEventData: { type, ...data, attempt } }];
  }

  private params(): Record<string, unknown> {
    this.record.params ??= {};
    return this.record.params;
  }
}
