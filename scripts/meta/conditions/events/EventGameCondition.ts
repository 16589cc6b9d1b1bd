import type { EventStorage } from '../../modules/events/EventRecord';
import { isEmpty } from '../isEmpty';
import { MetaCondition } from '../MetaCondition';

const FLAGS = {
  isActive: 'active',
  isCompleted: 'completed',
  isEnded: 'ended',
  isAwaitingExtension: 'awaitingExtension',
  isExtended: 'extended',
} as const;

export type LiveFlags = { readonly [Flag in keyof typeof FLAGS]?: boolean };

interface Options extends LiveFlags {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
  /** An event that has never run fails. */
  strict?: boolean;
  /** An empty text: none has been shown yet. */
  lastShownOffer?: string | number;
  boughtAnyOffers?: boolean;
}

/** What is not asked for never differs; what is not stored always does. */
const differs = (wanted: unknown, stored: unknown): boolean =>
  wanted != null && String(wanted) !== String(stored);

/** How an event's stored record stands. */
export class EventGameCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, eventStorageAdapter, strict, lastShownOffer, boughtAnyOffers } = this.options;
    const record = eventStorageAdapter.load(eventName);
    if (strict && isEmpty(record)) return false;
    const flags = Object.entries(FLAGS) as [keyof typeof FLAGS, (typeof FLAGS)[keyof typeof FLAGS]][];
    if (flags.some(([flag, field]) => differs(this.options[flag], record[field]))) return false;
    const params = record.params ?? {};
    if (lastShownOffer === '' && params['lastShownOffer'] == null) return true;
    return (
      !differs(lastShownOffer, params['lastShownOffer']) &&
      !differs(boughtAnyOffers, params['boughtAnyOffers'])
    );
  }
}
