import { afterEach, beforeEach, expect, test } from 'vitest';
import { node } from '../nodes';
import { buildQuietly } from './buildQuietly';
import { bundles } from './bundles';
import { getAsset, instantiateFrom, loadAsset } from './loadAsset';
import { definePrefab, instantiate, Prefab } from './Prefab';

/** The names of the prefabs that were built, in order. */
let made: string[];

const prefab = (name: string, children = () => [] as ReturnType<typeof node>[]) =>
  definePrefab(() => {
    const tree = node({ name, children: children() });
    made.push(name);
    return tree;
  });

/** A window with a ribbon, and with a list that makes its rows when it is opened. */
beforeEach(() => {
  made = [];
  const parts = { ribbon: prefab('ribbon'), row: prefab('row') };
  const shop = prefab('shop', () => [instantiateFrom('ui/ribbon')]);
  const entry = (asset: Prefab, dependencies: string[] = []) => ({
    type: Prefab,
    load: async () => asset,
    dependencies,
  });
  const index = new Map([
    ['shop', entry(shop, ['ui/ribbon', 'ui/row'])],
    ['ribbon', entry(parts.ribbon)],
    ['row', entry(parts.row)],
  ]);
  bundles.setSource({ index: async () => index });
});
afterEach(() => bundles.setSource(null));

test('a window, its parts and list rows are built in advance, so opening it builds nothing', async () => {
  const shop = await loadAsset(Prefab, 'ui/shop');
  expect(made).toEqual([]);
  await buildQuietly([shop], undefined, 3);
  expect(made).toEqual(['ribbon', 'row', 'shop', 'row', 'row']);
  const rows = [1, 2, 3].map(() => instantiateFrom('ui/row'));
  expect(instantiate(shop).children.map(({ name }) => name)).toEqual(['ribbon']);
  expect(new Set(rows).size).toBe(3);
  expect(made).toHaveLength(5);
  // Prefabs that have been in use are quick enough without spares.
  await buildQuietly([shop], undefined, 3);
  expect(made).toHaveLength(5);
  expect(instantiate(shop)).not.toBe(instantiate(shop));
});

test('building in advance stops before the next part when it is no longer wanted', async () => {
  const shop = await loadAsset(Prefab, 'ui/shop');
  await buildQuietly([shop], async () => made.length < 1);
  expect(made).toEqual(['ribbon']);
  expect(getAsset(Prefab, 'ui/row')!.isNew).toBe(true);
});
