import type { Node, Prefab } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import type { MergeGame } from '../game/MergeGame';
import type { BoardViews } from './BoardViews';
import { createRenderPipeline } from './createBoardRenderer';
import { createTutorialScenarios } from './createTutorialScenarios';
import { createGameActionPipeline } from './pipeline/createGameActionPipeline';

export interface ShowBoardOptions {
  game: MergeGame;
  /** Keyed by name. */
  prefabs: Readonly<Record<string, Prefab>>;
  views: BoardViews;
  /** The scene's root. */
  node: Node;
  /** Names of the events on this board; changes in place. */
  activeEvents: readonly string[];
}

/** Sets up the board's pictures, animations, sounds and tutorials. Has to be called before `game.load()`. */
export function showBoard({ game, prefabs, views, node, activeEvents }: ShowBoardOptions): void {
  const actionManager = service('ActionManager');
  const backdropManager = service('BackdropManager');
  const windowManager = service('WindowManager');
  const windowsHelper = service('WindowsHelper');
  const eventGameManager = service('EventGameManager');
  const languageHelper = service('languageHelper');
  const sdks = service('sdks');
  game.setRenderPipeline(createRenderPipeline(game, prefabs, views.grid, node));
  const tutorial = createTutorialScenarios({
    game,
    orderList: views.orderList,
    itemPanel: views.itemPanel,
    eventBar: views.eventBar,
    actionManager,
    backdropManager,
    windowManager,
    windowsHelper,
    translate: (key) => languageHelper.get(key, ''),
  });
  game.setGameActionPipeline(
    createGameActionPipeline({
      game,
      world: game.getWorld(),
      views,
      node,
      activeEvents,
      tutorial,
      actionManager,
      backdropManager,
      eventGameManager,
      sdks,
      rewardFlights: service('RewardSpillCollectAnimationCreator'),
    }),
  );
}
