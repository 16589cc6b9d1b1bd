import type { ComponentConfigs } from '@quorvane/tesselix/engine';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { BubbleOptions, EmissionTable, ItemKinds } from '../items/ItemDefinition';
import { decorators, swap } from './decorators';
import { emitter, inWebs, markers, ownEmitter } from './emitters';

export const baseTemplate: ComponentConfigs = {
  render: { decorators: decorators.base },
  ...markers('animation', 'drag', 'moveOnDrop', 'taskPart', 'cellTask', 'inventoryItem'),
};

/** When the time is up, the item disappears and leaves only `entityOnExpired` behind. */
export const bubbleTemplate =
  (type: 'bubble' | 'bubbleAd') =>
  ({ expiredTimeout, entityOnExpired }: BubbleOptions): ComponentConfigs => ({
    lock: { type },
    timer: { duration: expiredTimeout },
    removeOnTimerExpired: {},
    ...(entityOnExpired && { emitOnRemove: ownEmitter({ [entityOnExpired]: {} }) }),
  });

/** Boxes of the start boards get their content when they are made. */
export const boxTemplate = ({ entities = {} }: { entities?: EmissionTable } = {}): ComponentConfigs => ({
  render: { decorators: ['sprite'] },
  animation: {},
  removeOnMergeNeighbor: {},
  emitOnRemove: ownEmitter(inWebs(entities)),
});

export function boosterTemplate(value: Partial<ItemKinds['booster']>): ComponentConfigs {
  // All boosters have a type, so the default "type" is never used.
  const { boosterType = 'type', targetTypesData = [], accelerateTime = 0 } = value;
  return {
    render: { decorators: decorators.booster },
    ...markers('animation', 'drag', 'cellTask', 'moveOnDrop', 'tap', 'taskPart', 'inventoryItem'),
    ...markers('reduceUnlockByResource'),
    // JSON has no `Infinity`, so the table has it as a string.
    mergeBooster: { type: boosterType, targetTypesData, accelerateTime: Number(accelerateTime) },
  };
}

export const resourceTemplate = ({
  resourcesList = {},
}: Partial<ItemKinds['resource']>): ComponentConfigs => ({
  render: { decorators: decorators.resource },
  ...markers('animation', 'drag', 'cellTask', 'tap', 'moveOnDrop', 'inventoryItem', 'collectResourceOnTap'),
  multipleResources: { resources: resourcesList },
});

/** `MergeProbabilityConfig` decides what the first opened chests of a kind contain. */
const byPreset = { components: { updateEntityProbabilityOnEmit: { emitComponent: 'emitOnTap' } } };

export const chestTemplate = ({ openType, delayTimeout = 0 }: ItemKinds['chest']): ComponentConfigs => ({
  render: { decorators: decorators.chest },
  ...markers('animation', 'drag', 'cellTask', 'tap', 'moveOnDrop', 'inventoryItem'),
  ...markers('activation', 'uniqueActivation', 'reduceUnlockByResource'),
  lockOnActivate: {
    lockCreator: { type: 'lockByTimer', timer: { duration: delayTimeout }, lock: { type: 'delayTimer' } },
  },
  removeOnUnlock: {},
  emitOnRemove: { type: 'random', target: 'emptyCell', entities: { [openType]: { options: byPreset } } },
});

export function chargeableTemplate(value: ItemKinds['chargeable']): ComponentConfigs {
  const { generateOnRemove, entitiesToUnlock = {}, needsFuel } = value;
  const names = decorators.chargeable;
  return {
    render: { decorators: needsFuel ? swap(names, 'lockByEntity', 'lockByFuel') : names },
    ...markers('animation', 'drag', 'cellTask', 'tap', 'moveOnDrop', 'removeOnUnlock', 'inventoryItem'),
    ...markers('reduceUnlockByResource'),
    emitOnRemove: emitter(generateOnRemove),
    ...(Object.keys(entitiesToUnlock).length > 0 && {
      lock: { type: 'lockByEntity' },
      unlockByEntity: { entitiesToUnlock },
    }),
    ...(needsFuel && {
      lock: { type: 'lockByFuel' },
      unlockByFuel: { needFuelToUnlock: needsFuel.amount, fuelType: needsFuel.type },
    }),
  };
}

/** Offers three different things, of which the player only gets the chosen one. */
export const mysteryBoxTemplate = ({ entities }: ItemKinds['mysteryBox']): ComponentConfigs => ({
  render: { decorators: decorators.mysteryBox },
  ...markers('animation', 'drag', 'tap', 'moveOnDrop', 'inventoryItem'),
  emitOnRemove: { type: 'random', target: 'emptyCell' },
  ...markers('activation', 'removeOnActivate'),
  selectableEntityProbability: {
    entities: Object.fromEntries(entities.map((entry) => [entry.type, entry])),
    selectableEntitiesCount: 3,
    emitComponent: 'emitOnRemove',
  },
});

export const brokenTemplate = ({ generateOnRemove }: ItemKinds['broken']): ComponentConfigs => ({
  render: { decorators: decorators.broken },
  ...markers('animation', 'drag', 'cellTask', 'tap', 'moveOnDrop', 'inventoryItem'),
  lock: { type: 'broken' },
  removeOnUnlock: {},
  emitOnRemove: emitter(generateOnRemove),
});

export function webBoxTemplate(value: ItemKinds['webBox']): ComponentConfigs {
  const { entities = {}, maxGenerationCountToRemove, reduceEnergy = true, generateOnRemove } = value;
  const resource = { type: resourcesEnum.energy, amount: 1 };
  return {
    render: { decorators: decorators.webBox },
    ...markers('animation', 'drag', 'cellTask', 'moveOnDrop', 'tap', 'inventoryItem'),
    emitOnTap: emitter(inWebs(entities)),
    ...(reduceEnergy && {
      reduceResourceByTriggerOnEmit: { resources: [{ trigger: 'emitOnTap', resource }] },
    }),
    ...(Number.isInteger(maxGenerationCountToRemove) && {
      removeOnEmit: { maxEmitCount: maxGenerationCountToRemove },
    }),
    ...(generateOnRemove && { emitOnRemove: emitter({ [generateOnRemove]: {} }) }),
  };
}
