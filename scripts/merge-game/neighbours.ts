/** What the rules of the merge board ask of the rest of the game. */

import type { MergeOrderList } from './orders/MergeOrder';

/** Knows which board is played, and with which orders. */
export interface MergeBoards {
  getCurrentGameKey(): string;
  getCurrentGameTasksKey(): string;
  /** Put together anew on every call. */
  getCurrentGameConfig(): { tasks?: Readonly<Record<string, MergeOrderList>> };
  getCurrentGameParams(): { startInventorySlotsCount: number; minLevelForEnableBubbles: number };
}

export interface TimedEvent {
  readonly eventName: string;
  readonly enabled?: boolean;
  readonly isActive: boolean;
  readonly isAvailable?: boolean;
  readonly config?: { readonly relatedRoomConfigId?: number };
}

export interface TimedEvents {
  getActiveEvents(): readonly TimedEvent[];
  getEventByName(name: string): TimedEvent | null | undefined;
  /** Names of the active events of this board and of those that belong to no board. */
  getActiveEventsIdsByMergeGame(boardKey: string): readonly string[];
}

export interface OpenWindows {
  /** Of the window in front. */
  getCurrentWindowKey(): string | null | undefined;
  /** In front; without a key, any window counts. */
  isWindowOpened(key?: string): boolean;
  isWindowLoading(key: string): boolean;
}
