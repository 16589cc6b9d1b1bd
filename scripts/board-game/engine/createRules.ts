import {
  type EntitySystem,
  type LoaderEntry,
  type PipelineProcessSystem,
  type ResourceAdapter,
  type SystemKey,
  TutorialDataLoader,
  type World,
} from '@quorvane/tesselix/engine';
import type { BoardEventConfig } from '#scripts/configs/board-game/BoardEventConfig';
import { BoardGameCellEffectSystem } from './cell-effects/BoardGameCellEffectSystem';
import { CellEffectsDataLoader } from './cell-effects/effects';
import { MultiplierDataLoader } from './dice/BoardGameDiceMultiplierComponent';
import { BoardGameDiceMultiplierSystem } from './dice/BoardGameDiceMultiplierSystem';
import { BoardGameDiceRollSystem } from './dice/BoardGameDiceRollSystem';
import {
  ChangeBoardGameDiceMultiplierHandler,
  MoveBoardGameDiceMultiplierHandler,
  type MultiplierOptions,
  SyncBoardGameDiceMultiplierHandler,
} from './dice/multiplierHandlers';
import { EntityRepositoryComponent } from './graph/EntityRepositoryComponent';
import { EntityRepositoryDataLoader, SimpleOrientedGraphDataLoader } from './graph/loaders';
import { BoardGameMovePlayerSystem } from './movement/BoardGameMovePlayerSystem';
import { GraphMovementSystem } from './movement/GraphMovementSystem';
import {
  BoardGameSkipPlayerAnimationSystem,
  SkipPlayerAnimationDataLoader,
  ToggleBoardGameSkipPlayerAnimationHandler,
} from './movement/skipAnimation';
import { ResourceSkinsAdapter, SkinsSystem } from './skins/SkinsSystem';

interface RulesOptions {
  world: World;
  config: BoardEventConfig;
  resourceAdapter: ResourceAdapter;
  eventGame: MultiplierOptions['eventGame'];
}

/** Creates the rules of the dice board, in the order in which they run. */
export function createRules({
  world,
  config,
  ...sources
}: RulesOptions): [SystemKey, PipelineProcessSystem][] {
  const options = { ...config, ...sources };
  return [
    [
      SkinsSystem.KEY,
      new SkinsSystem(
        world,
        new ResourceSkinsAdapter(sources.resourceAdapter, { [config.premiumPlayerResource]: 'premium' }),
      ),
    ],
    [BoardGameDiceRollSystem.KEY, new BoardGameDiceRollSystem(world, options)],
    [BoardGameMovePlayerSystem.KEY, new BoardGameMovePlayerSystem(world)],
    [GraphMovementSystem.KEY, new GraphMovementSystem(world)],
    [
      BoardGameDiceMultiplierSystem.KEY,
      new BoardGameDiceMultiplierSystem(world, [
        new ChangeBoardGameDiceMultiplierHandler(options),
        new MoveBoardGameDiceMultiplierHandler({ ...options, ignoreCellTypes: ['move-back-cell'] }),
        new SyncBoardGameDiceMultiplierHandler(options),
      ]),
    ],
    [
      BoardGameSkipPlayerAnimationSystem.KEY,
      new BoardGameSkipPlayerAnimationSystem(world, [new ToggleBoardGameSkipPlayerAnimationHandler()]),
    ],
    [BoardGameCellEffectSystem.KEY, new BoardGameCellEffectSystem(world)],
  ];
}

/** The first loader makes the buildings and the player's piece; the second puts them on the ring of cells. */
export function createLoaders(world: World, entitySystem: EntitySystem): LoaderEntry[] {
  const repository = EntityRepositoryComponent.KEY;
  const onBoard = { world, entitySystem };
  return [
    { key: repository, loader: new EntityRepositoryDataLoader(onBoard) },
    { key: 'graph', loader: new SimpleOrientedGraphDataLoader({ ...onBoard, repository }) },
    { key: 'cellEffects', loader: new CellEffectsDataLoader({ world }) },
    { key: 'tutorial', loader: new TutorialDataLoader(world) },
    { key: 'multiplier', loader: new MultiplierDataLoader({ world }) },
    { key: 'skipPlayerAnimation', loader: new SkipPlayerAnimationDataLoader({ world }) },
  ];
}
