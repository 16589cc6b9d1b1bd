import { expect, test } from 'vitest';
import { placeOf, rangesFor } from './buckets';
import { type Condition, meets } from './conditions';
import { type Experiment, FeatureFlags, type Features } from './FeatureFlags';

function evaluate(features: Features, attributes: object = { id: 'anna' }) {
  const exposed: Experiment[] = [];
  const flags = new FeatureFlags((experiment) => exposed.push(experiment));
  flags.setFeatures(features);
  flags.setAttributes(attributes);
  return { value: flags.evaluate('f'), exposed };
}

// The published hash of "a" is 0xe40c292c, or 3826002220. Its last three digits give 0.22. Version 2 of the
// method hashes twice and uses four digits.
test('a player’s position is the same as in the flag service', () => {
  expect(placeOf('', 'a')).toBe(0.22);
  expect(placeOf('seed', 'a', 2)).toBe(0.0505);
});

test.each([
  [[2], '0-0.5 0.5-1'],
  [[2, 0.5], '0-0.25 0.5-0.75'],
  [[2, 1, [0.2, 0.8]], '0-0.2 0.2-1'],
  // These weights don't add up to 1, so they are ignored.
  [[2, 1, [0.2, 0.2]], '0-0.5 0.5-1'],
  // More than all players can't take part.
  [[2, 7], '0-0.5 0.5-1'],
])('variations, coverage and weights %j give the ranges %s', (args, ranges) => {
  const found = rangesFor(...(args as [number, number?, number[]?]));
  expect(found.map((range) => range.join('-')).join(' ')).toBe(ranges);
});

const anna = { id: 'anna', level: 7, createdAt: '2026-03-01T00:00:00.000Z', device: { os: 'android' } };

test.each<[Condition, boolean]>([
  [{}, true],
  [{ id: 'anna', level: { $gte: 7, $lt: 8 } }, true],
  [{ createdAt: { $gt: '2026-04' } }, false],
  [{ 'device.os': { $in: ['ios', 'android'] } }, true],
  [{ 'device.os': { $nin: ['android'] } }, false],
  [{ country: { $exists: false } }, true],
  [{ country: { $ne: 'de' } }, true],
  [{ country: 'de' }, false],
  [{ id: { $regex: '^an' } }, true],
  [{ id: { $not: { $regex: '^an' } } }, false],
  [{ $or: [{ id: 'ben' }, { level: 7 }] }, true],
  [{ $nor: [{ id: 'ben' }, { level: 7 }] }, false],
  // A number also equals its text.
  [{ $not: { id: 'ben' }, $and: [{ level: '7' }] }, true],
  [{ id: { $newOperator: 1 } }, false],
])('%j holds for Anna: %s', (condition, holds) => {
  expect(meets(anna, condition)).toBe(holds);
});

const f = (...rules: NonNullable<Features[string]['rules']>): Features => ({
  f: { defaultValue: 'default', rules },
  parent: { defaultValue: 'on' },
});

test.each<[string, Features, unknown]>([
  ['several rules hold', f({ condition: { id: 'ben' }, force: 1 }, { force: 2 }, { force: 3 }), 2],
  ['a rule covers nobody', f({ force: 1, coverage: 0 }), 'default'],
  ['a rule covers everybody', f({ force: 1, coverage: 1 }), 1],
  ['the player lacks its `hashAttribute`', f({ force: 1, coverage: 1, hashAttribute: 'x' }), 'default'],
  ['the player is outside of its range', f({ force: 1, range: [0, 0] }), 'default'],
  ['the player is in its namespace', f({ namespace: ['n', 0, 1], variations: [1, 2], weights: [0, 1] }), 2],
  ['the player is outside of its namespace', f({ namespace: ['n', 0, 0], variations: [1, 2] }), 'default'],
  ['a filter excludes the player', f({ filters: [{ seed: 's', ranges: [[0, 0]] }], force: 1 }), 'default'],
  [
    'another flag has the wanted value',
    f({ parentConditions: [{ id: 'parent', condition: { value: 'on' } }], force: 1 }),
    1,
  ],
  [
    'another flag switches it off',
    f({ parentConditions: [{ id: 'parent', condition: { value: 'off' }, gate: true }], force: 1 }),
    null,
  ],
  [
    'it depends on its own value',
    f({ parentConditions: [{ id: 'f', condition: { value: 1 } }], force: 1 }),
    'default',
  ],
  ['it is unknown', {}, null],
])('a flag gets the right value when %s', (_case, features, value) => {
  expect(evaluate(features).value).toBe(value);
});

test('a player held back from an experiment goes on to the next rule, and is still reported', () => {
  const holdout = { key: 'holdout', variations: [0, 1], weights: [0, 1], meta: [{}, { passthrough: true }] };
  const { value, exposed } = evaluate(f(holdout, { force: 'next' }));
  expect([value, exposed]).toEqual(['next', [{ key: 'holdout', variationId: 1 }]]);
});
