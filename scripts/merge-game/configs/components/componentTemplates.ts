import type { ComponentTemplate } from '@quorvane/tesselix/engine';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { CreationOptions, ItemDefinition, Price, UnlockCost } from '../items/ItemDefinition';
import { emitter } from './emitters';
import { generatorTemplate } from './generatorTemplate';
import {
  baseTemplate,
  boosterTemplate,
  boxTemplate,
  brokenTemplate,
  bubbleTemplate,
  chargeableTemplate,
  chestTemplate,
  mysteryBoxTemplate,
  resourceTemplate,
  webBoxTemplate,
} from './itemTemplates';

interface ChanceOnMerge {
  entity?: MergeItemName | '';
  probability?: number;
  options?: CreationOptions;
}

/** The components that each field of an item's definition, or of its creation options, adds to the item. */
export const componentTemplates = {
  base: baseTemplate,
  web: { lock: { type: 'web' } },
  bubble: bubbleTemplate('bubble'),
  bubbleAd: bubbleTemplate('bubbleAd'),
  /** Animations and sounds of a merge depend on the level. */
  level: (value: number | '' = '') => ({ tag: { value } }),
  mergeIn: (entityType = '') => ({ merge: { entityType } }),
  generateOnMerge: (type = '') => ({ emitOnMerge: emitter({ [type]: {} }) }),
  generateWithProbabilityOnMerge: ({ entity = '', probability = 100, options = {} }: ChanceOnMerge = {}) => ({
    emitWithProbabilityOnMerge: emitter({ [entity]: { options } }),
    probabilityEmit: { probabilities: { emitWithProbabilityOnMerge: probability } },
  }),
  sellCost: ({ type, amount }: Partial<Price> = {}) => ({ sale: { resource: type, cost: amount } }),
  givesFuel: ({ amount, type }: Partial<NonNullable<ItemDefinition['givesFuel']>> = {}) => ({
    fuel: { amount, type },
  }),
  unlockCost: (prices: UnlockCost = {}) => ({ unlockByResource: { ...prices } }),
  /** Whatever the value, the key alone lets beginners use their free unlocks on the item. */
  freeUnlock: () => ({ unlockForFree: { lockTypes: ['lockByChargeSpend'] } }),
  box: boxTemplate,
  generator: generatorTemplate,
  booster: boosterTemplate,
  resource: resourceTemplate,
  chest: chestTemplate,
  chargeable: chargeableTemplate,
  mysteryBox: mysteryBoxTemplate,
  broken: brokenTemplate,
  webBox: webBoxTemplate,
  reduceTimer: ({
    resource,
    reduceBy,
    reduceCount,
  }: Partial<NonNullable<ItemDefinition['reduceTimer']>> = {}) => ({
    reduceTimer: { resource, reduceBy, reduceCount },
  }),
} satisfies Record<string, ComponentTemplate>;
