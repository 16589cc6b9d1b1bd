import { expect, test } from 'vitest';
import { ConfigService } from './ConfigService';

test('a path finds its value; what is missing, null or inherited counts as undefined', () => {
  const config = new ConfigService({ a: { b: 0, list: ['x'] }, empty: null });
  const paths = ['a.b', 'a.list.0', 'a.c', 'a.b.c', 'empty', 'empty.x', 'a.toString'];
  expect(paths.map((path) => config.getValue(path))).toEqual([0, 'x', ...Array(5).fill(undefined)]);
  expect(new ConfigService({ a: { b: 1 } }, { separator: '/' }).getValue('a/b')).toBe(1);
});
