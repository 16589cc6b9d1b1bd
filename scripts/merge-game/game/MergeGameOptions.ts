import type { AdService } from '@quorvane/hostlink';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import type { EntityPoolSystemHandler } from '../entities/HMEntityPoolSystem';
import type { BoardConfig } from './BoardConfig';
import type { MergeGameManager } from './MergeGameManager';

/** What other parts of the game add to every merge board. */
export interface BoardAdditions {
  /** Handles stored items that may never reach the board, such as packs of cards. */
  entityPoolHandler?: EntityPoolSystemHandler;
  /** Levels of the timed events, keyed by event name. */
  eventLevels?: Readonly<Record<string, EventLevelTable>>;
}

export interface MergeGameOptions extends BoardAdditions {
  config: BoardConfig;
  mergeGameManager: MergeGameManager;
  eventGameManager: EventGameManager;
  adService: Pick<AdService, 'hasAd'>;
}
