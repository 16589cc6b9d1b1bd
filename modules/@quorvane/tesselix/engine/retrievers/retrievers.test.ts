import { Random } from '@quorvane/corebits';
import { expect, test } from 'vitest';
import { Component } from '../components/Component';
import type { Cell } from '../entities/Cell';
import type { Options } from '../models/records';
import { boardFrom, type TestBoard } from '../testing';
import { RetrieverFactory } from './RetrieverFactory';

class Group extends Component {
  readonly id: number;

  constructor({ id }: { id: number }) {
    super();
    this.id = id;
  }
}

class Combination extends Component {
  compareType = 'byType';
  /** Keeps the cell from joining a second group. */
  visited = true;
}

const entities = {
  red: { components: { group: { id: 1 }, combination: {} } },
  blue: { components: { group: { id: 2 }, combination: {} } },
  gray: { components: { group: { id: 0 } } },
  rug: { layer: 3 },
};

const retrieve = (text: string, type: string, options: (board: TestBoard) => Options = () => ({})) => {
  const board = boardFrom(text, { entities, components: { group: Group, combination: Combination } });
  const retriever = new RetrieverFactory({ random: new Random('retrievers') }).createRetriever(
    type,
    options(board),
  );
  const places = (group: Cell[]) => group.map(({ row, col }) => `${row}${col}`).join(' ');
  return retriever.retrieve(board.grid).map(places);
};

const cellAt =
  (row: number, col: number, more: Options = {}) =>
  (board: TestBoard) => ({
    cell: board.cell(row, col),
    ...more,
  });
const chunk =
  (...places: [number, number][]) =>
  (board: TestBoard) => ({ chunk: places.map(([row, col]) => board.cell(row, col)) });

const EMPTY_3X3 = '. . . / . . . / . . .';
const FULL = 'red red / red red';

test.each<[string, string, string, ((board: TestBoard) => Options) | undefined, string[]]>([
  ['every cell, row by row', '. red / # .', 'all', undefined, ['00 01 10 11']],
  ['the cell at a position', EMPTY_3X3, 'single', cellAt(1, 2), ['12']],
  ['nothing without a cell', EMPTY_3X3, 'single', undefined, []],
  ['the diagonals, one after the other', EMPTY_3X3, 'diagonal', cellAt(0, 1, { size: 2 }), ['12 10']],
  ['no diagonals without a cell', EMPTY_3X3, 'diagonal', undefined, []],
  ['the neighbours of a corner', EMPTY_3X3, 'neighbor', chunk([0, 0]), ['10 01']],
  ['the neighbours of a pair, each once', EMPTY_3X3, 'neighbor', chunk([0, 0], [0, 1]), ['10 11 02']],
  ['the square around a corner', EMPTY_3X3, 'radialSquare', cellAt(0, 0), ['00 01 10 11']],
  ['free cells, nearest first', 'red . . / . red .', 'emptyCell', cellAt(0, 0), ['01 10 02 12']],
  ['no more cells than the limit', 'red . . / . red .', 'emptyCell', cellAt(0, 1, { limit: 2 }), ['01 02']],
  ['a cell with a rug as free, but not a hole', 'rug # red', 'emptyCell', undefined, ['00']],
  ['one empty group if no cell is free', FULL, 'emptyCell', undefined, ['']],
  ['all cells of a group', 'red blue gray / red gray blue', 'group', cellAt(0, 0), ['00 10']],
  ['nothing for a cell without a group', 'red blue gray', 'group', cellAt(0, 2), []],
  ['nothing if no cell has a group', 'gray gray', 'randomGroup', cellAt(0, 0), []],
  [
    'three or more alike that touch',
    'red red blue / blue red red / red blue blue',
    'combination',
    undefined,
    ['00 01 11 12'],
  ],
])('retrieves %s', (_name, text, type, options, expected) => {
  expect(retrieve(text, type, options)).toEqual(expected);
});

test('for a cell without a group, `randomGroup` takes one that is on the board', () => {
  const [group] = retrieve('red blue gray / red gray blue', 'randomGroup', cellAt(0, 2));
  expect(['00 10', '01 12']).toContain(group);
});

test('an unknown name is reported', () => {
  expect(() => new RetrieverFactory().createRetriever('star')).toThrow('Not found retriever by type: star');
});
