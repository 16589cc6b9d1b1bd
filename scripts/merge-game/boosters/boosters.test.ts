import {
  DestroySystem,
  MergeSystem,
  NeighborEmptyCellEmitTargetStrategy,
  NeighborRetriever,
  SimpleMergeStrategy,
  TimerComponent,
} from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { beforeAll, expect, test } from 'vitest';
import type { MergeItemDefinitions } from '#scripts/legacy/components/services/MergeItemDefinition';
import { AnimatedMergeFuelDragHandler, MergeBoosterBlackoutAnimationDataComponent } from '../drag/dimming';
import { HMDragSystem } from '../drag/HMDragSystem';
import { openPlayer } from '../player.fixture';
import { AccelerateEffect, AccelerateSystem } from './AccelerateSystem';
import { MergeBoosterComponent } from './MergeBoosterComponent';
import { AnimatedMergeBoosterDragHandler, MergeBoosterDragHandler } from './MergeBoosterDragHandler';
import { MergeBoosterSystem } from './MergeBoosterSystem';
import { DuplicateEffect, SeparateEffect, SeparateSystem } from './SeparateSystem';

const MINUTE = 60_000;

const item = (entityLine: string, entityType: string, level: number) => ({ entityLine, entityType, level });
const definitions: MergeItemDefinitions = {
  ...Object.fromEntries([1, 2, 3, 4, 5].map((level) => [`money-${level}`, item('money', 'base', level)])),
  'chest-1': item('chest', 'chest', 1),
  'chest-2': { ...item('chest', 'chest', 2), ignoreBooster: true },
};

beforeAll(async () => {
  await openPlayer({}, definitions);
});

const booster = (type: string, more = {}) => {
  const targetTypesData =
    type === 'accelerator' ? [] : [{ targetType: 'base', minTargetLevel: '2', maxTargetLevel: '4' }];
  return { components: { drag: {}, moveOnDrop: {}, mergeBooster: { type, targetTypesData, ...more } } };
};
const waiting = (lock: string, duration = 10 * MINUTE) => ({
  components: { lock: { type: lock }, timer: { duration } },
});

const play = (text: string, entities = {}) => {
  const known = Object.fromEntries(Object.keys(definitions).map((type) => [type, {}]));
  const board = boardFrom(text, {
    entities: {
      ...known,
      scissors: booster('separator'),
      mirror: booster('duplicator'),
      clock: booster('accelerator', { accelerateTime: MINUTE }),
      forever: booster('accelerator', { accelerateTime: Number.POSITIVE_INFINITY }),
      glue: booster('glue'),
      ...entities,
    },
    components: {
      mergeBooster: MergeBoosterComponent,
      mergeBoosterBlackoutAnimationData: MergeBoosterBlackoutAnimationDataComponent,
    },
    world: { mergeBoosterBlackoutAnimationData: {} },
    rules: ({ world, entitySystem }) => {
      const boosters = new MergeBoosterSystem(world, [
        { name: 'separator', class: SeparateEffect },
        { name: 'duplicator', class: DuplicateEffect },
        { name: 'accelerator', class: AccelerateEffect },
      ]);
      const merge = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      const emitTargetStrategy = new NeighborEmptyCellEmitTargetStrategy(NeighborRetriever.DIRECTION_8);
      return [
        new HMDragSystem(world, [
          new AnimatedMergeBoosterDragHandler(world, boosters, merge),
          new MergeBoosterDragHandler(world, boosters),
          new AnimatedMergeFuelDragHandler(world, merge),
        ]),
        boosters,
        new SeparateSystem(world, entitySystem, { emitTargetStrategy }),
        new AccelerateSystem(world),
      ];
    },
  });
  const timeLeft = (col: number) => board.at(0, col).getComponent(TimerComponent.KEY)?.timeLeft;
  return { board, timeLeft };
};

test.each<[string, string, string]>([
  ['scissors make two of the level below', 'scissors . money-4 .', '. money-3 money-3 .'],
  ['a mirror makes two of the same', 'mirror . money-2 .', '. money-2 money-2 .'],
  [
    'the second one goes to the cell above first, even if the booster came from there',
    'scissors . / money-2 .',
    'money-1 . / money-1 .',
  ],
  ['on a full board the second one goes where the booster was', 'mirror box money-2', 'money-2 box money-2'],
  [
    'an item of too high a level is refused, so the two change places',
    'scissors money-5',
    'money-5 scissors',
  ],
  ['another booster is refused, so the two change places', 'scissors mirror', 'mirror scissors'],
])('%s', (_name, before, after) => {
  const moveOnDrop = { components: { moveOnDrop: {} } };
  const { board } = play(before, { 'money-5': moveOnDrop });
  const target = board.grid.cells.flat().findLast((cell) => cell.isFill)!;
  board.drop([0, 0], [target.row, target.col]);
  expect(board.text).toBe(after);
});

test('a used booster and its target are destroyed', () => {
  const { board } = play('mirror money-2');
  const both = [board.at(0, 0), board.at(0, 1)];
  board.drop([0, 0], [0, 1]);
  expect(board.state(DestroySystem.STATE_DESTROY)?.map(({ entity }) => entity)).toEqual(both);
  expect(board.state(MergeBoosterSystem.STATE_BOOSTER)?.entityB).toBe(both[1]);
});

test.each<[string, string, object, number | undefined]>([
  ['clock', 'chest-1', waiting('delayTimer'), 9 * MINUTE],
  ['forever', 'chest-1', waiting('delayTimer'), 0],
  ['clock', 'chest-1', waiting('timer', MINUTE / 2), 0],
])('the booster "%s" shortens the wait for "%s"', (clock, chest, state, left) => {
  const { board, timeLeft } = play(`${clock} ${chest}`, { [chest]: state });
  board.drop([0, 0], [0, 1]);
  expect([board.text, timeLeft(1)]).toEqual([`. ${chest}`, left]);
  // The wait is just as short after saving and loading the board.
  const saved = JSON.parse(JSON.stringify(board.at(0, 1).getComponent(TimerComponent.KEY)!.serialize()));
  expect(new TimerComponent(saved, board.clock).timeLeft).toBe(left);
});

test.each<[string, string, object]>([
  ['in a web', 'chest-1', waiting('web')],
  ['that waits for nothing', 'chest-1', {}],
  ['that is ready', 'chest-1', waiting('delayTimer', 0)],
  ['that no booster may touch', 'chest-2', waiting('delayTimer')],
  ['of a line that doesn’t wait', 'money-2', waiting('delayTimer')],
])('a clock is not used up on an item %s', (_name, target, state) => {
  const { board } = play(`clock ${target}`, { [target]: state });
  board.drop([0, 0], [0, 1]);
  expect([board.text, board.state(AccelerateSystem.STATE)]).toEqual([`clock ${target}`, null]);
});

test('a booster is not lost if its effect is unknown or the new items can’t be created', () => {
  const unknown = play('glue money-2');
  expect(() => unknown.board.drop([0, 0], [0, 1])).toThrow('Not found class by type: glue');
  expect(unknown.board.text).toBe('glue money-2');

  const { board } = play('scissors money-2');
  const create = board.entitySystem.createEntity;
  board.entitySystem.createEntity = () => {
    throw new Error('No such item');
  };
  expect(() => board.drop([0, 0], [0, 1])).toThrow('No such item');
  board.entitySystem.createEntity = create;
  expect(board.text).toBe('scissors money-2');
});

test('while an item is dragged, the items that it can’t act on are dimmed', () => {
  const components = { drag: {}, moveOnDrop: {} };
  const { board } = play('scissors scissors money-2 money-1 oil coal oven .', {
    scissors: { components: { ...booster('separator').components, merge: { entityType: 'shears' } } },
    oil: { components: { ...components, fuel: { type: 'oil' } } },
    coal: { components: { ...components, fuel: { type: 'default' } } },
    oven: { components: { lock: {}, unlockByFuel: { fuelType: 'oil', needFuelToUnlock: 1 } } },
  });
  const drag = (col: number) => {
    const [startCell, entity] = [board.cell(0, col), board.at(0, col)];
    const data = { grid: board.grid, startCell, cell: startCell, entity };
    board.input({ type: 'dragstart', data });
    const isShown = board.state(MergeBoosterSystem.STATE_SHOW_BLACKOUT) !== null;
    board.input({ type: 'drop', data });
    expect(board.state(MergeBoosterSystem.STATE_HIDE_BLACKOUT) !== null).toBe(isShown);
    const { blackoutEntities } = board.world.getComponentByClass(MergeBoosterBlackoutAnimationDataComponent)!;
    return isShown && blackoutEntities.map(({ type }) => type);
  };
  // The other scissors aren't dimmed, as these merge with them.
  expect(drag(0)).toEqual(['money-1', 'oil', 'coal', 'oven']);
  expect(drag(4)).toEqual(['scissors', 'scissors', 'money-2', 'money-1', 'coal']);
  // Nearly every item gives the same fuel as coal, so nothing is dimmed for it.
  expect(drag(5)).toBe(false);
});
