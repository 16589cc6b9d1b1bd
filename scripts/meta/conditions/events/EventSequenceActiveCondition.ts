import type { EventStorage } from '../../modules/events/EventRecord';
import { MetaCondition } from '../MetaCondition';

interface Options {
  eventNames: readonly string[];
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** One of several events that follow each other runs, or is still to come after another. */
export class EventSequenceActiveCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventNames, eventStorageAdapter } = this.options;
    const records = eventNames.map((name) => eventStorageAdapter.load(name));
    const endedCount = records.filter(({ ended }) => ended).length;
    return records.some(({ active }) => active) || (endedCount > 0 && endedCount < records.length);
  }
}
