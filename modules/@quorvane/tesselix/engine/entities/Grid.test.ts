import { expect, test } from 'vitest';
import { SizeComponent } from '../components/entityComponents';
import type { GridComponent } from '../components/GridComponent';
import { MatrixIteratorFactory } from '../models/MatrixIterator';
import { Vector2D } from '../models/Vector2D';
import { boardFrom, gridToText } from '../testing';
import type { Cell } from './Cell';
import { Entity, LAYER_FLOOR, LAYER_LOWER, LAYER_UPPER } from './Entity';
import { leaveCells } from './Grid';

const big = (rows: number, cols: number) => {
  const entity = new Entity('big', 'big-1');
  entity.addComponent(SizeComponent.KEY, new SizeComponent({ rows, cols }));
  return entity;
};

const placeOf = ({ row, col }: Cell) => `${row}${col}`;

test('a cell has a place for each layer, and is empty as long as its default layer is', () => {
  const cell = boardFrom('.').cell(0, 0);
  const floor = new Entity('floor', undefined, LAYER_FLOOR);
  const cup = new Entity('cup');
  // An entity always goes to its own layer, whichever is passed.
  cell.setEntity(floor, LAYER_UPPER);
  expect([cell.isEmpty, cell.isAvailableForSetEntity, cell.entities]).toEqual([true, true, [floor]]);
  cell.setEntity(cup, LAYER_FLOOR);
  expect(cell.entities).toEqual([floor, cup]);
  expect(cell.invertedEntities).toEqual([cup, floor]);
  cell.setEntity(null, LAYER_LOWER);
  cell.setEntity(null);
  expect(cell.clean()).toEqual([floor]);
  expect(cell.entities).toEqual([]);
});

test('an entity with a size covers its area, or stands nowhere when it does not fit', () => {
  const { grid } = boardFrom('. . . / . . . / . . .');
  const table = big(2, 2);
  grid.setEntity(table, 0, 2);
  expect(grid.filterCells((cell) => cell.isFill)).toEqual([]);
  grid.setEntity(table, 1, 1);
  expect(gridToText(grid)).toBe('. . . / . big big / . big big');
  const size = table.getComponent(SizeComponent.KEY);
  expect(size?.head).toBe(grid.getCell(1, 1));
  expect(size?.area.map(placeOf)).toEqual(['11', '12', '21', '22']);
  expect(grid.filterEntities(() => true)).toHaveLength(4);

  // An entity that has taken one of the table's cells stays when the table leaves.
  const guest = new Entity('guest');
  grid.getCell(2, 2).setEntity(guest);
  leaveCells(table, grid.getCell(1, 1));
  expect(grid.clean()).toEqual([guest]);
});

test('an inverted grid is mirrored only for callers who ask for it', () => {
  const { grid } = boardFrom('a b c');
  grid.inverted = true;
  expect(grid.getCell(0, 0, true).getEntity()?.type).toBe('c');
  expect(grid.getCell(0, 0).getEntity()?.type).toBe('a');
  expect(grid.filterEntities(() => true).map(({ type }) => type)).toEqual(['a', 'b', 'c']);
});

test('the visible size is the box around the enabled cells', () => {
  expect(boardFrom('# # # # / # . # . / # # . # / # # # #').grid.visibleSize).toEqual({
    rows: 2,
    cols: 3,
    rowsOffset: 1,
    colsOffset: 1,
  });
});

test('the saved grid lists every entity of every cell, lowest layer first', () => {
  const board = boardFrom('floor+cup # / . cup', {
    entities: { floor: { layer: LAYER_FLOOR }, cup: { components: { timer: { startTime: 5 }, tap: {} } } },
  });
  const saved = board.world.serialize().components.tiles as ReturnType<GridComponent['serialize']>;
  expect(saved.cells.map(({ row, col, entity }) => [row, col, entity.type])).toEqual([
    [0, 0, 'floor'],
    [0, 0, 'cup'],
    [1, 1, 'cup'],
  ]);
  expect(saved.cells[0].entity.components).toEqual({});
  // `tap` has nothing to save.
  expect(saved.cells[2].entity).toEqual({
    id: board.at(1, 1).id,
    type: 'cup',
    components: { timer: { startTime: 5, duration: 0, skipDuration: 0 } },
  });
});

const { DOWN, UP, LEFT, RIGHT } = Vector2D;
const walks = [
  ['move', DOWN, '00 10 20 01 11 21'],
  ['move', UP, '20 10 00 21 11 01'],
  ['move', RIGHT, '00 01 10 11 20 21'],
  ['move', LEFT, '01 00 11 10 21 20'],
  ['inverse', DOWN, '20 10 00 21 11 01'],
  ['drop', DOWN, '00 01'],
  ['drop', UP, '20 21'],
  ['drop', RIGHT, '00 10 20'],
  ['drop', LEFT, '01 11 21'],
  ['cell', UP, '11 01'],
  ['cell', RIGHT, '11'],
] as const;

test.each(walks)('the %s iterator in direction %s visits %s', (kind, direction, expected) => {
  const { grid } = boardFrom('. . / . . / . .');
  const iterator = {
    move: () => MatrixIteratorFactory.createMoveIterator(direction, grid),
    inverse: () => MatrixIteratorFactory.createInverseMoveIterator(direction, grid),
    drop: () => MatrixIteratorFactory.createDropIterator(direction, grid),
    cell: () => MatrixIteratorFactory.createCellIterator(direction, { row: 1, col: 1 }),
  }[kind]();
  const visited: string[] = [];
  grid.forEach(iterator, (cell) => visited.push(placeOf(cell)));
  expect(visited.join(' ')).toBe(expected);
});

test('only the four directions have iterators', () => {
  const text = 'Not found Array2DIterator for direction: ';
  const { grid } = boardFrom('.');
  expect(() => MatrixIteratorFactory.createMoveIterator(new Vector2D(2, 0), grid)).toThrow(text);
  expect(() => MatrixIteratorFactory.createCellIterator(new Vector2D(1, 1), grid.getCell(0, 0))).toThrow(
    text,
  );
});
