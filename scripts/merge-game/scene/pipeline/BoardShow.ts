import type { BackdropManager } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { World } from '@quorvane/tesselix/engine';
import type { RewardCreator } from '@quorvane/tesselix/view';
import type { MergeGame } from '../../game/MergeGame';
import type { Analytics } from '../../presentation/neighbours';
import type { BoardViews } from '../BoardViews';
import type { TutorialScenarios } from '../createTutorialScenarios';
import type { Actions, SceneEventGames } from '../neighbours';

/** What the board's animations work with. */
export interface BoardShow {
  game: MergeGame;
  world: World;
  views: BoardViews;
  /** The scene's root. */
  node: Node;
  /** Names of the events on this board; changes in place. */
  activeEvents: readonly string[];
  tutorial: TutorialScenarios;
  actionManager: Actions;
  backdropManager: BackdropManager;
  eventGameManager: Pick<SceneEventGames, 'getEventByName'>;
  sdks: Analytics;
  /** A new flight of icons from the board to the player's counters. */
  createRewardFlight(): RewardCreator;
}
