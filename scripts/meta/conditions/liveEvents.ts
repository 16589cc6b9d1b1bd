// Conditions on the current state of the events.

import { type DI, Inject } from '@quorvane/corebits';
import type { EventGame } from '../modules/events/EventGame';
import type { EventGameManager } from '../modules/events/EventGameManager';
import type { LiveFlags } from './eventRecords';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

/** Returns null for unknown events, and for all while they are being created along with their conditions. */
export function findLiveEvent(di: Pick<DI, 'getSingleton'>, name: string): EventGame | null {
  const manager = di.getSingleton('EventGameManager') as EventGameManager | undefined;
  return manager?.getEventByName(name) ?? null;
}

/** The event runs if `isActive` is true, and doesn't if it is false or omitted. Unknown events never run. */
export class EventActiveCondition extends MetaCondition {
  constructor(
    private readonly di: Pick<DI, 'getSingleton'>,
    private readonly eventName: string,
    private readonly isActive = false,
  ) {
    super();
  }

  override check(): boolean {
    return (findLiveEvent(this.di, this.eventName)?.isActive ?? false) === this.isActive;
  }
}

interface EventGameIsNotActiveOptions {
  /** If both are given, only this one counts. */
  eventType?: string;
  eventGroup?: string;
  /** Names of events to ignore. */
  exclude?: readonly string[];
}

/** No event of the type or group runs. */
export class EventGameIsNotActiveCondition extends ConditionWithOptions<EventGameIsNotActiveOptions> {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;

  override check(): boolean {
    const { eventType, eventGroup, exclude = [] } = this.options;
    if (!eventType && !eventGroup) throw new Error('Invalid params');
    return !this.eventGameManager.gameEvents.some(
      (event) =>
        event.enabled &&
        event.isActive &&
        !exclude.includes(event.eventName) &&
        (eventType ? event.eventType === eventType : event.eventGroup === eventGroup),
    );
  }
}

interface OtherExclusiveOptions extends LiveFlags {
  eventName?: string;
  di: Pick<DI, 'create'>;
  /** If true, the condition doesn't hold without `eventName`. */
  strict?: boolean;
}

const FLAGS = ['isActive', 'isCompleted', 'isEnded', 'isAwaitingExtension', 'isExtended'] as const;

/** All other exclusive events have the given flags. A flag that isn't stored fits. */
export class OtherExclusiveEventGameCondition extends ConditionWithOptions<OtherExclusiveOptions> {
  override check(): boolean {
    const { eventName, di, strict } = this.options;
    if (strict && !eventName) return false;
    const others = di
      .create<EventGameManager>('EventGameManager')
      .getExclusiveEvents()
      .filter((event) => event.eventName !== eventName);
    return FLAGS.every((flag) => {
      const wanted = this.options[flag];
      return wanted == null || others.every((event) => (event[flag] ?? wanted) === wanted);
    });
  }
}

interface EventGameGroupOptions {
  group: string;
  isFirstStart: boolean;
}

/** Whether none of the group's events has ever ended for the player (`isFirstStart`), or one has. */
export class EventGameGroupCondition extends ConditionWithOptions<EventGameGroupOptions> {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;

  override check(): boolean {
    const { group, isFirstStart } = this.options;
    return this.eventGameManager.eventGroupIsFirstStart(group) === isFirstStart;
  }
}

interface EventGameStartDependentOptions {
  eventName: string;
  /** A condition that is missing holds. */
  firstStartCondition?: MetaCondition | null;
  regularStartCondition?: MetaCondition | null;
}

/** Checks one condition until a run of the event or its group has ended, and another from then on. */
export class EventGameStartDependentCondition extends ConditionWithOptions<EventGameStartDependentOptions> {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;

  override check(): boolean {
    const { eventName, firstStartCondition, regularStartCondition } = this.options;
    const event = this.eventGameManager.getEventByName(eventName);
    if (!event) return false;
    const isFirst = this.eventGameManager.eventGroupIsFirstStart(event);
    return (isFirst ? firstStartCondition : regularStartCondition)?.check() ?? true;
  }
}

/** The event can restart with better rewards. */
export class EventGamePrestigeAvailableCondition extends ConditionWithOptions<{ eventName: string }> {
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;
  override check(): boolean {
    return this.eventGameManager.getEventByName(this.options.eventName)?.isPrestigeAvailable() ?? false;
  }
}

/** The player did not want the event to go on. */
export class EventExtensionRejectedCondition extends MetaCondition {
  constructor(
    private readonly di: Pick<DI, 'getSingleton'>,
    private readonly eventName: string,
  ) {
    super();
  }

  override check(): boolean {
    return findLiveEvent(this.di, this.eventName)?.isExtensionRejected ?? false;
  }
}

/** A param of the event passes a test, or equals the expected value. */
export class EventGameParamCondition extends MetaCondition {
  constructor(
    private readonly di: Pick<DI, 'getSingleton'>,
    private readonly eventName: string,
    private readonly param: string,
    private readonly expected: unknown,
  ) {
    super();
  }

  override check(): boolean {
    const event = findLiveEvent(this.di, this.eventName);
    if (!event) throw new Error(`Not found event: ${this.eventName}`);
    const value = event.getParam(this.param);
    return typeof this.expected === 'function' ? this.expected(value) : value === this.expected;
  }
}
