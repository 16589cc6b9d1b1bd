// Changes to all items of a board.

import type { EntityConfig } from '@quorvane/tesselix/engine';
import type { ResourceId } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { Configuration, Configurator, ConfiguratorResult } from '#scripts/configurator/Configurator';
import type { ItemDefinition } from '../items/ItemDefinition';
import { entitiesOf } from './boardConditions';

/** Changes all items in a copy of the table, as the boards share theirs. */
function changeItems(
  config: Configuration,
  change: (item: Partial<ItemDefinition>) => Partial<ItemDefinition>,
): ConfiguratorResult {
  const entities = Object.entries(entitiesOf(config)).map(
    ([type, item]) => [type, change(item as EntityConfig & Partial<ItemDefinition>)] as const,
  );
  return { config: { ...config, entities: Object.fromEntries(entities) }, used: true };
}

/** Changes what is left when the bubble with an extra item from a merge bursts. */
export class OverrideEntitiesBubbleOnExpiredMergeGameConfigurator implements Configurator {
  private readonly _entityOnExpired: MergeItemName;

  constructor({ entityOnExpired }: { entityOnExpired: MergeItemName }) {
    this._entityOnExpired = entityOnExpired;
  }

  configure(config: Configuration): ConfiguratorResult {
    return changeItems(config, (item) => {
      const chance = item.generateWithProbabilityOnMerge;
      const bubble = chance?.options?.bubble;
      if (!chance || !bubble?.entityOnExpired) return item;
      const options = { ...chance.options, bubble: { ...bubble, entityOnExpired: this._entityOnExpired } };
      return { ...item, generateWithProbabilityOnMerge: { ...chance, options } };
    });
  }
}

/** Items sell for the same amount, but of another resource. */
export class OverrideEntitiesSellCostTypeMergeGameConfigurator implements Configurator {
  private readonly _type: ResourceId;

  constructor({ sellCostType }: { sellCostType: ResourceId }) {
    this._type = sellCostType;
  }

  configure(config: Configuration): ConfiguratorResult {
    return changeItems(config, (item) =>
      item.sellCost?.type ? { ...item, sellCost: { ...item.sellCost, type: this._type } } : item,
    );
  }
}
