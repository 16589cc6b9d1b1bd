import { bundles, definePrefab, memorySource, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { EntitySystem, LAYER_LOWER } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { throwLevels } from '#scripts/configs/event-games/precise-throw/levels';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { LevelAdapter } from './engine/LevelAdapter';
import { BALLOON, PreciseThrowEntitiesConfig, TURNED_SUFFIX } from './engine/PreciseThrowEntitiesConfig';
import { openThrowGame, playerWith, showThrowGame } from './fair.fixture';

const { energy, preciseThrowLevel } = resourcesEnum;

let stage: TestStage;
beforeEach(async () => {
  stage = createStage();
  const balloonPop = definePrefab(() => node());
  bundles.setSource(memorySource({ resources: { 'precise-throw/animations/balloonPop': balloonPop } }));
  await (await bundles.load('resources')).loadFolder('precise-throw');
});
afterEach(() => stage.destroy());

/**
 * A board that was already begun: a turtle under four balloons, and a rabbit that isn't a goal. It lacks the
 * second turtle, so the level never ends.
 */
const turtle = {
  tiles: {
    rows: 2,
    cols: 3,
    cells: [
      ...[0, 1, 2, 3, 4, 5].map((i) => ({
        row: Math.floor(i / 3),
        col: i % 3,
        entity: { type: BALLOON, components: { data: { holders: ['blue'] } } },
      })),
      { row: 0, col: 0, entity: { type: 'turtle' } },
      { row: 0, col: 2, entity: { type: 'rabbit' } },
    ],
  },
  goals: [{ options: { entityTypes: ['turtle', 'turtle_h'], total: 2 } }],
};

async function openTurtle(darts: number) {
  const game = await openThrowGame(playerWith(darts));
  game.event.saveState(turtle);
  game.engine.load();
  await Promise.all([game.engine.process(), stage.play(0.1)]);
  return game;
}

test('what a board is loaded with does not count as created in the game', async () => {
  const { engine } = await openThrowGame();
  engine.load();
  expect(engine.world.hasState(EntitySystem.STATE_CREATE_ENTITY)).toBe(false);
});

test('a throw takes one dart and the balloon; without a dart nothing happens', async () => {
  const game = await openTurtle(1);
  game.throwAt(1, 2);
  expect([game.darts(), game.balloons().length]).toEqual([0, 5]);
  await stage.play(1);
  game.throwAt(0, 2);
  expect([game.darts(), game.balloons().length]).toEqual([0, 5]);
  await stage.play(1);
  // A throw at the empty cell must not cause an error.
  game.throwAt(1, 2);
  expect(game.balloons()).toHaveLength(5);
});

test('a toy is found when the last balloon over it pops, and counts once', async () => {
  const game = await openTurtle(9);
  for (const [row, col] of [
    [0, 0],
    [0, 1],
    [1, 0],
  ] as const) {
    game.throwAt(row, col);
    await stage.play(1);
  }
  expect(game.at(1, 1, LAYER_LOWER)?.type).toBe('turtle');
  game.throwAt(1, 1);
  expect(game.at(0, 0, LAYER_LOWER)).toBeNull();
  const { goals, tiles } = game.event.getState() as unknown as typeof turtle;
  expect(goals).toEqual([{ options: { entityTypes: ['turtle', 'turtle_h'], total: 2, count: 1 } }]);
  expect(tiles.cells.map(({ entity }) => entity.type).sort()).toEqual([BALLOON, BALLOON, 'rabbit']);
});

const levels = new LevelAdapter(PreciseThrowEntitiesConfig, TURNED_SUFFIX, BALLOON);

test.each(throwLevels.map((level, index) => [index + 1, level] as const))(
  'level %i hides all its toys, and none of them overlap',
  (_number, { entities, size, presets }) => {
    for (let round = 0; round < 20; round++) {
      const { cells = [] } = levels.loadTiles(entities, size, presets);
      const toys = cells.filter(({ entity }) => entity!.type !== BALLOON);
      const covered = toys.flatMap(({ row, col, entity }) => {
        const toy = PreciseThrowEntitiesConfig[entity!.type]!.components!['size'] as typeof size;
        return Array.from({ length: toy.rows * toy.cols }, (_, i) => {
          const place = [row + Math.floor(i / toy.cols), col + (i % toy.cols)] as const;
          expect(place[0] < size.rows && place[1] < size.cols).toBe(true);
          return place.join();
        });
      });
      expect(new Set(covered).size).toBe(covered.length);
      const wanted = levels.loadGoals(entities, presets).reduce((sum, { options }) => sum + options.total, 0);
      expect([toys.length, cells.length - toys.length]).toEqual([wanted, size.rows * size.cols]);
    }
  },
);

test('a toy from the start counts for its kind, whatever the kind is called', () => {
  const hats = new LevelAdapter({}, '_h', BALLOON);
  const presets = ['red_hat', 'red_hat_h'].map((type, row) => ({ row, col: 0, entity: { type } }));
  expect(hats.loadGoals({ red_hat: 1 }, presets)[0]!.options.total).toBe(3);
});

test('a level without room for its toys throws an error', () => {
  expect(() => levels.loadTiles({ turtle: 2 }, { rows: 3, cols: 3 })).toThrow("don't fit");
});

/** The energy that the first level pays. */
const REWARD = 30;
/** The balloons of the second level. */
const NEXT_BALLOONS = 16;
const LAST_LEVEL = throwLevels.length - 1;

/** Pops everything until the level is done, and waits until the next board is there. */
async function playLevel(game: Awaited<ReturnType<typeof openThrowGame>>, level = 0): Promise<void> {
  for (let step = 0; step < 200 && game.amountOf(preciseThrowLevel) === level; step++) {
    const [cell] = game.balloons();
    if (cell) game.throwAt(cell.row, cell.col);
    await stage.play(0.5, 1 / 20);
  }
  await stage.play(4, 1 / 20);
}

async function open(record?: SavedData) {
  const game = await openThrowGame(record);
  const shown = showThrowGame(stage, game);
  await stage.play(0.5, 1 / 20);
  return { ...game, ...shown };
}

test('a level pays its reward exactly once, no matter when the game is killed', async () => {
  const first = await open();
  await playLevel(first);
  expect([first.amountOf(preciseThrowLevel), first.amountOf(energy)]).toEqual([1, REWARD]);
  // `progress` lists the levels that have paid their reward, counted from 0.
  expect([first.balloons().length, first.event.getState().progress]).toEqual([NEXT_BALLOONS, [0]]);
  first.window.destroy();
  // From the last throws of the level to the next board.
  const saves = first.saved.slice(-8);
  expect(saves.length).toBeGreaterThan(4);
  for (const record of saves) {
    const again = await open(record);
    await playLevel(again);
    expect([again.amountOf(preciseThrowLevel), again.amountOf(energy)]).toEqual([1, REWARD]);
    again.window.destroy();
  }
});

test('a toy is seen on its way to the list, even if it is found as soon as its board has come', async () => {
  const game = await open();
  while (game.amountOf(preciseThrowLevel) === 0) {
    const [cell] = game.balloons();
    if (cell) game.throwAt(cell.row, cell.col);
    await stage.play(0.5, 1 / 20);
  }
  while (game.balloons().length < NEXT_BALLOONS) await stage.play(1 / 20, 1 / 20);
  const { row, col } = game.balloons().find((cell) => cell.getEntity(LAYER_LOWER)?.type === 'rabbit')!;
  const rabbit = viewNodeOf(game.at(row, col, LAYER_LOWER)!)!;
  while (!game.throwAt(row, col)) await stage.play(1 / 20, 1 / 20);
  while (rabbit.parent !== stage.canvas) await stage.play(1 / 20, 1 / 20);
  expect(rabbit.opacity).toBe(255);
});

test('the items that a level pays come to the main board, wherever the game was opened', async () => {
  const game = await open(playerWith(50, 1));
  await playLevel(game, 1);
  const items = Object.values(game.userStorage.getMergeItems('main')).map(({ id }) => id);
  expect(items).toEqual([mergeItemsEnum['choice-item-box-1'], mergeItemsEnum['card-set-1']]);
});

test('a player who closes the window between two levels finds the next board untouched', async () => {
  const game = await open();
  for (let step = 0; step < 60 && game.amountOf(preciseThrowLevel) === 0; step++) {
    const [cell] = game.balloons();
    game.throwAt(cell!.row, cell!.col);
    if (game.amountOf(preciseThrowLevel) === 0) await stage.play(2, 1 / 20);
  }
  game.presenter.release();
  game.window.destroy();
  const darts = game.darts();
  await stage.play(5, 1 / 20);
  expect([game.amountOf(preciseThrowLevel), game.darts(), game.throwAt(0, 0)]).toEqual([1, darts, false]);
  const again = await open(game.saved.at(-1));
  expect([again.balloons().length, again.amountOf(energy)]).toEqual([NEXT_BALLOONS, REWARD]);
  expect(again.event.getState().progress).toEqual([0]);
});

test('after the last level the windows close, and its reward is still to be paid', async () => {
  const game = await open(playerWith(60, LAST_LEVEL));
  await playLevel(game, LAST_LEVEL);
  expect(game.amountOf(preciseThrowLevel)).toBe(throwLevels.length);
  expect(game.actionsRun).toEqual(expect.arrayContaining(['closeAllWindows', 'updateSceneManager']));
  expect(game.event.getState().progress).not.toContain(LAST_LEVEL);
  expect(game.event.getPossibleRewards().length).toBeGreaterThan(0);
});
