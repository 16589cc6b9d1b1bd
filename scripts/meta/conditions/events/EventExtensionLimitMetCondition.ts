import type { EventStorage } from '../../modules/events/EventRecord';
import { MetaCondition } from '../MetaCondition';

interface Options {
  eventName: string;
  extensionCountLimit: number;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** The player has extended the present run as often as he may. */
export class EventExtensionLimitMetCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, extensionCountLimit, eventStorageAdapter } = this.options;
    const { extensionCurrentCount = Number.NaN } = eventStorageAdapter.load(eventName);
    return extensionCurrentCount >= extensionCountLimit;
  }
}
