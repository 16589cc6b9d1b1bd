import type { Getter } from '@quorvane/corebits';
import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MockMetaCondition } from '#scripts/meta/conditions/CompositeCondition';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';

/** Deletes the event's record, so that it may begin again. */
export class DeleteEventDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: { userStorage: UserStorage; eventName: string }) {
    super();
  }

  override async execute(): Promise<void> {
    const { userStorage, eventName } = this.options;
    delete userStorage.data.events?.[eventName];
    // Otherwise the event would store its old data again.
    service('EventGameManager').getEventByName(eventName)?.loadData();
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  }
}

type Slot = 'availableCondition' | 'startCondition' | 'endCondition';

/**
 * Makes the event's conditions true until it has begun or ended, then calls `onChange`. Listeners wouldn't do: players
 * may have to leave the board first, which removes them all.
 */
function allowChange(event: EventGame, slots: readonly Slot[], onChange?: () => void): void {
  // The number of starts counts, too: some events begin again before anybody has looked.
  const phase = (): string => `${event.isActive === true} ${event.data.eventStartCount ?? 0}`;
  const initialPhase = phase();
  const always = new MockMetaCondition(true);
  for (const slot of slots) {
    // Hides the getter of the event's class. The manager reads it right after a change.
    Object.defineProperty(event, slot, {
      configurable: true,
      get() {
        if (phase() === initialPhase) return always;
        for (const one of slots) Reflect.deleteProperty(event, one);
        onChange?.();
        return event[slot];
      },
    });
  }
}

interface NamedEvent {
  eventGameManager: EventGameManager;
  eventName: string;
}

const WEEK = 7 * 24 * 3_600_000;

/** Begins an event on any day. If its end date has passed, it runs for a week. */
export class StartEventDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: NamedEvent) {
    super();
  }

  override async execute(): Promise<void> {
    const { eventGameManager, eventName } = this.options;
    const event = eventGameManager.getEventByName(eventName);
    if (!event || event.isActive)
      throw new Error(`Cannot start ${eventName}: it is unknown or already active`);
    allowChange(event, ['availableCondition', 'startCondition'], () => {
      // Some events last a number of days instead.
      if (event.data.endDate === undefined || event.endDate.getTime() > Date.now()) return;
      event.endDate = new Date(Date.now() + WEEK);
      event.syncData();
    });
    void runAction(ACTIONS.UPDATE_SCENE_MANAGER);
  }
}

/** Ends a running event as if its time were up. */
export class EndEventDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: NamedEvent) {
    super();
  }

  override async execute(): Promise<void> {
    const { eventGameManager, eventName } = this.options;
    const event = eventGameManager.getEventByName(eventName);
    if (!event?.isActive) {
      console.warn(`${eventName} is not active`);
      return;
    }
    allowChange(event, ['endCondition']);
    eventGameManager.check().catch(reportError);
  }
}

/**
 * Resets events as if their latest run had not begun. Their records keep the number of starts, among others.
 * With `userStorage`, also resets the player's levels and points.
 */
export class ResetEventDevConsoleCommand extends DevConsoleCommand {
  constructor(
    private readonly options: { eventGameGetter: Getter<readonly EventGame[]>; userStorage?: UserStorage },
  ) {
    super();
  }

  override async execute(): Promise<void> {
    const events = this.options.eventGameGetter.get();
    for (const event of events) this.reset(event);
    if (events.length === 0) return;
    await service('DevConsoleState').component?.hide();
    await runAction(ACTIONS.UPDATE_SCENE_MANAGER);
  }

  private reset(event: EventGame): void {
    const { levelResourceType, pointsResourceType } = event.config;
    const { userStorage } = this.options;
    if (levelResourceType !== undefined) userStorage?.setResource(levelResourceType, 1, false);
    if (pointsResourceType !== undefined) userStorage?.setResource(pointsResourceType, 0, false);
    const { startedAt, endedAt, startDate, endDate, ...kept } = event.data;
    event.data = { ...kept, active: false, completed: false, ended: false };
    event.resetParams();
  }
}

/** Resets all events, as if none had ever begun. */
export class ResetAllEventsDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: { userStorage: UserStorage }) {
    super();
  }

  override async execute(): Promise<void> {
    const { userStorage } = this.options;
    userStorage.data.events = {};
    for (const event of service('EventGameManager').gameEvents) event.loadData();
    await userStorage.saved();
  }
}
