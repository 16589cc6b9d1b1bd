import type { EventGame } from './EventGame';
import { EventGameEvents } from './EventGameEvents';
import type { HookAnswer, HookResult } from './HookResult';
import { setRunDates } from './runDates';

/** One round through the events. A hook may stop it, so that no more of them change. */
export interface Round {
  isStopped: boolean;
  mayGoOn(): boolean;
}

/** What a transition needs from the manager. */
export interface TransitionHost {
  getMasterOf(event: EventGame): EventGame | null;
  /** Updates all conditions, and the named event itself. */
  updateEvents(eventName: string): Promise<void>;
  tell(notice: string, event: EventGame): void;
}

export type Transition = (round: Round) => Promise<void>;

/** Thrown when a hook has put the transition off. Nothing has changed yet, and a later check tries again. */
export class PreventedTransition extends Error {}

type Prevention = Exclude<keyof HookResult, 'stopPropagation' | 'preventTaskExecute'>;

/** The transitions of an event from one state to the next. Each is saved before anybody is told of it. */
export class EventTransitions {
  constructor(private readonly host: TransitionHost) {}

  async start(event: EventGame, round: Round): Promise<void> {
    applyHookResult(await event.onBeforeStart(), round, 'preventEventStart', 'Event game start prevented');
    Object.assign(event, {
      isCompleted: false,
      isEnded: false,
      isExtended: false,
      isExtensionRejected: false,
      // Still true if the last run ended while it waited. The time of the new one would then seem to be over.
      isAwaitingExtension: false,
      extensionCurrentCount: 0,
      eventPrestigeCounter: 0,
      eventStartCount: (event.eventStartCount || 0) + 1,
      isPrestigeAccepted: false,
      isPrestigeStartAwardReceived: false,
      isActive: true,
      startedAt: new Date(),
    });
    // Otherwise `correctRunDates` could bring back the dates of the last run.
    delete event.data.uncorrected;
    setRunDates(event, this.host.getMasterOf(event));
    event.syncData();
    this.host.tell(EventGameEvents.SAVED, event);
    await this.host.updateEvents(event.eventName);
    await event.onStarted();
    this.host.tell(EventGameEvents.START, event);
    console.log(`Event game ${event.eventName} started`);
  }

  async startPrestige(event: EventGame, round: Round): Promise<void> {
    const answer = await event.onBeforePrestigeStarted();
    applyHookResult(answer, round, 'preventEventStart', 'Event game prestige start prevented');
    await this.host.updateEvents(event.eventName);
    // The hook still sees the old `eventPrestigeCounter`. If it fails, the next check tries again.
    await event.onPrestigeStarted();
    event.isPrestigeAccepted = false;
    event.isPrestigeStartAwardReceived = false;
    event.eventPrestigeCounter += 1;
    event.syncData();
    this.host.tell(EventGameEvents.PRESTIGE_START, event);
    console.log(`Event game ${event.eventName} prestige ${event.eventPrestigeCounter} started`);
  }

  /** Despite their names, the hooks of this and `endWaiting` run before the change, and may prevent it. */
  async startWaiting(event: EventGame, round: Round): Promise<void> {
    const answer = await event.onAwaitExtensionStarted();
    applyHookResult(answer, round, 'preventExtensionStart', 'Event game awaitng extension start prevented');
    event.isExtended = false;
    event.isAwaitingExtension = true;
    event.awaitExtensionStartedAt = new Date();
    event.syncData();
    this.host.tell(EventGameEvents.AWAIT_EXTENSION_START, event);
    console.log(`Event game ${event.eventName} awaiting extension start`);
  }

  async endWaiting(event: EventGame, round: Round): Promise<void> {
    const answer = await event.onAwaitExtensionEnded();
    applyHookResult(answer, round, 'preventExtensionEnd', 'Event game awaitng extension end prevented');
    event.isAwaitingExtension = false;
    event.syncData();
    this.host.tell(EventGameEvents.AWAIT_EXTENSION_END, event);
    console.log(`Event game ${event.eventName} awaiting extension end`);
  }

  async end(event: EventGame, round: Round, isCompleted: boolean | undefined): Promise<void> {
    applyHookResult(await event.onBeforeEnd(), round, 'preventEventEnd', 'Event game end prevented');
    event.isActive = false;
    event.isEnded = true;
    event.isCompleted = isCompleted;
    event.endedAt = new Date();
    delete event.data.uncorrected;
    event.syncData();
    this.host.tell(EventGameEvents.SAVED, event);
    await event.onEnded();
    this.host.tell(EventGameEvents.END, event);
    console.log(`Event game ${event.eventName} ended`);
  }
}

function applyHookResult(answer: HookAnswer, round: Round, prevention: Prevention, text: string): void {
  if (answer?.stopPropagation) round.isStopped = true;
  if (answer?.[prevention]) throw new PreventedTransition(text);
}
