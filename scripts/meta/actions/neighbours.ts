import type { EventGame, EventGameManager } from '../conditions/neighbours';

/** What the actions do to timed events, besides what conditions read of them. */

export interface EventGameConfig {
  readonly levelResourceType: number;
  readonly pointsResourceType: number;
  /** Beyond the last level the last one repeats. */
  readonly endlessLevelUp?: boolean;
  readonly showNewLevelWindowAction: string;
  readonly showEventWindowAction: string;
  readonly requiredEventLevelToComplete?: number;
  /** Of one level. */
  readonly levelSkipPrice?: number;
  readonly levelSkipResource: number;
  /** Milliseconds. */
  readonly durationAfterStarted?: number;
}

export interface ChangeableEvent<Config = EventGameConfig> extends EventGame {
  readonly config: Config;
  /** Milliseconds, or nothing when no end is known. */
  readonly timeLeftForEnd?: number | false | null;
  isPrestigeAccepted?: boolean;
  isExtensionRejected?: boolean;
  isRelatedRoomOpened?: boolean;
  setParam(name: string, value: unknown, save?: boolean): void;
  /** Hands the event's record over to the player's. */
  syncData(save?: boolean): void;
}

export interface ChangingEvents<Event = ChangeableEvent> extends Omit<EventGameManager, 'getEventByName'> {
  getEventByName(name: string): Event | null | undefined;
  getEventsRelatedToRoom(roomId: number): readonly ChangeableEvent[];
  /** Lets every event begin or end that is due. */
  check(): Promise<unknown>;
}

export interface Actions {
  run(key: string, options?: object): Promise<unknown>;
}
