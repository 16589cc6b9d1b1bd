import type { ActionManager, BackdropManager } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { World } from '@quorvane/tesselix/engine';
import type { RewardCreator } from '@quorvane/tesselix/view';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { Sdks } from '#scripts/sdks/sdks';
import type { MergeGame } from '../../game/MergeGame';
import type { BoardViews } from '../BoardViews';
import type { TutorialScenarios } from '../createTutorialScenarios';

/** What the board's animations work with. */
export interface AnimationContext {
  game: MergeGame;
  world: World;
  views: BoardViews;
  /** The scene's root. */
  node: Node;
  /** Names of the events on this board; changes in place. */
  activeEvents: readonly string[];
  tutorial: TutorialScenarios;
  actionManager: Pick<ActionManager, 'run'>;
  backdropManager: BackdropManager;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  sdks: Pick<Sdks, 'analytics'>;
  /** Makes icons fly from the board to the player's counters. */
  rewardFlights: RewardCreator;
}
