import type { AdService } from '@quorvane/hostlink';
import type { ConditionTable } from '@quorvane/tesselix/engine';
import type { EventGameManager } from '../../meta/modules/events/EventGameManager';
import type { EventLevelTable } from '../../meta/modules/events/EventLevel';
import type { EntityPoolSystemHandler } from '../entities/HMEntityPoolSystem';
import type { BoardConfig } from './BoardConfig';
import type { MergeGameManager } from './MergeGameManager';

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
  mergeGameManager: MergeGameManager;
  eventGameManager: EventGameManager;
  adService: Pick<AdService, 'hasAd'>;
}
