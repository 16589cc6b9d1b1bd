import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { Configuration, Configurator, ConfiguratorResult } from '../../../configurator/Configurator';
import { changeItems } from './changeItems';

/** What is left when the bubble of a second item bursts. */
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
