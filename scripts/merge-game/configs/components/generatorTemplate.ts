import type { ComponentConfigs } from '@quorvane/tesselix/engine';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { GeneratorOptions } from '../items/ItemDefinition';
import { decorators, swap } from './decorators';
import { emitter, markers } from './emitters';

/** During the `preciseThrow` event, generators that cost energy sometimes give a dart, too. */
const darts = {
  event: 'preciseThrow',
  resources: [{ type: resourcesEnum.preciseThrowDarts, amount: 1 }],
  /** Percent. */
  chance: 11,
};

/** Locks the generator when it has given enough. Deliveries or time open it again. */
function limits(value: GeneratorOptions): ComponentConfigs {
  const { entitiesToUnlock = {}, maxGenerationCount, chargesRestoreTimeouts = [] } = value;
  if (Object.keys(entitiesToUnlock).length > 0) {
    const lockCreator = {
      type: 'lockByEntity',
      unlockByEntity: { entitiesToUnlock },
      lock: { type: 'lockByEntity' },
    };
    return { lockOnEmit: { maxEmitCount: maxGenerationCount, lockCreator } };
  }
  const lockCreator = { type: 'lockByChargeSpend', lock: { type: 'lockByChargeSpend' } };
  return {
    charge: { maxPartCount: maxGenerationCount, partRestoreDurations: chargesRestoreTimeouts },
    lockOnChargeSpend: { maxEmitCount: maxGenerationCount, lockCreator },
  };
}

function emitters({
  generatorType = 'tap',
  entities = {},
  maxGenerationCount,
}: GeneratorOptions): ComponentConfigs {
  if (generatorType === 'tap') return { emitOnTap: emitter(entities) };
  return {
    emitAuto: { ...emitter(entities, 'neighborEmptyCell'), emitCount: maxGenerationCount },
    // When no cell beside the generator is free, taps bring the items to cells further away.
    emitOnTap: emitter(entities),
  };
}

function accumulator({ accumulator: { type, amount } = {} as never }: GeneratorOptions): ComponentConfigs {
  if (!type || !amount) return {};
  return {
    reduceResourceOnAccumulate: { type: resourcesEnum[type], amount: 1 },
    accumulate: { maxValue: amount },
    accumulateOnTap: 1,
    resetAccumulateOnEmit: {},
  };
}

function energy({ generatorType = 'tap', energyType = 'energy' }: GeneratorOptions): ComponentConfigs {
  const trigger = generatorType === 'auto' ? 'emitAuto' : 'emitOnTap';
  const resource = { type: resourcesEnum[energyType], amount: 1 };
  return {
    reduceResourceByTriggerOnEmit: { resources: [{ trigger, resource }] },
    resourceOnTap: { events: [darts] },
  };
}

function decoratorsOf(
  { generatorType, reduceEnergy = true }: GeneratorOptions,
  accumulates: boolean,
): string[] {
  let names: string[] = decorators.generator;
  if (generatorType === 'auto') names = swap(names, 'generatorAnim', 'autogenerator');
  if (accumulates) names = [...names, 'accumulator'];
  return reduceEnergy ? swap(names, 'generatorAnim', 'lightning') : names;
}

export function generatorTemplate(value: GeneratorOptions): ComponentConfigs {
  const { maxGenerationCountToRemove, generateOnRemove, reduceEnergy = true, preventMergeIfUsed } = value;
  const accumulation = accumulator(value);
  return {
    render: { decorators: decoratorsOf(value, 'accumulate' in accumulation) },
    ...markers('animation', 'drag', 'cellTask', 'moveOnDrop', 'tap', 'taskPart', 'inventoryItem'),
    ...markers('reduceUnlockByResource'),
    ...limits(value),
    ...emitters(value),
    ...(Number.isInteger(maxGenerationCountToRemove) && {
      removeOnEmit: { maxEmitCount: maxGenerationCountToRemove },
    }),
    ...accumulation,
    ...(reduceEnergy && energy(value)),
    ...(generateOnRemove && { emitOnRemove: emitter(generateOnRemove) }),
    ...(preventMergeIfUsed && { preventMergeIfUsed: {} }),
  };
}
