import { expect, test } from 'vitest';
import { boardFrom, MemoryResources, type TestBoard } from '../../testing';
import { CollectMultipleResourcesSystem } from '../collect-multiple-resources-system/CollectMultipleResourcesSystem';
import { DestroySystem } from '../entity-system/EntitySystem';
import { CollectResourceSystem } from './CollectSystem';

/** Makes a system try to collect from every cell of the board, even from empty ones. */
const everything = (board: TestBoard) => () =>
  board.grid.filterCells(() => true).map((cell) => ({ cell, entity: cell.getEntity() }));

const play = (text: string, System: typeof CollectResourceSystem | typeof CollectMultipleResourcesSystem) => {
  const purse = new MemoryResources({ 1: 5 });
  const board = boardFrom(text, {
    entities: {
      coin: { components: { resource: { type: 1, amount: 10 } } },
      chest: {
        components: {
          multipleResources: { resources: { coins: { type: 1, amount: 10 }, gems: { type: 2, amount: 3 } } },
        },
      },
      emptyChest: { components: { multipleResources: { resources: {} } } },
    },
    rules: (self) => {
      const system = new System(self.world, purse);
      return [Object.assign(system, { _getCollectResources: everything(self) })];
    },
  });
  return { board, purse };
};

test('items with a list of resources are collected, even with an empty one, and others stay', () => {
  const { board, purse } = play('chest emptyChest coin cup', CollectMultipleResourcesSystem);
  const [chest, emptyChest] = [board.at(0, 0), board.at(0, 1)];
  expect(board.run()).toBe(true);
  expect(board.text).toBe('. . coin cup');
  expect(purse.amounts).toEqual({ 1: 15, 2: 3 });
  const collected = [
    { cell: board.cell(0, 0), entity: chest },
    { cell: board.cell(0, 1), entity: emptyChest },
  ];
  expect(board.state(CollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES)).toEqual(collected);
  expect(board.state(DestroySystem.STATE_DESTROY)).toEqual(collected);
});

test('an item that a lock has switched off is worth nothing and stays', () => {
  const { board, purse } = play('coin coin', CollectResourceSystem);
  board.at(0, 1).components.resource.enable = false;
  board.run();
  expect([board.text, purse.amounts]).toEqual(['. coin', { 1: 15 }]);
  expect(board.state(CollectResourceSystem.STATE_COLLECT_RESOURCE)).toHaveLength(1);
  expect(board.run()).toBe(false);
});
