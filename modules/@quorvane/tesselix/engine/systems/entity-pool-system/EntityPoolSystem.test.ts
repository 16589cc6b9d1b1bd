import { expect, test } from 'vitest';
import { EntityProbability } from '../../models/EntityProbability';
import { boardFrom } from '../../testing';
import {
  EntityPool,
  EntityPoolComponent,
  EntityPoolInputHandler,
  EntityPoolSystem,
  type PooledEntity,
} from './EntityPoolSystem';
import { EntityProbabilityPresetComponent } from './EntityProbabilityComponent';

class Storage extends EntityPool {
  constructor(readonly stored: PooledEntity[]) {
    super();
  }

  override pop() {
    return this.stored.shift() ?? null;
  }
}

const play = (text: string, ...stored: PooledEntity[]) => {
  const storage = new Storage(stored);
  const board = boardFrom(text, {
    entities: { cup: {} },
    handlers: () => [new EntityPoolInputHandler()],
    rules: ({ world, entitySystem }) => [new EntityPoolSystem(world, entitySystem, storage)],
  });
  // This input gives the key of a grid, not the grid itself.
  board.input({ type: EntityPoolInputHandler.INPUT_TYPE_POP_ENTITY, data: { grid: 'tiles' as never } });
  return { board, storage };
};

test('the next stored entity takes the free cell', () => {
  const { board } = play('box . / # box', { type: 'cup', options: { id: 'mine' } });
  expect(board.text).toBe('box cup / # box');
  expect(board.at(0, 1).id).toBe('mine');
  expect(board.state(EntityPoolSystem.STATE_POP_ENTITY)?.cell).toBe(board.cell(0, 1));
});

test('nothing leaves the storage while the board is full, and an empty storage is reported', () => {
  const full = play('box', { type: 'cup' });
  expect(full.storage.stored).toHaveLength(1);
  // An empty record means that the board is full.
  expect(full.board.state(EntityPoolSystem.STATE_POP_ENTITY)).toEqual({});
  const { board } = play('.');
  expect(board.state(EntityPoolSystem.STATE_EMPTY_POOL)).toEqual({});
  expect(board.state(EntityPoolSystem.STATE_POP_ENTITY)).toBeNull();
});

test('the first entities of a type get tables of their own, and the number used is saved', () => {
  const [first, second] = [{ cup: { amount: 1 } }, { pot: { amount: 2 } }];
  const presets = new EntityProbabilityPresetComponent({ preset: { chest: [first, second] } });
  expect(presets.serialize()).toEqual({ entityPreset: {} });
  const tables = [1, 2, 3].map(() => {
    const table = presets.getPresetProbabilities('chest');
    if (table) presets.increasePreset('chest');
    return table;
  });
  // A type without tables isn't counted.
  presets.increasePreset('cup');
  expect(tables).toEqual([first, second, null]);
  expect(presets.serialize()).toEqual({ entityPreset: { chest: 2 } });
  // Without a saved number, the tables are used from the first one on.
  presets.setEntityPreset();
  expect(presets.getPresetProbabilities('chest')).toBe(first);
});

test('a group stays in the pool until it is popped, and only lists can be pushed', () => {
  const pool = new EntityPoolComponent();
  pool.pushEntityGroup([]);
  expect(pool.getEntityGroup()).toBe(pool.popEntityGroup());
  expect([pool.hasEntityGroups(), pool.popEntityGroup()]).toEqual([false, null]);
  expect(() => pool.pushEntityGroup('cup' as never)).toThrow('Entities param must be a array of entities');
});

test('an amount that is missing or not whole means no limit, and is not saved', () => {
  const saved = [{ amount: 2.5 }, {}, { amount: 0, probability: 3 }, { amount: 4, options: { id: 'x' } }].map(
    (options) => JSON.parse(JSON.stringify(new EntityProbability(options))),
  );
  expect(saved).toEqual([
    { probability: 1 },
    { probability: 1 },
    { probability: 3, amount: 0 },
    { probability: 1, amount: 4, options: { id: 'x' } },
  ]);
  expect(new EntityProbability().amount).toBe(Number.POSITIVE_INFINITY);
});
