// What the player's record says of an event.

import type { EventStorage } from '../modules/events/EventState';
import { type Bounds, isWithin } from './bounds';
import { ConditionWithOptions } from './MetaCondition';

export const isEmpty = (record: object): boolean => Object.keys(record).length === 0;

const FLAGS = {
  isActive: 'active',
  isCompleted: 'completed',
  isEnded: 'ended',
  isAwaitingExtension: 'awaitingExtension',
  isExtended: 'extended',
} as const;

/** For each flag that is given, the state that the event must have. */
export type LiveFlags = { readonly [Flag in keyof typeof FLAGS]?: boolean };

interface EventGameOptions extends LiveFlags {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
  /** If true, the condition doesn't hold for an event that has never run. */
  strict?: boolean;
  /** An empty string if none has been shown yet. */
  lastShownOffer?: string | number;
  boughtAnyOffers?: boolean;
}

/** Returns false if no value is wanted, and true if a wanted one isn't stored. */
const differs = (expected: unknown, stored: unknown): boolean =>
  expected != null && String(expected) !== String(stored);

/** An event's stored record has the given values. */
export class EventGameCondition extends ConditionWithOptions<EventGameOptions> {
  override check(): boolean {
    const { eventName, eventStorageAdapter, strict, lastShownOffer, boughtAnyOffers } = this.options;
    const record = eventStorageAdapter.load(eventName);
    if (strict && isEmpty(record)) return false;
    const flags = Object.entries(FLAGS) as [keyof typeof FLAGS, (typeof FLAGS)[keyof typeof FLAGS]][];
    if (flags.some(([flag, field]) => differs(this.options[flag], record[field]))) return false;
    const params = record.params ?? {};
    // Without an offer there was nothing to buy.
    if (lastShownOffer === '' && params['lastShownOffer'] == null) return true;
    return (
      !differs(lastShownOffer, params['lastShownOffer']) &&
      !differs(boughtAnyOffers, params['boughtAnyOffers'])
    );
  }
}

interface EventStartCountOptions extends Bounds {
  eventName: string;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** The number of times that an event has begun is within the bounds. */
export class EventStartCountCondition extends ConditionWithOptions<EventStartCountOptions> {
  override check(): boolean {
    const { eventName, eventStorageAdapter } = this.options;
    const { eventStartCount, ended } = eventStorageAdapter.load(eventName);
    // Old records have no `eventStartCount`.
    return isWithin(eventStartCount || (ended ? 1 : 0), this.options);
  }
}

interface EventExtensionLimitMetOptions {
  eventName: string;
  extensionCountLimit: number;
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** The player has extended the current run as often as he may. */
export class EventExtensionLimitMetCondition extends ConditionWithOptions<EventExtensionLimitMetOptions> {
  override check(): boolean {
    const { eventName, extensionCountLimit, eventStorageAdapter } = this.options;
    const { extensionCurrentCount } = eventStorageAdapter.load(eventName);
    return extensionCurrentCount !== undefined && extensionCurrentCount >= extensionCountLimit;
  }
}

interface EventSequenceActiveOptions {
  eventNames: readonly string[];
  eventStorageAdapter: Pick<EventStorage, 'load'>;
}

/** One of several consecutive events is active, or some of them have ended and others are still to come. */
export class EventSequenceActiveCondition extends ConditionWithOptions<EventSequenceActiveOptions> {
  override check(): boolean {
    const { eventNames, eventStorageAdapter } = this.options;
    const records = eventNames.map((name) => eventStorageAdapter.load(name));
    const endedCount = records.filter(({ ended }) => ended).length;
    return records.some(({ active }) => active) || (endedCount > 0 && endedCount < records.length);
  }
}
