import { expect, test } from 'vitest';
import { boardFrom } from '../testing';
import { ChunkClassifier } from './ChunkClassifier';

const LINE = { type: 'line', data: [[1, 1, 1]] };
const CORNER = {
  type: 'corner',
  data: [
    [1, 0, 0],
    [1, 0, 0],
    [1, 1, 1],
  ],
};

const classify = (text: string, ...patterns: (typeof LINE)[]) =>
  new ChunkClassifier(patterns).classify(boardFrom(text).grid.filterCells((cell) => cell.isFill));

test.each<[string, string, (typeof LINE)[], string[], number]>([
  [
    'a chunk gets the type of the last pattern that fits',
    '. o . . / . o . . / . o o o',
    [LINE, CORNER],
    ['line', 'corner'],
    5,
  ],
  ['a smaller pattern wins if it is last', 'o . . / o . . / o o o', [CORNER, LINE], ['corner', 'line'], 5],
  ['four cells match a line of three twice', 'o o o o', [LINE], ['line', 'line'], 4],
  ['what no shape covers is left out', 'o o o / . o . / . o .', [LINE], ['line'], 3],
  ['a gap breaks a shape', 'o o . / . o o', [LINE], [], 0],
  ['two cells are too few for a chunk', 'o o', [{ type: 'pair', data: [[1, 1]] }], [], 0],
])('%s', (_name, text, patterns, types, size) => {
  const result = classify(text, ...patterns);
  expect(result.patterns.map(({ type }) => type)).toEqual(types);
  expect([result.type, result.chunk.length]).toEqual([types.at(-1) ?? '', size]);
});
