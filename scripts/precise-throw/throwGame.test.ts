import { bundles, definePrefab, memorySource, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { LAYER_LOWER } from '@quorvane/tesselix/engine';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { throwLevels } from '#scripts/configs/event-games/precise-throw/levels';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { LevelAdapter } from './engine/LevelAdapter';
import { BALLOON, PreciseThrowEntitiesConfig, TURNED_SUFFIX } from './engine/PreciseThrowEntitiesConfig';
import { showFair, visitFair, visitor } from './fair.fixture';

const { energy, preciseThrowLevel } = resourcesEnum;

let stage: TestStage;
beforeEach(async () => {
  stage = createStage();
  const balloonPop = definePrefab(() => node());
  bundles.setSource(memorySource({ resources: { 'precise-throw/animations/balloonPop': balloonPop } }));
  await (await bundles.load('resources')).loadFolder('precise-throw');
});
afterEach(() => stage.destroy());

/** A board that was already begun: a turtle under four balloons, and a rabbit that isn't a goal. */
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
  const fair = await visitFair(visitor(darts));
  fair.event.saveState(turtle);
  fair.engine.load();
  await Promise.all([fair.engine.process(), stage.play(0.1)]);
  return fair;
}

test('a throw takes one dart and the balloon; without a dart nothing happens', async () => {
  const fair = await openTurtle(1);
  fair.throwAt(1, 2);
  expect([fair.darts(), fair.balloons().length]).toEqual([0, 5]);
  await stage.play(1);
  fair.throwAt(0, 2);
  expect([fair.darts(), fair.balloons().length]).toEqual([0, 5]);
  await stage.play(1);
  fair.throwAt(1, 2);
  expect(fair.balloons()).toHaveLength(5);
});

test('a toy is found when the last balloon over it pops, and counts once', async () => {
  const fair = await openTurtle(9);
  for (const [row, col] of [
    [0, 0],
    [0, 1],
    [1, 0],
  ] as const) {
    fair.throwAt(row, col);
    await stage.play(1);
  }
  expect(fair.at(1, 1, LAYER_LOWER)?.type).toBe('turtle');
  fair.throwAt(1, 1);
  expect(fair.at(0, 0, LAYER_LOWER)).toBeNull();
  const { goals, tiles } = fair.event.getState() as unknown as typeof turtle;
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

test('a level without room for its toys throws an error', () => {
  expect(() => levels.loadTiles({ turtle: 2 }, { rows: 3, cols: 3 })).toThrow("don't fit");
});

/** Pops everything until the level is done, and waits until the next board is there. */
async function playLevel(fair: Awaited<ReturnType<typeof visitFair>>, level = 0): Promise<void> {
  for (let step = 0; step < 200 && fair.has(preciseThrowLevel) === level; step++) {
    const [cell] = fair.balloons();
    if (cell) fair.throwAt(cell.row, cell.col);
    await stage.play(0.5, 1 / 20);
  }
  await stage.play(4, 1 / 20);
}

async function open(record?: SavedData) {
  const fair = await visitFair(record);
  const shown = showFair(stage, fair);
  await stage.play(0.5, 1 / 20);
  return { ...fair, ...shown };
}

test('a level pays its reward exactly once, no matter when the game is killed', async () => {
  const first = await open();
  await playLevel(first);
  expect([first.has(preciseThrowLevel), first.has(energy)]).toEqual([1, 30]);
  expect([first.balloons().length, first.event.getState().progress]).toEqual([16, [0]]);
  first.window.destroy();
  const saves = first.saved.slice(-8);
  expect(saves.length).toBeGreaterThan(4);
  for (const record of saves) {
    const again = await open(record);
    await playLevel(again);
    expect([again.has(preciseThrowLevel), again.has(energy)]).toEqual([1, 30]);
    again.window.destroy();
  }
});

test('a player who closes the window between two levels finds the next board untouched', async () => {
  const fair = await open();
  for (let step = 0; step < 60 && fair.has(preciseThrowLevel) === 0; step++) {
    const [cell] = fair.balloons();
    fair.throwAt(cell!.row, cell!.col);
    if (fair.has(preciseThrowLevel) === 0) await stage.play(2, 1 / 20);
  }
  fair.presenter.release();
  fair.window.destroy();
  const darts = fair.darts();
  await stage.play(5, 1 / 20);
  expect([fair.has(preciseThrowLevel), fair.darts(), fair.throwAt(0, 0)]).toEqual([1, darts, false]);
  const again = await open(fair.saved.at(-1));
  expect([again.balloons().length, again.event.getState().progress, again.has(energy)]).toEqual([
    16,
    [0],
    30,
  ]);
});

test('after the last level the windows close, and its reward is still to be paid', async () => {
  const fair = await open(visitor(60, 9));
  await playLevel(fair, 9);
  expect(fair.has(preciseThrowLevel)).toBe(10);
  expect(fair.ran).toEqual(expect.arrayContaining(['closeAllWindows', 'updateSceneManager']));
  expect(fair.event.getState().progress).not.toContain(9);
  expect(fair.event.getPossibleRewards().length).toBeGreaterThan(0);
});
