import type { ResourceId } from '#scripts/configs/general/resourcesEnum';
import type { Configuration, Configurator, ConfiguratorResult } from '../../../configurator/Configurator';
import { changeItems } from './changeItems';

/** Items sell for as much as ever, but of another resource. */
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
