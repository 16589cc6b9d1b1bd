import { EventEmitter } from '@quorvane/corebits';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { reportFault } from '#scripts/common/reportFault';
import type { MetaCondition } from '../../conditions/MetaCondition';
import type { EventDebts } from './EventDebts';
import type { EventGame } from './EventGame';
import { EventGameEvents } from './EventGameEvents';
import { EventTransitions, PreventedTransition, type Round, type Transition } from './EventTransitions';
import { correctRunDates } from './runDates';

/** A missing condition counts as not met. Only a missing `availableCondition` counts as met. */
const holds = (condition: MetaCondition | null): boolean => condition?.check() ?? false;

interface Options {
  events?: readonly EventGame[];
  debts?: Pick<EventDebts, 'has'>;
  /** Knows whether the player is on his way to a room, whose first check does the rest. */
  trips?: { readonly isUnderWay: boolean };
}

/** Starts, updates and ends the timed events. It has no timer: events change only when `check` is called. */
export class EventGameManager extends EventEmitter {
  static readonly EVENT_ON_START_GAME_EVENT = EventGameEvents.START;
  static readonly EVENT_ON_GAME_EVENT_END = EventGameEvents.END;
  static readonly EVENT_ON_UPDATE = EventGameEvents.UPDATE;
  static readonly EVENT_ON_EVENT_AWAIT_EXTENSION_START = EventGameEvents.AWAIT_EXTENSION_START;
  static readonly EVENT_ON_EVENT_AWAIT_EXTENSION_END = EventGameEvents.AWAIT_EXTENSION_END;
  static readonly EVENT_ON_PRESTIGE_START_GAME_EVENT = EventGameEvents.PRESTIGE_START;

  readonly gameEvents: readonly EventGame[];

  private isInited = false;
  private readonly debts: Options['debts'];
  private readonly trips: Options['trips'];
  private readonly transitions: EventTransitions;
  /**
   * Events in transition. Checks may overlap, as when a purchase asks for one while another waits for a
   * window, but no event changes twice at once.
   */
  private readonly changing = new Set<EventGame>();
  /** Events in transition that another check has skipped. Afterwards the room is asked to check again. */
  private readonly skippedEvents = new Set<EventGame>();
  /** Events whose `onUpdate` is running. Overlapping checks don't run it twice at once. */
  private readonly updating = new Set<EventGame>();

  constructor({ events = [], debts, trips }: Options = {}) {
    super();
    this.debts = debts;
    this.trips = trips;
    this.gameEvents = events;
    this.transitions = new EventTransitions({
      getMasterOf: (event) => this.getMasterOf(event),
      updateEvents: (eventName) => this.updateEvents(eventName),
      tell: (notice, event) => this.tell(notice, event),
    });
  }

  get inited(): boolean {
    return this.isInited;
  }

  /** An event that can't be set up must not keep the game from starting. */
  async init(): Promise<void> {
    const starting = this.gameEvents.map(async (event) => {
      event.init();
      await event.onInitialized();
    });
    for (const [index, result] of (await Promise.allSettled(starting)).entries()) {
      if (result.status === 'rejected')
        logError(this.gameEvents[index], 'was not initialised', result.reason);
    }
    this.isInited = true;
  }

  /** Once `mayGoOn` returns false, no further event changes. */
  async check(mayGoOn = (): boolean => true): Promise<void> {
    if (!this.isInited) throw new Error('Event manager not inited');
    const round: Round = { isStopped: false, mayGoOn };
    for (const event of this.gameEvents) {
      if (!this.changing.has(event) && correctRunDates(event, this.getMasterOf(event))) event.syncData();
    }
    await this.updateEvents();
    await this.makeTransitions(round, (event) => this.findPrestige(event));
    await this.endEvents(round);
    await this.makeTransitions(round, (event) => this.findStart(event));
    await this.updateEvents();
    if (round.isStopped) console.log('Event game propagation stopped');
  }

  update(): Promise<void> {
    return this.updateEvents();
  }

  getEventByName<Event extends EventGame = EventGame>(name: string): Event | null {
    return (this.gameEvents.find(({ eventName }) => eventName === name) as Event | undefined) ?? null;
  }

  getActiveEvents(): EventGame[] {
    return this.gameEvents.filter(({ isActive }) => isActive);
  }

  getAvailableEvents(): EventGame[] {
    return this.gameEvents.filter(({ isAvailable }) => isAvailable);
  }

  getExclusiveEvents(): EventGame[] {
    return this.gameEvents.filter(({ exclusive }) => exclusive);
  }

  /** True while an active event keeps further rooms from opening. */
  isBlockingEventActive(): boolean {
    return this.getActiveEvents().some(({ blocksNewRoomsWhileActive }) => blocksNewRoomsWhileActive);
  }

  /** Names of the active events of the board, and of those that belong to no board. */
  getActiveEventsIdsByMergeGame(boardKey: string): string[] {
    return this.getActiveEvents()
      .filter(({ mergeGameKey }) => !mergeGameKey || mergeGameKey === boardKey)
      .map(({ eventName }) => eventName);
  }

  getEventsRelatedToRoom(roomId: number): EventGame[] {
    return this.gameEvents.filter(({ config }) => config.relatedRoomConfigId === roomId);
  }

  getEventsByGroup(group: string | undefined): EventGame[] {
    return this.gameEvents.filter(({ eventGroup }) => eventGroup === group);
  }

  getEventsWithSameGroup({ eventGroup }: EventGame): EventGame[] {
    return this.getEventsByGroup(eventGroup);
  }

  getActiveEventWithSameType({ eventName, eventType }: EventGame): EventGame | null {
    const others = this.getActiveEvents().filter((event) => event.eventName !== eventName);
    return others.find((event) => event.eventType === eventType) ?? null;
  }

  /** Returns true until one of the group's events has ended a run. An event without a group counts alone. */
  eventGroupIsFirstStart(groupOrEvent: string | EventGame): boolean {
    const isGroup = typeof groupOrEvent === 'string';
    if (!isGroup && !groupOrEvent.eventGroup) return groupOrEvent.isFirstStart();
    const group = isGroup ? groupOrEvent : groupOrEvent.eventGroup;
    return this.getEventsByGroup(group).every((event) => event.isFirstStart());
  }

  /**
   * Makes one transition at a time, and then starts again from the first event, as the change may let another
   * one begin. An event whose transition fails is left out, so that it doesn't hold up the others. When a
   * hook prevents a transition, the remaining ones of that kind wait for the next check.
   */
  private async makeTransitions(round: Round, find: (event: EventGame) => Transition | null): Promise<void> {
    const failed = new Set<EventGame>();
    while (!round.isStopped && round.mayGoOn() && !this.trips?.isUnderWay) {
      const dueEvent = this.findDue(find, failed);
      if (!dueEvent) return;
      const [event, transition] = dueEvent;
      this.changing.add(event);
      try {
        await transition(round);
      } catch (error) {
        if (error instanceof PreventedTransition) {
          console.log(error.message);
          return;
        }
        logError(event, 'could not change', error);
        failed.add(event);
      } finally {
        this.changing.delete(event);
        if (this.skippedEvents.delete(event)) globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
      }
    }
  }

  private findDue(
    find: (event: EventGame) => Transition | null,
    failed: Set<EventGame>,
  ): [EventGame, Transition] | null {
    for (const event of this.gameEvents) {
      if (this.changing.has(event)) this.skippedEvents.add(event);
      if (failed.has(event) || this.isChanging(event)) continue;
      try {
        const transition = find(event);
        if (transition) return [event, transition];
      } catch (error) {
        logError(event, 'could not be checked', error);
        failed.add(event);
      }
    }
    return null;
  }

  /** A pass waits for its event, which may still be paying the pass's rewards. */
  private isChanging(event: EventGame): boolean {
    return [event, this.getMasterOf(event)].some((one) => one && this.changing.has(one));
  }

  private findStart(event: EventGame): Transition | null {
    const { enabled, isActive, availableCondition, startCondition } = event;
    if (!enabled || isActive || (availableCondition && !availableCondition.check())) return null;
    if (!holds(startCondition) || this.isOwing(event)) return null;
    return (round) => this.transitions.start(event, round);
  }

  /**
   * Whether the event's last run, or an event that went along with it, is unfinished or unpaid. A new run
   * would clear levels, prizes and tickets.
   */
  private isOwing(event: EventGame): boolean {
    const companions = this.gameEvents.filter(({ config }) => config.masterEvent === event.eventName);
    return (
      companions.some(({ isActive }) => isActive) ||
      [event, ...companions].some((one) => this.debts?.has(one))
    );
  }

  private findPrestige(event: EventGame): Transition | null {
    const isDue = event.enabled && event.isActive && event.canStartPrestige();
    return isDue ? (round) => this.transitions.startPrestige(event, round) : null;
  }

  private endEvents(round: Round): Promise<void> {
    // Conditions that always hold would let an event wait again and again.
    const waited = new Set<EventGame>();
    return this.makeTransitions(round, (event) => {
      if (!event.isActive) return null;
      const isOver = holds(event.endCondition);
      // Not `holds`: the record leaves this out for an event without a goal.
      const isCompleted = event.completeCondition?.check();
      const mayWait = holds(event.awaitExtensionStartCondition);
      const mayGoOn = holds(event.awaitExtensionEndCondition);
      if (mayWait && !event.isAwaitingExtension && !waited.has(event)) {
        waited.add(event);
        return (current) => this.transitions.startWaiting(event, current);
      }
      if (mayGoOn && event.isAwaitingExtension)
        return (current) => this.transitions.endWaiting(event, current);
      return isOver || isCompleted ? (current) => this.transitions.end(event, current, isCompleted) : null;
    });
  }

  /**
   * Updates the conditions of all events, and runs `onUpdate` for the active ones or only the named one. On the
   * way to a room it runs none, as the scene that the player leaves would take their windows with it.
   */
  private async updateEvents(eventName?: string): Promise<void> {
    const active = new Set(this.getActiveEvents());
    for (const event of this.gameEvents) {
      try {
        await event.updateConditions();
        // Another check may have ended the event while the one before it showed a window.
        const isRunning = active.has(event) && event.isActive && !this.trips?.isUnderWay;
        if (isRunning && (!eventName || event.eventName === eventName)) await this.updateEvent(event);
      } catch (error) {
        logError(event, 'could not be updated', error);
      }
    }
  }

  private async updateEvent(event: EventGame): Promise<void> {
    if (this.updating.has(event)) return;
    this.updating.add(event);
    try {
      await event.onUpdate();
    } finally {
      this.updating.delete(event);
    }
    this.tell(EventGameEvents.UPDATE, event);
  }

  private getMasterOf({ config }: EventGame): EventGame | null {
    return config.masterEvent ? this.getEventByName(config.masterEvent) : null;
  }

  /** Doesn't wait for the listeners, and isn't affected by their errors. */
  private tell(notice: string, event: EventGame): void {
    void (async () => this.emit(notice, event))().catch(reportError);
  }
}

function logError({ eventName }: EventGame, what: string, error: unknown): void {
  reportFault(`Event game ${eventName} ${what}:`, error);
}

declare module '#scripts/common/services' {
  interface Services {
    EventGameManager: EventGameManager;
  }
}
