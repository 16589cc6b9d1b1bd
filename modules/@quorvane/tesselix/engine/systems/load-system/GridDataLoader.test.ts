import { Random } from '@quorvane/corebits';
import { expect, test, vi } from 'vitest';
import type { GridComponent } from '../../components/GridComponent';
import { type ComponentKey, ComponentKeys } from '../../keys';
import { boardFrom, type TestBoardOptions } from '../../testing';
import { EntityPoolComponent } from '../entity-pool-system/EntityPoolSystem';
import { EntityProbabilityComponent } from '../entity-pool-system/EntityProbabilityComponent';
import { EntitySystem } from '../entity-system/EntitySystem';
import { GridDataLoader, type GridDataLoaderOptions } from './GridDataLoader';
import type { GridRecord } from './GridRecord';
import { LoadSystem } from './LoadSystem';

const tiles: ComponentKey<GridComponent> = ComponentKeys.tiles;

const load = (
  record: GridRecord,
  loader: Partial<GridDataLoaderOptions> = {},
  options: TestBoardOptions = {},
) => {
  const board = boardFrom('.', {
    ...options,
    entities: { a: {}, b: {}, c: {}, d: {}, ...options.entities },
  });
  const { world, entitySystem } = board;
  new GridDataLoader({ world, entitySystem, random: new Random('load'), ...loader }).load(tiles, record);
  const created = world.getRecords(EntitySystem.STATE_CREATE_ENTITY);
  return { board, announced: created.map(({ entity }) => entity.type) };
};

test('a saved board is restored with its ids and changes, and announces no new entities', () => {
  const entities = { chest: { components: { timer: { duration: 900 } } } };
  const first = load(
    { rows: 2, cols: 2, cells: [{ row: 0, col: 1, entity: { type: 'chest' } }] },
    {},
    { entities },
  ).board;
  const saved = JSON.parse(JSON.stringify(first.world.serialize().components.tiles));
  saved.cells[0].entity.components.timer.skipDuration = 300;
  const { board, announced } = load(saved, {}, { entities });
  expect(board.text).toBe('. chest / . .');
  expect(board.at(0, 1).id).toBe(first.at(0, 1).id);
  expect(board.at(0, 1).components.timer.serialize()).toMatchObject({ duration: 900, skipDuration: 300 });
  expect(announced).toEqual([]);
  expect(board.world.getState('load.tiles')?.data).toBe(board.grid);
});

test('of two records for one cell the last one decides whether it is a hole', () => {
  const open = { row: 0, col: 0, state: 1, entity: { type: 'a' } };
  const hole = { row: 0, col: 0, state: 0 };
  const textOf = (...cells: GridRecord['cells'] & object) => load({ rows: 1, cols: 1, cells }).board.text;
  expect([textOf(hole, open), textOf(open, hole)]).toEqual(['a', '#']);
});

test('an entity over several cells, saved once for each of them, comes back as one', () => {
  const entities = { table: { components: { size: { rows: 1, cols: 2 } } } };
  const table = { type: 'table', id: 'table-1' };
  const cells = [
    { row: 0, col: 0, entity: table },
    { row: 0, col: 1, entity: table },
  ];
  const { board } = load({ rows: 1, cols: 3, cells }, {}, { entities });
  expect(board.text).toBe('table table .');
  expect(board.at(0, 1)).toBe(board.at(0, 0));
});

test('a cell outside the grid is left out with a warning', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(load({ rows: 1, cols: 1, cells: [{ row: 3, col: 0, entity: { type: 'a' } }] }).board.text).toBe('.');
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});

test('random cells are filled from the waiting groups first, and the rest waits in the pool', () => {
  const { board, announced } = load(
    {
      rows: 1,
      cols: 2,
      cells: [
        { row: 0, col: 0, randomEntities: { a: {}, d: {} } },
        { row: 0, col: 1, randomEntities: { b: { probability: 0 }, c: {} } },
      ],
      drop: { entities: [['b', 'd'], ['a']] },
    },
    {},
    { entities: { grid: { components: { entityPool: {} } } } },
  );
  // The d uses up its whole group. Nothing in [a] suits the second cell, so its entity is drawn at random.
  expect(board.text).toBe('d c');
  expect(announced).toEqual(['d', 'c']);
  const pool = board.grid.getComponent(EntityPoolComponent.KEY);
  expect(pool?.entities.map((group) => group.map(({ type }) => type))).toEqual([['a']]);
});

test('filling stops when the table is used up, and leaves the record as it was', () => {
  const probabilities = { a: { amount: 2, probability: 1 } };
  const { board, announced } = load(
    { rows: 2, cols: 2, fill: true, probabilities, cells: [{ row: 0, col: 1, state: 0 }] },
    {},
    { entities: { grid: { components: { entityProbability: {} } } } },
  );
  expect(board.text).toBe('a # / a .');
  expect(announced).toEqual(['a', 'a']);
  expect(board.grid.getComponent(EntityProbabilityComponent.KEY)?.probabilities.a.amount).toBe(0);
  expect(probabilities.a.amount).toBe(2);
});

test('rejected grids are built again, and the last attempt is accepted', () => {
  const check = vi.fn(() => false);
  const process = vi.fn();
  load({ rows: 1, cols: 1 }, { gridCheckers: [{ check }], postHandlers: [{ process }] });
  expect(check).toHaveBeenCalledTimes(GridDataLoader.START_ATTEMPTS);
  expect(process).toHaveBeenCalledOnce();
});

test('a board is loaded in the order of its loaders, and keys without a value are passed over', () => {
  const { world } = boardFrom('.');
  const loaded: string[] = [];
  const loader = { load: (key: string, data: unknown) => void loaded.push(`${key} ${data}`) };
  const system = new LoadSystem(
    world,
    ['tiles', 'tasks', 'tutorial'].map((key) => ({ key, loader })),
  );
  system.load({ tutorial: 'late', tiles: 'early', tasks: null, other: 1 });
  expect(loaded).toEqual(['tiles early', 'tutorial late']);
  expect(world.getState(LoadSystem.STATE)?.data).toBe(world);
});
