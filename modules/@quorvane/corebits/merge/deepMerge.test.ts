import { expect, test } from 'vitest';
import { deepMerge } from './deepMerge';

test('records merge entry by entry, lists are replaced, and an undefined value also overwrites', () => {
  const window = { layout: { icon: 'cup', size: 2 }, buttons: ['ok', 'no'], title: 'hello' };
  const merged = deepMerge(window, { layout: { size: 3 }, buttons: ['yes'], title: undefined });
  expect(merged).toStrictEqual({ layout: { icon: 'cup', size: 3 }, buttons: ['yes'], title: undefined });
});

test('the result shares no list or record with its sources, but keeps instances; symbols can be keys', () => {
  const token = Symbol('token');
  const service = new Map();
  const source = { list: [{ a: 1 }], service, [token]: { deep: true } };
  const merged = deepMerge<typeof source>({ [token]: { other: 1 } }, source);
  merged.list[0]!.a = 2;
  expect(source.list[0]!.a).toBe(1);
  expect(merged.service).toBe(service);
  expect(merged[token]).toEqual({ deep: true, other: 1 });
});

test('a record from the server cannot change the prototype of all objects', () => {
  const merged = deepMerge(
    { a: {} },
    JSON.parse('{"__proto__": {"bad": 1}, "a": {"__proto__": {"bad": 1}}}'),
  );
  expect(({} as { bad?: number }).bad).toBeUndefined();
  expect(merged).toEqual({ a: {} });
  expect((merged.a as { bad?: number }).bad).toBeUndefined();
});
