import { MetaCondition } from '../../conditions/MetaCondition';
import { EventGame, type EventGameOptions } from './EventGame';
import type { EventRecord, EventStorage } from './EventState';

/** A condition that holds, unless the test gives another answer. */
export class Answer extends MetaCondition {
  constructor(private readonly ask: () => boolean = () => true) {
    super();
  }

  override check(): boolean {
    return this.ask();
  }
}

/** A player's record that contains only events, and counts how often it was saved. */
export class Records implements EventStorage {
  saves = 0;

  constructor(readonly events: Record<string, EventRecord> = {}) {}

  load(name: string): EventRecord {
    return this.events[name] ?? {};
  }

  sync(name: string, record: EventRecord, save = true): void {
    this.events[name] = record;
    if (save) this.saves++;
  }
}

/** Creates an enabled event. Without further options it has no conditions, so it never starts or ends. */
export const createEvent = (
  eventName: string,
  options: Partial<EventGameOptions> = {},
  storageAdapter: EventStorage = new Records(),
): EventGame =>
  new EventGame({
    eventName,
    enabled: true,
    storageAdapter,
    actionManager: { run: async () => {} },
    ...options,
  });
