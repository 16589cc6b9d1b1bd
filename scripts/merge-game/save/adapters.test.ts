import { Entity, TutorialStepCondition, World } from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import type { SavedData, SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { openPlayer } from '../player.fixture';
import { UserStorageEntityPool } from './UserStorageEntityPool';
import { UserStorageInventoryAdapter } from './UserStorageInventoryAdapter';
import { UserStorageResourceAdapter } from './UserStorageResourceAdapter';
import { UserStorageTutorialRegistry } from './UserStorageTutorialRegistry';

const { items } = config.merge;
const { field, storage } = config.merge.places;

const withItems = (...saved: SavedMergeItem[]): SavedData =>
  ({
    mergeGames: { main: { items: Object.fromEntries(saved.map((item) => [item.uid, item])) } },
  }) as unknown as SavedData;

test('stored items come out one by one, and unknown ones stay', async () => {
  const stored = (uid: string, id: number, sortIndex: number) => ({ uid, id, place: storage, sortIndex });
  const { userStorage } = await openPlayer(
    withItems(stored('a', items['cup-1'], 1), stored('c', 999_999, 2), stored('b', items['cup-2'], 3)),
  );
  const pool = new UserStorageEntityPool();
  expect(pool.get()?.type).toBe('cup-1');
  expect([pool.pop()?.type, pool.pop()?.type, pool.pop()]).toEqual(['cup-1', 'cup-2', null]);
  expect(userStorage.getStorageMergeItems().map(({ uid }) => uid)).toEqual(['c']);
});

test('an item keeps its id and its state in the inventory', async () => {
  const state = { x: 3, y: 2, components: { charge: { currentPartCount: 5 } } };
  await openPlayer(withItems({ uid: 'oven', id: items['cup-1'], place: field, state }));
  const slots = new UserStorageInventoryAdapter();
  expect(slots.addItem(new Entity('cup-1', 'never saved'))).toBe(false);
  expect(slots.addItem(new Entity('cup-1', 'oven'), { slotIndex: 1 })).toBe(true);
  const options = { id: 'oven', components: state.components };
  expect(slots.getItem('oven')).toEqual({ type: 'cup-1', options });
  expect(slots.getItem('oven')).toEqual({ type: '', options: {} });
  // Items for which neither the board nor their slot has room are kept in the storage.
  slots.keepItem(new Entity('cup-1', 'oven'));
  expect(new UserStorageEntityPool().get()?.type).toBe('cup-1');
});

test('resources are taken from and added to the player’s record, and reported with their source', async () => {
  const { reported } = await openPlayer({ resources: { 1: 10 } });
  const resources = new UserStorageResourceAdapter({ attributes: { source: 'saleItemOnMerge' } });
  expect([
    resources.has(1),
    resources.has(2),
    resources.substract(1, 11),
    resources.substract(1, 4, { sourceId: 'cup-1' }),
  ]).toEqual([true, false, false, true]);
  expect([resources.add(1, 2), resources.get(1)]).toEqual([true, 8]);
  expect(reported.map(([, change]) => change)).toMatchObject([
    { type: 'take', delta: 4, source: 'saleItemOnMerge', sourceId: 'cup-1' },
    { type: 'give', delta: 2, source: 'saleItemOnMerge' },
  ]);
});

test('the next tutorial is the first other one that may begin and is not done; a key finds any', () => {
  const steps = [{ type: 'scenario' }];
  const tutorials = {
    start: { steps },
    // A condition that is missing from the table never holds.
    storage: { condition: { type: 'somethingNew' }, steps },
    later: { condition: { type: 'never' }, steps },
    // Some players were in the middle of it.
    withdrawn: { condition: { type: 'never' }, steps: [] },
    chest: { steps },
  };
  const completed = { getCompletedTutorials: () => ['start'] };
  const conditions = { never: new TutorialStepCondition() };
  const registry = new UserStorageTutorialRegistry(new World(), tutorials, completed, conditions);
  expect(registry.getNextTutorial('start')?.key).toBe('chest');
  expect(registry.getNextTutorial('chest')).toBeNull();
  expect([registry.getTutorial('storage')?.key, registry.getTutorial('')]).toEqual(['storage', null]);
  expect(registry.getTutorial('withdrawn')?.steps).toEqual([]);
});
