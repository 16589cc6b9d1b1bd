import type { EventEmitter } from '@quorvane/corebits';
import type { BoardEventGame, BoardEventGames } from '../game/neighbours';

/** What the merge scene asks of the rest of the game. */

export interface SceneEventGame extends BoardEventGame {
  readonly config?: BoardEventGame['config'] & {
    /** Names the window that offers the event's pack. */
    readonly showEventOfferWindowAction?: string;
    /** With this item the event's order is complete. */
    readonly mergeItemIdToComplete?: string;
  };
}

export interface SceneEventGames extends BoardEventGames, EventEmitter {
  getActiveEvents(): readonly SceneEventGame[];
  getEventByName(name: string): SceneEventGame | null | undefined;
  /** Lets every event begin or end that is due. */
  check(): Promise<unknown>;
}

export const EventGameEvents = {
  START: 'onStartGameEvent',
  END: 'onEndGameEvent',
  AWAIT_EXTENSION_START: 'onStartAwaitExtensionEvent',
  AWAIT_EXTENSION_END: 'onEndAwaitExtensionEvent',
} as const;

export interface TaskGames extends EventEmitter {
  /** Executes the task games that are due. */
  check(): Promise<unknown>;
}

export const TASK_GAME_EXECUTED = 'onGameTaskExecuted';

export interface Purchases {
  /** The purchases of earlier runs are still being looked up. */
  readonly purchasesSyncInProcess: boolean;
  consumeSyncedPurchases(): Promise<unknown>;
}

export interface Actions {
  run(key: string, options?: object): Promise<unknown>;
}
