import type { ConditionTable } from '@quorvane/tesselix/engine';
import type { Ads } from '../emitting/BubbleAdEntityCreateHandler';
import type { EntityPoolSystemHandler } from '../entities/HMEntityPoolSystem';
import type { EventLevelTable } from '../event-resources/eventLevels';
import type { MergeBoards } from '../neighbours';
import type { BoardConfig } from './BoardConfig';
import type { BoardEventGames } from './neighbours';

/** What other parts of the game add to every merge board. */
export interface BoardAdditions {
  /** What becomes of stored items that are no items for the board, such as packs of cards. */
  entityPoolHandler?: EntityPoolSystemHandler;
  /** More words for the board's tutorials. */
  stepConditions?: ConditionTable;
  /** By event name: what it takes to leave each level. */
  eventLevels?: Readonly<Record<string, EventLevelTable>>;
}

export interface MergeGameOptions extends BoardAdditions {
  config: BoardConfig;
  mergeGameManager: MergeBoards;
  eventGameManager: BoardEventGames;
  adService: Ads;
}
