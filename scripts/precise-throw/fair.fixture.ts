// The throw game for tests, with its player and its window.

import { make, node, ProgressBar, Sprite } from '@quorvane/stage';
import type { TestStage } from '@quorvane/stage/testing';
import { ComponentKeys, type Entity, type Grid, type GridComponent, Input } from '@quorvane/tesselix/engine';
import {
  EntityViewComponent,
  GoalCollectionViewComponent,
  GoalCounterViewComponent,
  GridViewComponent,
  PrefabFactory,
} from '@quorvane/tesselix/view';
import { PreciseThrowEventGameConfig } from '#scripts/configs/event-games/precise-throw/PreciseThrowEventGameConfig';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { openPlayer } from '#scripts/merge-game/player.fixture';
import { EventGameStorageAdapter } from '#scripts/meta/modules/events/EventState';
import { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { createPreciseThrow } from './createPreciseThrow';
import { MilestoneViewComponent } from './display/MilestoneViewComponent';
import { ProgressBarViewComponent } from './display/ProgressBarViewComponent';
import type { PreciseThrow } from './PreciseThrow';
import { PreciseThrowPresenter } from './PreciseThrowPresenter';

const { throwResource, levelResource, completedTutorialsParam } = PreciseThrowEventGameConfig;

/** A player who knows the game, with this many darts, at a level counted from 0. */
export const playerWith = (darts = 50, level = 0): SavedData =>
  ({
    id: 'anna',
    resources: { [throwResource]: darts, [levelResource]: level },
    params: { [completedTutorialsParam]: ['start'] },
  }) as never;

/** Starts the game from a player's record. */
export async function openThrowGame(record: SavedData = playerWith()) {
  const player = await openPlayer(record);
  const { userStorage, services } = player;
  /** Ids of the actions that the game has run. */
  const actionsRun: string[] = [];
  const actionManager = { run: async (key: string) => void actionsRun.push(key) };
  Object.assign(services, {
    RewardManager: { get: ({ reward }: { reward: unknown }) => reward },
    ActionManager: actionManager,
  });
  const event = new PreciseThrowEventGame({
    eventName: 'preciseThrow',
    enabled: true,
    config: PreciseThrowEventGameConfig,
    userStorage,
    storageAdapter: new EventGameStorageAdapter({ userStorage }),
    actionManager,
  } as never);
  event.init();
  const engine = createPreciseThrow({
    eventGame: event,
    userStorage,
    actionManager,
    // The player has opened the game on an event's board.
    mergeGameKeyResolver: { resolve: ({ mergeGameKey = 'newYear' }) => mergeGameKey },
    languageHelper: { get: (key: string) => key },
    backdropManager: {},
    windowManager: {},
  } as never);
  const amountOf = (resource: number): number => userStorage.getResource(resource);
  return {
    ...player,
    event,
    actionsRun,
    amountOf,
    actionManager,
    darts: () => amountOf(throwResource),
    ...controlsOf(engine),
  };
}

/** Lets a test use a board as a player would. */
function controlsOf(engine: PreciseThrow) {
  const grid = (): Grid => engine.world.getComponent<GridComponent>(ComponentKeys.tiles)!.grid;
  return {
    engine,
    grid,
    at: (row: number, col: number, layer?: number): Entity | null =>
      grid().getCell(row, col).getEntity(layer),
    balloons: () => grid().filterCells((cell) => cell.isFill),
    /** Returns false if the board ignored the throw. */
    throwAt(row: number, col: number): boolean {
      const cell = grid().getCell(row, col);
      const data = { grid: grid(), cell, entity: cell.getEntity() ?? undefined };
      return engine.input(new Input({ type: Input.TYPE_RAW, data }));
    },
  };
}

const box = (name: string) => node({ name, width: 100, height: 100 });

/** Shows the window around the board, in plain boxes. */
export function showThrowGame(
  stage: TestStage,
  { engine, actionManager }: Pick<Awaited<ReturnType<typeof openThrowGame>>, 'engine' | 'actionManager'>,
) {
  const [cells, entities, milestones] = ['cells', 'entities', 'milestones'].map((name) => node({ name }));
  const grid = make(GridViewComponent, { cells, entities, scale: 1 });
  const bar = make(ProgressBar, { bar: make(Sprite) });
  const progress = make(ProgressBarViewComponent, { _milestonesNode: milestones, _progressBar: bar });
  const goalCounterPrefab = node({ components: [make(GoalCounterViewComponent, { icon: box('icon') })] });
  const goals = make(GoalCollectionViewComponent, { goalCounterPrefab, placeholders: [node()] });
  const ground = node({
    name: 'ground',
    width: 800,
    children: [node({ components: [grid], children: [cells!, entities!] })],
  });
  const window = node({
    name: 'window',
    children: [
      // As deep as in the real window, where the panel is the fourth node above the grid.
      node({ children: [node({ children: [ground] })] }),
      node({ components: [progress, bar], children: [milestones!] }),
      node({ components: [goals] }),
    ],
  });
  stage.canvas.addChild(window);
  const rewards = node({ name: 'rewards' });
  const tick = node({ name: 'tick' });
  const gift = make(MilestoneViewComponent, {
    _mileStoneSprite: make(Sprite),
    _rewardsNode: rewards,
    _completeTick: tick,
  });
  const factory = new PrefabFactory(
    {
      gift: node({ components: [gift], children: [rewards, tick] }),
      thing: node({ width: 100, components: [make(EntityViewComponent)], children: [box('picture')] }),
    },
    { defaultPrefab: 'thing' },
  );
  const createFactory = () => factory;
  const presenter = new PreciseThrowPresenter({ createFactory, actionManager } as never);
  void presenter.init({ engine, prefabNodes: [], parentNode: window, timeLeft: 1000 });
  return { window, presenter };
}
