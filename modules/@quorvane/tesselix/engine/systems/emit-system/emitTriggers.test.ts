import { expect, test } from 'vitest';
import type { EntityConfig } from '../../entities/EntityFactory';
import { boardFrom, type TestBoard } from '../../testing';
import { DragSystem, MergeDragHandler } from '../drag-system/DragSystem';
import { EntitySystem } from '../entity-system/EntitySystem';
import { MergeSystem, SimpleMergeStrategy } from '../merge-system/MergeSystem';
import { RemoveSystem } from '../remove-system/RemoveSystem';
import { EmitSystem } from './EmitSystem';
import {
  EmptyCellEmitTargetStrategy,
  NeighborEmptyCellEmitTargetStrategy,
} from './emit-target-strategies/EmitTargetStrategy';
import {
  EmitAutoSystem,
  EmitOnMergeSystem,
  EmitOnRemoveSystem,
  EmitWithProbabilityOnMergeSystem,
} from './emitTriggers';

const emits = (type: string, target = 'emptyCell', emitCount = 1) => ({
  type: 'random',
  target,
  emitCount,
  entities: { [type]: {} },
});

const entities: Record<string, EntityConfig> = {
  hen: { components: { emitAuto: emits('egg', 'neighborEmptyCell', 4) } },
  cup: { components: { drag: {}, merge: { entityType: 'pot' } } },
  pot: {
    components: { emitOnMerge: emits('tea'), emitWithProbabilityOnMerge: emits('bubble') },
  },
  chest: { components: { emitOnRemove: emits('dust') } },
  egg: {},
  tea: {},
  bubble: {},
  dust: {},
};

const play = (text: string) =>
  boardFrom(text, {
    entities,
    rules: ({ world, entitySystem }) => {
      const strategies = {
        emptyCell: new EmptyCellEmitTargetStrategy(),
        neighborEmptyCell: new NeighborEmptyCellEmitTargetStrategy(),
      };
      const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      const { STATE_CREATE_ENTITY } = EntitySystem;
      return [
        new DragSystem(world, [new MergeDragHandler(world, mergeSystem)]),
        mergeSystem,
        new EmitOnMergeSystem(world, entitySystem, { strategies }),
        new EmitWithProbabilityOnMergeSystem(world, entitySystem, { strategies }),
        new EmitOnRemoveSystem(world, entitySystem, { strategies }),
        new EmitAutoSystem(world, entitySystem, [DragSystem.STATE_DROP, STATE_CREATE_ENTITY], { strategies }),
      ];
    },
  });

const triggers = (board: TestBoard) =>
  board.state(EmitSystem.STATE_EMIT)?.map(({ trigger, newEntity }) => `${trigger} ${newEntity.type}`);

test('a generator that emits by itself waits for a change, then fills the free cells on its four sides', () => {
  const board = play('hen . cup . / . . . . / . hen . .');
  board.run();
  expect(board.text).toBe('hen . cup . / . . . . / . hen . .');
  board.drop([0, 2], [0, 3]);
  expect(board.text).toBe('hen egg . cup / egg egg . . / egg hen egg .');
});

test('the result of a merge emits once for each of its two triggers', () => {
  const board = play('cup cup . .');
  board.drop([0, 0], [0, 1]);
  expect(board.text).toBe('bubble pot tea .');
  expect(triggers(board)).toEqual(['emitOnMerge tea', 'emitWithProbabilityOnMerge bubble']);
});

test('a removed item leaves a new item in its cell', () => {
  const board = play('. chest cup');
  const [cell, entity] = [board.cell(0, 1), board.at(0, 1)];
  cell.setEntity(null);
  board.world.pushState(RemoveSystem.STATE, [
    { grid: board.grid, cell, entity },
    // Reported as removed, too, but without `emitOnRemove`.
    { grid: board.grid, cell: board.cell(0, 2), entity: board.at(0, 2) },
  ]);
  board.run();
  expect(board.text).toBe('. dust cup');
});
