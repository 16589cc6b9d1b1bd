import { expect, test } from 'vitest';
import { getByPath, hasByPath, setByPath } from './paths';

const tree = () => ({
  list: [{ price: 5 }, { price: 7 }],
  'a.b': { c: 1 },
  nothing: null,
  off: false,
  empty: { text: '', list: [], deeper: {} },
  filled: { deeper: { zero: 0 } },
});

test.each([
  ['list.1.price', 7],
  [['list', 0, 'price'], 5],
  ['a\\.b.c', 1],
  ['a.b.c', 1],
  ['nothing', null],
  ['off', false],
  ['list.2.price', 'default'],
  ['off.deeper', 'default'],
  ['constructor.name', 'default'],
])('reading %j with a default returns %j', (path, value) => {
  expect(getByPath(tree(), path as string, 'default')).toBe(value);
});

test.each([
  ['off', true],
  ['nothing', true],
  ['list', true],
  ['filled', true],
  ['empty', false],
  ['empty.text', false],
  ['empty.list', false],
  ['missing', false],
])('hasByPath ignores empty texts, lists and records: for the path %s, it returns %s', (path, there) => {
  expect(hasByPath(tree(), path)).toBe(there);
});

test('a value is written where it would be read, and missing records are created', () => {
  const root: Record<string, unknown> = tree();
  setByPath(root, 'a.b.c', 2);
  setByPath(root, 'new.deep.value', 3);
  expect(root).toMatchObject({ 'a.b': { c: 2 }, new: { deep: { value: 3 } } });
  expect(root).not.toHaveProperty(['a']);
});

test('an undefined value removes the key and creates no records', () => {
  const root: Record<string, unknown> = { kept: 1, gone: 2 };
  setByPath(root, 'gone', undefined);
  setByPath(root, 'never.there', undefined);
  expect(root).toStrictEqual({ kept: 1 });
});

test('a record is replaced, or merged if the options say so', () => {
  const root = { offer: { a: 1, b: 1 } };
  setByPath(root, 'offer', { b: 2 }, { merge: true });
  expect(root.offer).toStrictEqual({ a: 1, b: 2 });
  setByPath(root, 'offer', { b: 3 });
  expect(root.offer).toStrictEqual({ b: 3 });
});

test('setting a path through a prototype fails', () => {
  expect(() => setByPath({}, '__proto__.polluted', 1)).toThrow();
  expect({}).not.toHaveProperty('polluted');
});
