import {
  type ComponentConfigs,
  ComponentFactory,
  type Entity,
  type EntityConfig,
  EntityFactory,
} from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { componentClassRegister } from '../componentClassRegister';
import type { GeneratorOptions } from '../items/ItemDefinition';
import { locks } from '../locks';
import { MergeEntitiesConfig } from '../MergeEntitiesConfig';
import { play } from '../play.fixture';
import { componentTemplates } from './componentTemplates';
import { generatorTemplate } from './generatorTemplate';

const drawnOn = (components: ComponentConfigs) =>
  (components['render'] as { decorators: string[] }).decorators;

const factory = new EntityFactory(
  new ComponentFactory(componentClassRegister),
  {},
  MergeEntitiesConfig as Record<string, EntityConfig>,
  componentTemplates,
);
const enabled = (entity: Entity, keys: string[]) => keys.filter((key) => entity.hasEnabledComponent(key));

test('every item can be made, bare, in a web and in a bubble', () => {
  for (const type of Object.keys(MergeEntitiesConfig)) {
    for (const options of [
      {},
      { web: {} },
      { bubble: { expiredTimeout: 1000, entityOnExpired: 'money-1' } },
    ]) {
      expect(factory.create(type, options).type).toBe(type);
    }
  }
});

test.each<[string, GeneratorOptions, string[], string[]]>([
  ['a plain one', {}, ['charge', 'lockOnChargeSpend', 'emitOnTap', 'resourceOnTap'], ['lightning']],
  [
    'one that asks for things',
    { entitiesToUnlock: { 'cup-1': { amount: 2 } } },
    ['lockOnEmit'],
    ['lightning'],
  ],
  ['one that costs nothing', { reduceEnergy: false }, ['charge'], ['generatorAnim']],
  ['one that works by itself', { generatorType: 'auto' }, ['emitAuto', 'emitOnTap'], ['autogenerator']],
  [
    'one that is filled by taps',
    { accumulator: { type: 'energy', amount: 5 } },
    ['accumulate', 'resetAccumulateOnEmit'],
    ['accumulator', 'lightning'],
  ],
])('a generator gets its components and marks: %s', (_what, options, keys, decorators) => {
  const components = generatorTemplate(options);
  expect(Object.keys(components)).toEqual(expect.arrayContaining(keys));
  expect(drawnOn(components)).toEqual(expect.arrayContaining(decorators));
  expect('charge' in components).toBe(!options.entitiesToUnlock);
  expect('reduceResourceByTriggerOnEmit' in components).toBe(options.reduceEnergy ?? true);
  expect(drawnOn(components).includes('lightning')).toBe(decorators.includes('lightning'));
});

test('an item in a web can only merge, one in a bubble only be dragged, and a broken one serves no order', () => {
  const watched = ['merge', 'drag', 'sale', 'inventoryItem', 'taskPart'];
  const under = (options: EntityConfig) => {
    const { board } = play('design-tool-4 . . .');
    const entity = board.entitySystem.createEntity('design-tool-4', options);
    board.cell(0, 1).setEntity(entity);
    board.run();
    return enabled(entity, watched);
  };
  expect(under({})).toEqual(watched);
  expect(under({ web: {} })).toEqual(['merge']);
  expect(under({ bubble: { expiredTimeout: 1000 } })).toEqual(['drag']);
  expect(under({ components: { lock: { type: 'broken' } } })).toEqual([
    'merge',
    'drag',
    'sale',
    'inventoryItem',
  ]);
});

test('a bubble that expires leaves its replacement item', () => {
  const { board, wait } = play('. . . .');
  const bubble = { expiredTimeout: 60_000, entityOnExpired: 'money-1' };
  board.cell(0, 1).setEntity(board.entitySystem.createEntity('design-tool-4', { bubble }));
  board.run();
  wait(60_000);
  expect(board.text).toBe('. money-1 . .');
});

test('a lock only names components that exist', () => {
  // `removeOnUnlock` also has the keys of these templates.
  const templates = ['bubble', 'bubbleAd'];
  for (const { components, removeOnUnlock = [] } of Object.values(locks) as (typeof locks.bubble)[]) {
    const named = [...components, ...removeOnUnlock].filter((key) => !templates.includes(key));
    for (const key of named) expect(componentClassRegister).toHaveProperty(key);
  }
});
