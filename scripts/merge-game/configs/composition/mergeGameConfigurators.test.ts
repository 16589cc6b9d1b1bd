import { expect, test, vi } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeConfig } from '#scripts/configs/merge/mergeConfig';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { createEvent } from '#scripts/meta/modules/events/events.fixture';
import type { ItemDefinition } from '../items/ItemDefinition';
import { MergeEntitiesConfig } from '../MergeEntitiesConfig';
import { MainGameConfig } from '../main/MainGameConfig';
import { GeneratorFieldMergeGameConfiguratorStrategy } from './GeneratorFieldMergeGameConfiguratorStrategy';
import {
  createMergeGameConfigConfigurator,
  createMergeGameParamsConfigurator,
} from './mergeGameConfigurators';

interface World {
  events?: string[];
  room?: string;
  board?: string;
  saved?: SavedMergeItem[];
}

type Composed = typeof MainGameConfig & { entities: Record<string, ItemDefinition> };

/** Puts together a board's configuration for a given state of the game. */
function compose({ events = [], room = 'artistGarden', board = 'main', saved = [] }: World = {}): Composed {
  const configurator = createMergeGameConfigConfigurator({
    eventGameManager: new EventGameManager({
      events: events.map((name) =>
        Object.assign(createEvent(name, { mergeGameKey: 'main' }), { isActive: true }),
      ),
    }),
    roomMetaHelper: { getLastOpenRoom: () => ({ roomName: room }) },
    userStorage: { getMergeItems: () => Object.fromEntries(saved.map((item) => [item.uid, item])) },
    mergeHelper: { getMergeItemName: (id) => String(mergeConfig.items[id]) },
    championship: { scoreResourceType: resourcesEnum.trophy, entityOnExpiredBubble: 'cup-2' },
  });
  return configurator.configure({}, { mergeGameKey: board }).config as Composed;
}

test('each board has its own start, orders and params, and the same items', () => {
  const [main, newYear] = ['main', 'newYear'].map((board) => compose({ board }));
  expect(main.entities).toBe(newYear.entities);
  expect([main, newYear].map(({ state }) => state.tiles.cells?.length)).toEqual([70, 54]);
  expect(Object.keys(newYear.tasks)).toEqual(['christmasCourtyard']);
  expect([main, newYear].map(({ resourcesPrefabs }) => resourcesPrefabs.cell)).toEqual(['cell', 'ny-cell']);

  const params = ['main', 'newYear'].map(
    (mergeGameKey) => createMergeGameParamsConfigurator().configure({}, { mergeGameKey }).config,
  );
  expect(params[0]).toMatchObject({ maxInventorySlotsCount: 40, inventorySlotsCost: { 6: 40, 40: 2800 } });
  expect(params[1]).toMatchObject({ maxInventorySlotsCount: 18, inventorySlotsCost: { 4: 14, 18: 180 } });
});

test('what an event changes about items ends with it and stays on its board, and the tables remain as they were', () => {
  const before = JSON.stringify(MergeEntitiesConfig);
  const { entities } = compose({ events: ['championship', 'cashDash', 'easter'], room: 'officeStudio' });
  // Easter adds the egg; the championship changes what the item sells for and what a bubble leaves.
  // The room only changes chests.
  expect(entities['design-tool-9']).toMatchObject({
    event: 'easter',
    generateOnMerge: 'easter-egg-2',
    sellCost: { type: resourcesEnum.trophy, amount: 16 },
    generateWithProbabilityOnMerge: { probability: 50, options: { bubble: { entityOnExpired: 'cup-2' } } },
  });
  expect(entities['money-6']).toMatchObject({ event: 'cashDash' });
  expect(entities['money-6'].resource?.resourcesList.cashDashPoint).toEqual({
    type: resourcesEnum.cashDashPoint,
    amount: 63,
  });
  expect(entities['money-6']).not.toHaveProperty('sellCost');
  expect(entities['money-case-1'].generator?.entities).toHaveProperty('cup-1');

  expect(JSON.stringify(MergeEntitiesConfig)).toBe(before);
  expect(compose().entities).toBe(MainGameConfig.entities);
  expect(compose({ events: ['championship'], board: 'newYear' }).entities).toBe(MainGameConfig.entities);
});

test('until the sixth room of the story is open, chests contain more boxes', () => {
  const boxes = (room: string) =>
    compose({ room }).entities['open-chest-1'].generator?.entities?.['design-box-1'];
  expect(['officeFrontYard', 'richladyBathroom', 'artistGarden'].map(boxes)).toEqual([
    { probability: 19 },
    { probability: 19 },
    { probability: 14 },
  ]);
});

const generator = (components: object): SavedMergeItem => ({
  uid: 'a',
  id: mergeConfig.items['money-case-1'],
  state: { components: components as never },
});

// The case gives 5 things and then disappears. Restored parts beyond those that are missing are lost, and are
// added to `totalRestored`.
test.each([
  [
    'contradicting counters',
    {
      charge: { currentPartCount: 2, restored: 4, totalRestored: 10 },
      lockOnChargeSpend: { currentEmitCount: 1 },
      removeOnEmit: { currentEmitCount: 5 },
      lock: { type: 'lockByChargeSpend' },
    },
    {
      charge: { currentPartCount: 2, restored: 3, totalRestored: 11 },
      lockOnChargeSpend: { currentEmitCount: 3 },
      removeOnEmit: { currentEmitCount: 3 },
    },
  ],
  [
    'more parts than there can be',
    { charge: { currentPartCount: 7, restored: 1, totalRestored: 0 }, removeOnEmit: { currentEmitCount: 2 } },
    { charge: { currentPartCount: 5, restored: 0, totalRestored: 1 }, removeOnEmit: { currentEmitCount: 0 } },
  ],
  [
    'nothing left, and no timer to bring it back',
    {
      charge: { currentPartCount: 0, restored: 0, totalRestored: 0 },
      lockOnChargeSpend: { currentEmitCount: 5 },
      lock: { type: 'lockByChargeSpend' },
    },
    {
      charge: { currentPartCount: 5, restored: 0, totalRestored: 0 },
      lockOnChargeSpend: { currentEmitCount: 0 },
    },
  ],
  [
    'lost counters',
    { charge: { currentPartCount: 3, restored: 0, totalRestored: 0 } },
    {
      charge: { currentPartCount: 3, restored: 0, totalRestored: 0 },
      lockOnChargeSpend: { currentEmitCount: 2 },
      removeOnEmit: { currentEmitCount: 2 },
    },
  ],
  [
    'nothing wrong',
    { charge: { currentPartCount: 5, restored: 0, totalRestored: 0 } },
    { charge: { currentPartCount: 5, restored: 0, totalRestored: 0 } },
  ],
])('a saved generator with %s is valid after loading, and stays so', (_what, saved, repaired) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const item = generator(saved);
  for (const _time of [1, 2]) {
    compose({ saved: [item] });
    expect(item.state?.components).toEqual(repaired);
  }
});

test('a generator that lives for several charges does not forget how much it has given', () => {
  const item = generator({
    charge: { currentPartCount: 9 },
    removeOnEmit: { currentEmitCount: 25 },
    lockOnChargeSpend: { currentEmitCount: 2 },
  });
  const longLived = { generator: { maxGenerationCount: 5, maxGenerationCountToRemove: 30 } };
  const { entities } = compose({ saved: [] });
  const config = { entities: { ...entities, 'money-case-1': longLived } };
  new GeneratorFieldMergeGameConfiguratorStrategy({
    mergeHelper: { getMergeItemName: () => 'money-case-1' },
  }).process(item, config);
  expect(item.state?.components).toMatchObject({
    charge: { currentPartCount: 5 },
    removeOnEmit: { currentEmitCount: 25 },
  });
});
